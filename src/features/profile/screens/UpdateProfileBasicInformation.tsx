import { useRef } from 'react';
import { useGetPlyxStatus } from '#/services/store/hooks';
import { BasicInformationForm, type BasicInformationHandle } from '../components/editors/BasicInformationForm';
import { FormPage } from '../components/editors/FormPage';
import { PlyxBasicInformationForm } from '../components/editors/PlyxBasicInformationForm';

/** What stands at the head of the profile. The two editions keep different things there. */
export function UpdateProfileBasicInformation() {
  const Form = useGetPlyxStatus() ? PlyxBasicInformationForm : BasicInformationForm;
  const form = useRef<BasicInformationHandle>(null);
  return (
    <FormPage title="Cập nhật thông tin cơ bản" onSave={() => form.current?.submit()}>
      <Form ref={form} />
    </FormPage>
  );
}
