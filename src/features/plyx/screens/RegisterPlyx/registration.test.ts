import { TYPE_CV_REGISTER_PLYX as Source } from '#/features/jobs/cvSources';
import type { OnlineProfile } from '#/features/profile/model';
import { checkRegistration, cvErrorsOf, emptyRegistration, fieldsOf, startRegistration } from './registration';

const cv = { cv_id: 'a', data_cv_id: 11, title: 'CV của tôi' };
const file = { id: 22, title: 'cv.pdf' };
const profile: Pick<OnlineProfile, 'cv_id' | 'data_cv_id'> = { cv_id: 33, data_cv_id: 34 };
const given = { cv_recommend: { data_cv_id: 44, apply_id: 5, title: 'CV hay nhất' } };
const own = { data_cv_id: 34, title: 'Velka Profile' };

test.each([
  ['nothing', {}, Source.LOCAL_DEVICE, undefined, ''],
  ['a CV before the profile', { cvs: [cv], files: [file], profile }, Source.FROM_VELKA, { data_cv_id: 11, title: 'CV của tôi' }, 11],
  ['the profile before a file', { cvs: [], files: [file], profile }, Source.FROM_VELKA, own, 34],
  ['a proposal before a CV', { cvs: [cv], given }, Source.RECOMMEND, { data_cv_id: 11, title: 'CV của tôi' }, 44],
  ['a file before a proposal', { files: [file], given }, Source.FROM_VELKA, { data_cv_id: 22, title: 'cv.pdf' }, 22],
])('chooses in advance: %s', (_, known, source, chosen, sent) => {
  const form = startRegistration(known);
  expect([form.optionTypeCV, form.selectedCVOnline]).toEqual([source, chosen]);
  expect(fieldsOf(form).data_cv_id).toBe(sent);
});

test('finds what is wrong, and leaves the address of the account alone', () => {
  const whole = { ...emptyRegistration, fullname: 'An', email: 'a_b@velka.example', optionTypeCV: Source.FROM_VELKA, agree_term: true };
  expect(checkRegistration(whole)).toEqual({});
  expect(checkRegistration({ ...whole, email: ' a@velka.example' })).toEqual({ email: 'Email không đúng định dạng' });
  expect(checkRegistration({ ...whole, email: 'lạ', isEmailFixed: true })).toEqual({});
  expect(checkRegistration({ ...whole, fullname: 'A'.repeat(51), phone: '12' })).toEqual({
    fullname: 'Họ và tên có độ dài từ 2 đến 50 ký tự',
    phone: 'Số điện thoại không đúng định dạng',
  });
});

test('shows a refusal only where the user can see it', () => {
  expect(cvErrorsOf({ data_cv_id: ['Hỏng'] }, Source.RECOMMEND)).toEqual({ selectedCVRecommend: 'Hỏng' });
  expect(cvErrorsOf({ data_cv_id: 'Hỏng' }, Source.LOCAL_DEVICE)).toBeUndefined();
  expect(cvErrorsOf({ fullname: 'Hỏng' }, Source.FROM_VELKA)).toBeUndefined();
});
