import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { Actions } from '#/services/navigation';
import { useAppSelector } from '#/services/store/hooks';
import { AppText } from '#/UIComponents/AppText';
import { ChoiceKit } from '#/UIComponents/Form/ChoiceKit';
import { FormError } from '#/UIComponents/Form/FormError';
import { FormKit } from '#/UIComponents/Form/FormKit';
import { FieldContext } from '#/UIComponents/Form/fieldContext';
import { type ContactField, isCVFile, TypeCVApplyJob, TypeCVFromLibrary } from '../../cvSources';
import type { ApplyForm } from '../../hooks/useApplyForm';
import { EdgeBox, EdgeBoxLink } from '../analysis/EdgeBox';
import { CVFileField } from './CVFile';
import { LatestApplyCard } from './LatestApplyCard';
import { LibraryCVPickerSheet } from './LibraryCVPickerSheet';
import { LibraryCVSelectField } from './LibraryCVSelectField';
import { HereLink } from './Notes';

const { RadioBlock } = ChoiceKit;
const { LATEST_APPLY, FROM_LIBRARY, LOCAL_DEVICE } = TypeCVApplyJob;

/** Which CV goes with the application. Each way keeps what was entered for it. */
export function CVSources({ apply }: { apply: ApplyForm }) {
  const { form, setType, openPicker, isPicking, closePicker, selectCV } = apply;
  const hasApplied = useAppSelector(state => Boolean(state.userState.latestApply));
  const hasLibrary = useAppSelector(
    ({ userState, profileState }) =>
      userState.listCVs.length > 0 || userState.listUploadCVs.length > 0 || Boolean(profileState.profileOnlineInfo.profile?.cv_id),
  );
  const { type, selectedCV } = form;
  return (
    <View style={styles.column} role="radiogroup">
      {apply.hasFailed && (
        <EdgeBox tone="warning" icon="triangleExclamationRounded" text="Không tải được đầy đủ CV của bạn">
          <EdgeBoxLink title="Thử lại" onPress={apply.retry} />
        </EdgeBox>
      )}
      {hasApplied && (
        <RadioBlock label="CV ứng tuyển gần nhất" active={type === LATEST_APPLY} onPress={() => setType(LATEST_APPLY)}>
          {type === LATEST_APPLY && <LatestApplyCard />}
        </RadioBlock>
      )}
      {hasLibrary && (
        <RadioBlock label="CV từ thư viện của tôi" active={type === FROM_LIBRARY} onPress={() => setType(FROM_LIBRARY)}>
          {type === FROM_LIBRARY && (
            <View style={styles.details}>
              <LibraryCVSelectField title={selectedCV?.title} updatedAt={selectedCV?.updated_at} onPress={openPicker} />
              {selectedCV?.type === TypeCVFromLibrary.PROFILE && <ProfileWarning />}
              {selectedCV?.type === TypeCVFromLibrary.UPLOAD && <ContactFields apply={apply} />}
            </View>
          )}
        </RadioBlock>
      )}
      <RadioBlock label="Tải CV lên từ điện thoại" active={type === LOCAL_DEVICE} onPress={() => setType(LOCAL_DEVICE)}>
        {type === LOCAL_DEVICE && <FileFromPhone apply={apply} />}
      </RadioBlock>
      <LibraryCVPickerSheet open={isPicking} onClose={closePicker} selectedId={selectedCV?.id} onSelect={selectCV} />
    </View>
  );
}

const FileFromPhone = ({ apply }: { apply: ApplyForm }) => (
  <View style={styles.details}>
    <CVFileField
      file={apply.form.selectedFile}
      error={apply.errors.selectedFile}
      onPick={() => void apply.pickFile()}
      onRemove={apply.removeFile}
    />
    {isCVFile(apply.form.selectedFile) && <ContactFields apply={apply} />}
  </View>
);

const ContactFields = ({ apply }: { apply: ApplyForm }) => (
  <>
    <Contact apply={apply} name="fullname" label="Họ và tên" placeholder="Nhập họ và tên" autoComplete="name" />
    <Contact
      apply={apply}
      name="phone"
      label="Số điện thoại"
      placeholder="Nhập số điện thoại"
      keyboardType="phone-pad"
      autoComplete="tel"
    />
    <Contact
      apply={apply}
      name="email"
      label="Email"
      placeholder="Nhập email"
      keyboardType="email-address"
      autoCapitalize="none"
      autoComplete="email"
    />
  </>
);

type ContactProps = Pick<Parameters<typeof FormKit.FormInput>[0], 'placeholder' | 'keyboardType' | 'autoCapitalize' | 'autoComplete'> & {
  apply: ApplyForm;
  name: ContactField;
  label: string;
};

const Contact = ({ apply: { form, errors, fields, setContact }, name, label, ...input }: ContactProps) => (
  <View style={styles.field}>
    <FormKit.FormLabel label={label} required />
    <FieldContext value={{ label, required: true, error: errors[name] }}>
      <FormKit.FormInput
        {...input}
        ref={field => {
          fields.current[name] = field;
        }}
        value={form[name] ?? ''}
        onChangeText={text => setContact(name, text)}
        invalid={Boolean(errors[name])}
      />
    </FieldContext>
    <FormError message={errors[name]} />
  </View>
);

/** A profile goes as a CV only when the employer can answer. */
function ProfileWarning() {
  const profile = useAppSelector(state => state.profileState.profileOnlineInfo.profile);
  if (profile?.email && profile.phone) return null;
  const missing = profile?.email ? 'số điện thoại' : profile?.phone ? 'email' : 'email và số điện thoại';
  return (
    <AppText style={styles.warning}>
      Vui lòng bổ sung thông tin {missing} để hoàn thiện hồ sơ ứng tuyển <HereLink onPress={() => Actions.ProfileOnlineInfo()} />.
    </AppText>
  );
}

const styles = StyleSheet.create({
  column: { gap: 12 },
  details: { gap: 12 },
  field: { gap: 4 },
  warning: { padding: 12, borderRadius: 8, fontSize: 13, lineHeight: 20, fontWeight: '400', backgroundColor: ColorEnum.warning100 },
});
