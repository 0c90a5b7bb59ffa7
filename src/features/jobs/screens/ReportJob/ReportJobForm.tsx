import { useState } from 'react';
import { StyleSheet, type TextInputProps, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { AppText } from '#/UIComponents/AppText';
import { Button } from '#/UIComponents/Button';
import type { JobReport } from '../../model';
import { PlaceholderTextField } from './PlaceholderTextField';
import { ReasonRadioGroup } from './ReasonRadioGroup';

const otherReason = 'Lý do khác';
const reportReasons = ['Tin đăng có dấu hiệu lừa đảo', 'Thông tin đăng không chính xác', otherReason].map(reason => ({
  label: reason,
  value: reason,
}));

type Report = Omit<JobReport, 'jobId'>;

/** Checks nothing itself: the server decides what it needs. */
export function ReportJobForm({ onSubmitForm }: { onSubmitForm: (report: Report) => void }) {
  const [reason, setReason] = useState(reportReasons[0].value);
  const [ownReason, setOwnReason] = useState('');
  const [contact, setContact] = useState({ fullname: '', email: '', phone: '', address: '' });
  const field = (name: keyof typeof contact): TextInputProps => ({
    value: contact[name],
    onChangeText: text => setContact(before => ({ ...before, [name]: text })),
  });
  return (
    <View style={styles.form}>
      <Heading isRequired>Lý do báo cáo</Heading>
      <ReasonRadioGroup data={reportReasons} selected={reason} onChange={setReason} />
      <View style={styles.line} />
      <Heading>Thông tin của bạn</Heading>
      {reason === otherReason && (
        <PlaceholderTextField
          placeholder="Điền lý do khác của bạn"
          isRequired
          multiline
          numberOfLines={4}
          value={ownReason}
          onChangeText={setOwnReason}
        />
      )}
      <PlaceholderTextField placeholder="Họ và tên" isRequired autoComplete="name" {...field('fullname')} />
      <PlaceholderTextField
        placeholder="Email"
        isRequired
        keyboardType="email-address"
        autoCapitalize="none"
        autoComplete="email"
        {...field('email')}
      />
      <PlaceholderTextField placeholder="Số điện thoại" isRequired keyboardType="phone-pad" autoComplete="tel" {...field('phone')} />
      <PlaceholderTextField placeholder="Địa chỉ" isRequired autoComplete="street-address" {...field('address')} />
      <Button
        title="Báo cáo"
        kind="danger"
        size="medium"
        onPress={() => onSubmitForm({ content: reason === otherReason ? ownReason : reason, ...contact })}
      />
    </View>
  );
}

const Heading = ({ isRequired, children }: { isRequired?: boolean; children: string }) => (
  <AppText style={styles.heading} role="heading">
    {children}
    {isRequired && <AppText style={[styles.heading, { color: ColorEnum.danger }]}> *</AppText>}
  </AppText>
);

const styles = StyleSheet.create({
  form: { gap: 16 },
  heading: { fontSize: 16, lineHeight: 24, fontWeight: '600' },
  line: { height: 1, backgroundColor: ColorEnum.neutral20 },
});
