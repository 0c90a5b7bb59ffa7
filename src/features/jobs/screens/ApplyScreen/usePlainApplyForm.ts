import { useState } from 'react';
import type { PickedFile } from '#/platform/documents';
import { gaEvents, trackingEvent } from '#/services/analytics';
import { configs } from '#/services/configs';
import { useAppDispatch, useAppSelector } from '#/services/store/hooks';
import { utilities } from '#/services/utilities';
import { pickDocument } from '#/services/utilities/documents';
import { type ContactField, fromUploadedCV, type LibraryCV, profileTitle, TypeCVFromLibrary } from '../../cvSources';
import type { Id } from '../../model';
import { jobActions } from '../../state/jobState';

type Target = { jobId?: Id | Id[]; currentJobId?: Id; taSource?: string };
type Values = Record<ContactField | 'letter', string>;

/** One CV, a letter and, for a file, the user's contact. The form is filled once, as it opens. */
export function usePlainApplyForm({ jobId, currentJobId, taSource }: Target) {
  const dispatch = useAppDispatch();
  const listCVs = useAppSelector(state => state.userState.info?.['input-data']?.cvs) ?? [];
  const listUploadCVs = useAppSelector(state => state.userState.listUploadCVs) ?? [];
  const latestApply = useAppSelector(state => state.userState.latestApply);
  const profile = useAppSelector(state => state.profileState.profileOnlineInfo.profile);

  const [listCV] = useState((): LibraryCV[] => [
    ...listCVs.map(({ cv_id, title }) => ({ id: cv_id, title, type: TypeCVFromLibrary.ONLINE })),
    ...(profile?.cv_id ? [{ id: profile.cv_id, title: profileTitle, type: TypeCVFromLibrary.PROFILE }] : []),
  ]);
  const [chosen, setChosen] = useState<LibraryCV | undefined>(listCV[0]);
  const [isUploadCV, setUploadCV] = useState(false);
  const [pickedFile, setPickedFile] = useState<PickedFile>();
  const [values, setValues] = useState<Values>({
    fullname: latestApply?.fullname ?? '',
    email: latestApply?.email || profile?.email || '',
    phone: latestApply?.phone || profile?.phone || '',
    letter: latestApply?.letter ?? '',
  });
  const [touched, setTouched] = useState<ContactField[]>([]);

  const hasTarget = Array.isArray(jobId) ? jobId.length > 0 : Boolean(jobId);
  const sendsFile = isUploadCV && pickedFile !== undefined;
  const errors = sendsFile ? validates(values) : {};

  const submit = () => {
    setTouched(['fullname', 'email', 'phone']);
    if (!jobId || Object.values(errors).some(Boolean)) return;
    trackingEvent(gaEvents.CLICK_APPLY_BUTTON_INMODAL);
    const isUploaded = chosen?.type === TypeCVFromLibrary.UPLOAD;
    const application = {
      ...values,
      cv_id: isUploaded ? undefined : chosen?.id,
      cv_upload_id: isUploaded ? chosen.id : undefined,
      cv_file: sendsFile ? pickedFile : undefined,
      taSource,
    };
    if (Array.isArray(jobId)) dispatch(jobActions.batchApply({ ...application, job_ids: jobId, currentJobId }));
    else dispatch(jobActions.applyJob({ ...application, id: jobId }));
  };

  const chooseFile = async () => {
    const file = await pickDocument();
    if (!file) return;
    if (file.size <= configs.maxFileSizeUpload) setPickedFile(file);
    else utilities.showMessage('File bạn chọn vượt quá dung lượng cho phép, vui lòng chọn file có dung lượng nhỏ hơn 20MB');
  };

  return {
    hasTarget,
    hasOnlineCVs: listCV.length > 0,
    choices: [...listCV, ...listUploadCVs.map(fromUploadedCV)].map(cv => ({ ...cv, name: cv.title })),
    chosen,
    selectCV: (cv: LibraryCV) => setChosen(cv),
    isUploadCV,
    setUploadCV,
    pickedFile,
    chooseFile: () => void chooseFile(),
    removeFile: () => setPickedFile(undefined),
    asksForContact: sendsFile || chosen?.type === TypeCVFromLibrary.UPLOAD,
    values,
    setValue: (name: keyof Values) => (text: string) => setValues(before => ({ ...before, [name]: text })),
    touch: (name: ContactField) => setTouched(before => [...before, name]),
    /** Only once the user has left the field */
    errorOf: (name: ContactField) => (touched.includes(name) ? errors[name] : undefined),
    submit,
  };
}
export type PlainApplyForm = ReturnType<typeof usePlainApplyForm>;

type Errors = { [Name in ContactField]?: string };
function validates({ fullname, email, phone }: Values): Errors {
  const isAddress = utilities.validateEmail(email);
  return {
    fullname: fullname ? undefined : 'Vui lòng điền họ tên',
    email: !email ? 'Vui lòng điền email ứng tuyển' : isAddress ? undefined : 'Email không hợp lệ, vui lòng nhập lại',
    phone: phone ? undefined : 'Vui lòng điền Số điện thoại liên hệ',
  };
}
