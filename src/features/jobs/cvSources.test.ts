import { buildCVSourcePayload, checkCVFile, TypeCVApplyJob, TypeCVFromLibrary, validateApplyForm } from './cvSources';

const file = { uri: 'file:///cv', name: 'cv.pdf', type: 'application/pdf', size: 1000 };
const contact = { fullname: 'Lan', email: 'lan', phone: '0901234' };
const { LATEST_APPLY, FROM_LIBRARY, LOCAL_DEVICE } = TypeCVApplyJob;
const cv = (type: TypeCVFromLibrary) => ({ id: 7, type, title: 'CV' });

it('takes documents below 5 MB', () => {
  const limit = 5 * 1024 * 1024;
  expect(checkCVFile({ ...file, size: limit - 1 })).toBeUndefined();
  expect(checkCVFile({ ...file, size: limit, type: 'image/png' })).toBe('Tệp tải lên quá 5MB');
  expect(checkCVFile({ ...file, type: 'image/png' })).toBe('Tệp tải lên không đúng định dạng');
  expect(checkCVFile({ ...file, size: 0, type: 'image/png' })).toBeUndefined();
});

it('asks for the contact only where the CV is a file', () => {
  const nobody = {
    fullname: 'Họ và tên không được để trống',
    phone: 'Số điện thoại không được để trống',
    email: 'Email không được để trống',
  };
  const picked = { type: LOCAL_DEVICE, selectedFile: file };
  expect(validateApplyForm({ type: LOCAL_DEVICE })).toEqual({ ...nobody, selectedFile: 'Vui lòng tải lên file' });
  expect(validateApplyForm(picked)).toEqual(nobody);
  expect(validateApplyForm({ ...picked, ...contact })).toBeUndefined();
  expect(validateApplyForm({ ...picked, ...contact, phone: ' 0901234567' })).toMatchObject({ phone: 'Số điện thoại không đúng định dạng' });
  expect(validateApplyForm({ type: FROM_LIBRARY, selectedCV: cv(TypeCVFromLibrary.UPLOAD) })).toEqual(nobody);
  expect(validateApplyForm({ type: FROM_LIBRARY, selectedCV: cv(TypeCVFromLibrary.ONLINE) })).toBeUndefined();
  expect(validateApplyForm({ type: LATEST_APPLY })).toBeUndefined();
});

it('sends a profile only with e-mail and phone', () => {
  const form = { type: FROM_LIBRARY, selectedCV: cv(TypeCVFromLibrary.PROFILE) };
  expect(validateApplyForm(form, { cv_id: 7, email: 'a@b.vn' })).toEqual({});
  expect(validateApplyForm(form, { cv_id: 7, email: 'a@b.vn', phone: '0901234' })).toBeUndefined();
});

it('names exactly one CV', () => {
  const full = { ...contact, selectedFile: file, selectedCV: cv(TypeCVFromLibrary.UPLOAD) };
  expect(buildCVSourcePayload({ ...full, type: LATEST_APPLY }, 3)).toEqual({ last_apply_id: 3 });
  expect(buildCVSourcePayload({ ...full, type: LOCAL_DEVICE }, 3)).toEqual({ cv_file: file, ...contact });
  expect(buildCVSourcePayload({ ...full, type: FROM_LIBRARY }, 3)).toEqual({ cv_upload_id: 7, ...contact });
  expect(buildCVSourcePayload({ type: FROM_LIBRARY, selectedCV: cv(TypeCVFromLibrary.PROFILE) })).toEqual({ cv_id: 7 });
});
