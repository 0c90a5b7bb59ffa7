/*
 * Offers and takes a user's registration for Plyx. The GET handler gathers what the form needs:
 * whether to show it, contact details to fill in and the first CV as a suggestion. The POST
 * handler checks the chosen CV and stores the result in `user.plyxRequest`, which the GET handler
 * then reads to report success and stop offering the form.
 */
import { file, id, optional, record, text } from '../check';
import { ok, operation, reply } from '../operation';
import { find } from '../views';
import { problemOfFile } from './CV';

export const register_plyx = [
  operation({
    name: 'getDataRegisterPlyx',
    method: 'GET',
    path: '/user/get-data-register-plyx',
    user: true,
    answer: ({ user, url }) => {
      const [cv] = user.cvs;
      const { fullname: full_name, email, phone } = user;
      return ok({
        data: {
          show_register_plyx: !user.plyxRequest && !user.professional,
          plyx_landing_url: url('/pages/plyx'),
          register_plyx_successfully: user.plyxRequest !== undefined,
          registered_data: user.plyxRequest,
          register_data: {
            full_name,
            email,
            phone,
            cv_recommend: cv && { data_cv_id: cv.id, title: cv.title, url: url(`/documents/${cv.id}.html`) },
          },
          professional_user: user.professional && { active_at: user.professional.active_at },
        },
      });
    },
  }),
  operation({
    name: 'submitForm',
    method: 'POST',
    path: '/register-user-potential-plyx',
    user: true,
    body: record({
      data_cv_id: optional(text),
      apply_id: optional(id),
      file_upload_cv: optional(file),
      fullname: text,
      email: text,
      phone: optional(text),
    }),
    // Failures go out as a 200 reply with status 'failed' and messages keyed by form field, so a
    // caller has to read the body to notice them.
    answer: ({ state, user, url, body: { fullname, email, phone = '', file_upload_cv, data_cv_id } }) => {
      const problem = file_upload_cv && problemOfFile(file_upload_cv);
      if (problem) return reply(200, { ...refused, data: { errors: { file_upload_cv: [problem] } } });
      const cv = find([...user.cvs, ...user.uploadedCVs], data_cv_id);
      // Number(undefined) is NaN, which equals no cv_id, so a missing data_cv_id can't select the
      // profile.
      const ownProfile = user.profile?.cv_id === Number(data_cv_id) ? user.profile : undefined;
      if (!file_upload_cv && !cv && !ownProfile) return reply(200, { ...refused, data: { errors: { data_cv_id: ['CV không tồn tại'] } } });
      // An uploaded file wins over data_cv_id for both name and address, and a second submission
      // replaces the first.
      user.plyxRequest = {
        full_name: fullname,
        email,
        phone,
        cv_name: file_upload_cv?.name ?? cv?.title ?? 'Velka Profile',
        cv_url: url(file_upload_cv ? state.keep(file_upload_cv) : `/documents/${data_cv_id}.html`),
      };
      return ok();
    },
  }),
];
const refused = { status: 'failed', message: 'Thông tin đăng ký chưa hợp lệ' };
