import { configs } from '#/services/configs';
import { documentPart, type PickedDocument, type Value } from '#/services/http/form';
import { get, type Id, post, postForm } from './wire';

const fields = [
  ...['job_title', 'fullname', 'email', 'phone', 'gender', 'dob', 'categoryIds', 'fieldIds', 'exp', 'position'],
  ...['last_company_name', 'skillIds', 'salary', 'cityIds', 'cv_ids', 'note', 'cv_type'],
];
type LightningProfile = { [field: string]: Value } & { cv_type: Id };
type PickedCV = Omit<PickedDocument, 'name'> & { fileName?: string };

export const lightningJob = {
  updateStatus: (status: Id | boolean, note?: string) => post('/lightning-job/user-update-status', { status, note }),
  /** A CV of the uploaded kind travels with the profile. */
  update: (profile: LightningProfile, file?: PickedCV) => {
    if (Number(profile.cv_type) !== configs.cvApplyType.UPLOAD) return post('/lightning-job/update', profile);
    return postForm('/lightning-job/update', {
      ...Object.fromEntries(fields.map(field => [field, profile[field]])),
      cv_file_name_full: file && documentPart({ ...file, name: file.fileName }, 'cv_file'),
    });
  },
  getSettings: () => get('/lightning-job/get-settings'),
};
