import type { OnlineProfile } from '#/features/profile/model';
import type { OnlineCVItem, UploadedCVItem } from '#/features/upload-cv/model';
import type { PickedFile } from '#/platform/documents';
import { trimAndRemoveMultipleSpace as tidy } from '#/services/utilities/text';
import { parseDateCVOnline, parseDateCVUpload } from '#/services/utilities/time';
import { isPhone } from '#/UIComponents/Form/rules';
import type { ApplicationForm, Id } from './model';

/** The kinds of CVs that a user keeps in the app. */
export enum TypeCVFromLibrary {
  ONLINE = 1,
  UPLOAD = 2,
  PROFILE = 3,
}

/** Where the CV of an application comes from. */
export enum TypeCVApplyJob {
  LATEST_APPLY = 1,
  FROM_LIBRARY = 2,
  LOCAL_DEVICE = 3,
}

/** Where the CV of a Plyx registration comes from. */
export enum TYPE_CV_REGISTER_PLYX {
  RECOMMEND = 1,
  FROM_VELKA = 2,
  LOCAL_DEVICE = 3,
}

export type LibraryCV = { id: Id; type: TypeCVFromLibrary; title: string; updated_at?: Date };

export const fromOnlineCV = ({ cv_id, title, updated_at }: OnlineCVItem): LibraryCV => ({
  id: cv_id,
  type: TypeCVFromLibrary.ONLINE,
  title,
  updated_at: parseDateCVOnline(updated_at),
});
export const fromUploadedCV = ({ id, title, updated_at }: UploadedCVItem): LibraryCV => ({
  id,
  type: TypeCVFromLibrary.UPLOAD,
  title,
  updated_at: parseDateCVUpload(updated_at),
});
export const profileTitle = 'Velka Profile';
export const fromProfile = ({ cv_id, updated_at }: OnlineProfile): LibraryCV => ({
  id: cv_id,
  type: TypeCVFromLibrary.PROFILE,
  title: profileTitle,
  updated_at: parseDateCVUpload(updated_at),
});

export type ContactField = 'fullname' | 'phone' | 'email';
export type ApplyJobForm = Partial<Record<ContactField | 'letter', string>> & {
  type: TypeCVApplyJob;
  selectedCV?: LibraryCV;
  selectedFile?: PickedFile;
};
export type ApplyJobFormErrors = Partial<Record<ContactField | 'selectedFile', string>>;

const tooLarge = 5 * 1024 * 1024;
const documentTypes = ['application/pdf', 'application/msword', 'application/vnd.openxmlformats-officedocument.wordprocessingml.document'];

/** What is wrong with a picked file. An empty one counts as none. */
export function checkCVFile(file?: PickedFile) {
  if (!file?.size) return undefined;
  if (file.size >= tooLarge) return 'Tệp tải lên quá 5MB';
  return documentTypes.includes(file.type) ? undefined : 'Tệp tải lên không đúng định dạng';
}
export const isCVFile = (file?: PickedFile) => Boolean(file?.size) && !checkCVFile(file);

export function checkContactField(field: ContactField, text = '') {
  if (field === 'fullname') return text ? undefined : 'Họ và tên không được để trống';
  if (field === 'email') return text.trim() ? undefined : 'Email không được để trống';
  if (!text) return 'Số điện thoại không được để trống';
  return isPhone(text) ? undefined : 'Số điện thoại không đúng định dạng';
}

/** What stands in the way of sending the form; nothing when it can go. A profile without contact data shows its own notice. */
export function validateApplyForm(form: ApplyJobForm, profile?: OnlineProfile): ApplyJobFormErrors | undefined {
  const { type, selectedCV, selectedFile } = form;
  const contact = {
    fullname: checkContactField('fullname', form.fullname),
    phone: checkContactField('phone', form.phone),
    email: checkContactField('email', form.email),
  };
  const faulty = (errors: ApplyJobFormErrors) => (Object.values(errors).some(Boolean) ? errors : undefined);
  if (type === TypeCVApplyJob.LOCAL_DEVICE)
    return faulty({ ...contact, selectedFile: selectedFile?.size ? checkCVFile(selectedFile) : 'Vui lòng tải lên file' });
  if (type !== TypeCVApplyJob.FROM_LIBRARY) return undefined;
  if (selectedCV?.type === TypeCVFromLibrary.UPLOAD) return faulty(contact);
  return selectedCV?.type === TypeCVFromLibrary.PROFILE && !(profile?.email && profile.phone) ? {} : undefined;
}

/** The one CV that goes with the application, with the user's contact where the CV is a file. */
export function buildCVSourcePayload(form: ApplyJobForm, latestApplyId?: Id): ApplicationForm {
  const { type, selectedCV, selectedFile } = form;
  const contact = { fullname: tidy(form.fullname), email: tidy(form.email), phone: tidy(form.phone) };
  if (type === TypeCVApplyJob.LATEST_APPLY) return { last_apply_id: latestApplyId };
  if (type === TypeCVApplyJob.LOCAL_DEVICE) return { cv_file: selectedFile, ...contact };
  if (selectedCV?.type === TypeCVFromLibrary.UPLOAD) return { cv_upload_id: selectedCV.id, ...contact };
  return { cv_id: selectedCV?.id };
}
