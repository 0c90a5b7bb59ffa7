import { type ReactNode, useEffect } from 'react';
import { StyleSheet, type TextInputProps, View } from 'react-native';
import { userActions } from '#/features/user/state/userState';
import { ColorEnum } from '#/services/colors';
import { configs, screenHeight } from '#/services/configs';
import { Actions, type ScreenProps } from '#/services/navigation';
import { useAppDispatch, useAppSelector } from '#/services/store/hooks';
import { confirmDelete } from '#/services/utilities/feedback';
import { AppText } from '#/UIComponents/AppText';
import { FormRadio } from '#/UIComponents/Form/FormRadio';
import { Input } from '#/UIComponents/Form/Input';
import { SelectBox } from '#/UIComponents/Form/SelectBox';
import { SvgIcon } from '#/UIComponents/Icon';
import { KeyboardScrollView } from '#/UIComponents/KeyboardScrollView';
import { LoadingView } from '#/UIComponents/LoadingView';
import { NavBar } from '#/UIComponents/NavBar';
import { PageFooter } from '#/UIComponents/PageFooter';
import { RoundButton } from '#/UIComponents/RoundButton';
import { Touchable } from '#/UIComponents/Touchable';
import { applyFormStyles } from '../../components/apply/applyFormStyles';
import { Notes, SafetyNote, SupportEmail } from '../../components/apply/Notes';
import type { ContactField } from '../../cvSources';
import { type PlainApplyForm, usePlainApplyForm } from './usePlainApplyForm';

/** The earlier form for one job or several, all on one page. */
export function ApplyScreen(props: ScreenProps<'ApplyScreen'>) {
  const dispatch = useAppDispatch();
  const isLoading = useAppSelector(state => state.userState.isLoadingLatestApply);
  useEffect(() => void dispatch(userActions.refreshCVs()), [dispatch]);
  // What the last application held fills the form as it opens.
  if (!isLoading) return <Form {...props} />;
  return (
    <View style={styles.page}>
      <NavBar title="Ứng tuyển" />
      <View style={styles.fill}>
        <LoadingView />
      </View>
    </View>
  );
}

function Form({ showBatchApply, ...target }: ScreenProps<'ApplyScreen'>) {
  const apply = usePlainApplyForm(target);
  const isApplying = useAppSelector(state => state.jobState.isApplying);
  const footer = (
    <PageFooter style={styles.foot}>
      <RoundButton
        title="Quay lại"
        textColor={configs.mainColor}
        onPress={() => Actions.pop({ showBatchApply })}
        style={[styles.fill, styles.back]}
      />
      <RoundButton
        title="Ứng tuyển"
        backgroundColor={configs.mainColor}
        isLoading={isApplying}
        disabled={!apply.hasTarget}
        onPress={apply.submit}
        style={styles.fill}
      />
    </PageFooter>
  );
  return (
    <View style={styles.page}>
      <NavBar title="Ứng tuyển" />
      <KeyboardScrollView style={applyFormStyles.scrollContainer} contentContainerStyle={[styles.content, styles.padded]} footer={footer}>
        <View role="radiogroup" style={styles.content}>
          <OnlineSource apply={apply} />
          <PhoneSource apply={apply} />
        </View>
        {apply.asksForContact && <Contact apply={apply} />}
        <Title>Thư giới thiệu</Title>
        <Input
          multiline
          aria-label="Thư giới thiệu"
          placeholder="Viết giới thiệu ngắn gọn về bản thân (điểm mạnh, điểm yếu) và nêu rõ mong muốn, lý do làm việc tại công ty này. Đây là cách gây ấn tượng với nhà tuyển dụng nếu bạn chưa có kinh nghiệm làm việc (hoặc CV không tốt)."
          value={apply.values.letter}
          onChangeText={apply.setValue('letter')}
          style={[applyFormStyles.textArea, styles.letter]}
        />
        <Advice />
      </KeyboardScrollView>
    </View>
  );
}

const OnlineSource = ({ apply }: { apply: PlainApplyForm }) => (
  <View style={[styles.source, apply.isUploadCV && styles.dimmed]}>
    <FormRadio
      active={!apply.isUploadCV}
      onPress={() => apply.setUploadCV(false)}
      label={
        <View style={styles.row}>
          <AppText style={styles.label}>Chọn CV online</AppText>
          <AppText style={styles.badge}>Khuyên dùng</AppText>
        </View>
      }
    />
    {apply.hasOnlineCVs ? (
      <SelectBox
        title={apply.chosen?.title ?? 'Chọn CV online'}
        popupTitle="Chọn CV online"
        data={apply.choices}
        disabled={apply.isUploadCV}
        onSelectItem={apply.selectCV}
      />
    ) : (
      <AppText style={applyFormStyles.error}>Bạn chưa có CV nào</AppText>
    )}
  </View>
);

const PhoneSource = ({ apply }: { apply: PlainApplyForm }) => (
  <View style={[styles.source, !apply.isUploadCV && styles.dimmed]}>
    <FormRadio
      active={apply.isUploadCV}
      onPress={() => apply.setUploadCV(true)}
      label={<AppText style={styles.label}>Tải CV từ điện thoại</AppText>}
    />
    <Touchable disabled={!apply.isUploadCV} hitSlop={0} onPress={apply.chooseFile} style={applyFormStyles.cvButton}>
      <AppText style={applyFormStyles.cvButtonText}>Tải lên</AppText>
    </Touchable>
  </View>
);

function Contact({ apply }: { apply: PlainApplyForm }) {
  const askToRemove = () => confirmDelete('Bạn có chắc chắn muốn xóa mẫu CV này không?', apply.removeFile);
  return (
    <View style={styles.source}>
      {apply.pickedFile && (
        <View style={styles.row}>
          <AppText numberOfLines={1} style={[styles.label, styles.fill]}>
            {apply.pickedFile.name}
          </AppText>
          <Touchable aria-label="Xóa tệp" onPress={askToRemove}>
            <SvgIcon name="trash" size={20} color={ColorEnum.red50} />
          </Touchable>
        </View>
      )}
      {fields.map(({ name, ...input }) => (
        <View key={name}>
          <Input
            {...input}
            value={apply.values[name]}
            onChangeText={apply.setValue(name)}
            onBlur={() => apply.touch(name)}
            style={applyFormStyles.cvButton}
          />
          {apply.errorOf(name) && <AppText style={applyFormStyles.error}>{apply.errorOf(name)}</AppText>}
        </View>
      ))}
    </View>
  );
}
const fields: (TextInputProps & { name: ContactField })[] = [
  { name: 'fullname', placeholder: 'Họ tên ứng tuyển', autoComplete: 'name' },
  { name: 'email', placeholder: 'Email ứng tuyển', keyboardType: 'email-address', autoCapitalize: 'none', autoComplete: 'email' },
  { name: 'phone', placeholder: 'Số điện thoại liên hệ', keyboardType: 'phone-pad', returnKeyType: 'done', autoComplete: 'tel' },
];

const Advice = () => (
  <>
    <View style={styles.row}>
      <SvgIcon name="infoCircle" size={20} color={ColorEnum.red50} />
      <Title>Lưu ý</Title>
    </View>
    <Notes>
      {[
        'Ứng viên nên lựa chọn ứng tuyển bằng CV Online & viết thêm mong muốn tại phần thư giới thiệu để được Nhà tuyển dụng xem CV sớm hơn.',
        <>
          Velka khuyên tất cả các bạn hãy luôn cẩn trọng trong quá trình tìm việc và chủ động nghiên cứu về thông tin công ty, vị trí việc
          làm trước khi ứng tuyển.{'\n'}Ứng viên cần có trách nhiệm với hành vi ứng tuyển của mình. Nếu bạn gặp phải tin tuyển dụng hoặc
          nhận được liên lạc đáng ngờ của nhà tuyển dụng, hãy báo cáo ngay cho Velka qua email <SupportEmail /> để được hỗ trợ kịp thời.
        </>,
        <SafetyNote />,
      ]}
    </Notes>
  </>
);

const Title = ({ children }: { children: ReactNode }) => (
  <AppText role="heading" style={styles.title}>
    {children}
  </AppText>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ColorEnum.white },
  fill: { flex: 1 },
  content: { gap: 16 },
  padded: { padding: 16, paddingBottom: 32 },
  source: { gap: 12 },
  dimmed: { opacity: 0.5 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  label: { fontSize: 15, lineHeight: 22, fontWeight: '600' },
  badge: {
    paddingHorizontal: 8,
    borderRadius: 10,
    overflow: 'hidden',
    fontSize: 12,
    lineHeight: 20,
    color: ColorEnum.main,
    backgroundColor: ColorEnum.accentPrimary10,
  },
  title: { fontSize: 16, lineHeight: 24, fontWeight: '600' },
  // A narrow phone shows the whole invitation.
  letter: { height: Math.max(screenHeight / 5, 168), fontSize: 14, lineHeight: 20 },
  foot: { flexDirection: 'row', gap: 12 },
  back: { borderWidth: 1, borderColor: configs.mainColor, backgroundColor: ColorEnum.white },
});
