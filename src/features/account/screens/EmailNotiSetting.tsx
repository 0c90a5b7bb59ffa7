import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { AccountProfile, EmailSettings } from '#/features/user/model';
import { userActions } from '#/features/user/state/userState';
import { ColorEnum } from '#/services/colors';
import { useAppDispatch } from '#/services/store/hooks';
import { AppText } from '#/UIComponents/AppText';
import { AnimatedCheckBox } from '#/UIComponents/Form/AnimatedCheckBox';
import { NavBar } from '#/UIComponents/NavBar';
import { RoundButton } from '#/UIComponents/RoundButton';
import { useSettingsRecord } from './useSettingsRecord';

type Kind = keyof EmailSettings;
const groups: { title: string; kinds: [Kind, label: string][] }[] = [
  {
    title: 'Email thông báo từ hệ thống',
    kinds: [
      ['unsubscribe_email_important_system_update', 'Cập nhật quan trọng từ hệ thống'],
      ['unsubscribe_email_employer_view_cv', 'Thông báo NTD đã xem CV'],
      ['unsubscribe_email_new_feature_update', 'Thông báo tính năng và mẫu CV mới từ Velka'],
      ['unsubscribe_email_other_system_notification', 'Thông báo khác từ hệ thống'],
    ],
  },
  {
    title: 'Email nhận cơ hội việc làm',
    kinds: [
      ['unsubscribe_email_job_suggestion', 'Thông báo việc làm phù hợp từ Velka'],
      ['unsubscribe_email_employer_invite_job', 'Thông báo NTD gửi lời mời Phỏng vấn / Ứng tuyển'],
    ],
  },
  {
    title: 'Email giới thiệu dịch vụ',
    kinds: [
      ['unsubscribe_email_service_intro', 'Giới thiệu các dịch vụ'],
      ['unsubscribe_email_program_event_intro', 'Giới thiệu các chương trình, sự kiện'],
      ['unsubscribe_email_gift_coupon', 'Quà tặng / Mã giảm giá từ các đối tác của Velka'],
    ],
  },
];
const allWanted: EmailSettings = {
  unsubscribe_email_important_system_update: 0,
  unsubscribe_email_employer_view_cv: 0,
  unsubscribe_email_new_feature_update: 0,
  unsubscribe_email_other_system_notification: 0,
  unsubscribe_email_job_suggestion: 0,
  unsubscribe_email_employer_invite_job: 0,
  unsubscribe_email_service_intro: 0,
  unsubscribe_email_program_event_intro: 0,
  unsubscribe_email_gift_coupon: 0,
};

/** A mark means that the user does not want e-mails of this kind. */
function marksOf(record: AccountProfile | undefined, edited: Partial<EmailSettings>) {
  const given = { ...record?.['email-settings'], ...edited };
  const marks = { ...allWanted };
  for (const [kind] of groups.flatMap(({ kinds }) => kinds)) marks[kind] = given[kind] ? 1 : 0;
  return marks;
}

export function EmailNotiSetting() {
  const dispatch = useAppDispatch();
  const { bottom } = useSafeAreaInsets();
  const [edited, setEdited] = useState<Partial<EmailSettings>>({});
  const { record, save } = useSettingsRecord(fresh => dispatch(userActions.settingEmailNotification(marksOf(fresh, edited))));
  const marks = marksOf(record, edited);
  return (
    <View style={styles.screen}>
      <NavBar title="Cài đặt thông báo email" />
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.instruction}>
          <AppText style={styles.text}>
            Đánh dấu <AppText style={[styles.strong, styles.red]}>đỏ</AppText> vào những email bạn{' '}
            <AppText style={styles.strong}>không muốn nhận</AppText>
          </AppText>
        </View>
        {groups.map(({ title, kinds }) => (
          <View key={title} style={styles.group}>
            <AppText role="heading" style={styles.title}>
              {title}
            </AppText>
            {kinds.map(([kind, label]) => (
              <AnimatedCheckBox
                key={kind}
                text={label}
                isChecked={marks[kind] === 1}
                onPress={() => setEdited({ ...edited, [kind]: marks[kind] ? 0 : 1 })}
                innerStyle={styles.mark}
                containerStyles={styles.kind}
              />
            ))}
          </View>
        ))}
      </ScrollView>
      <View style={[styles.footer, { marginBottom: bottom }]}>
        <RoundButton
          title="Hủy cài đặt"
          backgroundColor={ColorEnum.white}
          textColor={ColorEnum.main}
          onPress={() => setEdited(allWanted)}
          style={[styles.button, styles.cancel]}
        />
        <RoundButton title="Lưu cài đặt" backgroundColor={ColorEnum.main} onPress={save} style={styles.button} />
      </View>
    </View>
  );
}

const red = '#e74c3c';
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ColorEnum.white },
  content: { gap: 24, padding: 16 },
  instruction: { padding: 12, borderWidth: 1, borderStyle: 'dashed', borderRadius: 8, borderColor: ColorEnum.gray400 },
  text: { fontSize: 14, lineHeight: 22, fontWeight: '400' },
  strong: { fontSize: 14, lineHeight: 22, fontWeight: '600' },
  red: { color: red },
  group: { gap: 8 },
  title: { fontSize: 18, lineHeight: 26, fontWeight: '700' },
  kind: { paddingLeft: 12, paddingVertical: 8 },
  mark: { backgroundColor: red },
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 65,
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderTopColor: ColorEnum.neutral20,
  },
  button: { flex: 1 },
  cancel: { borderWidth: 1, borderColor: ColorEnum.main },
});
