import { type AnyObject, type ObjectSchema, object, string } from 'yup';
import { validateEmail, validatePhone } from '#/services/utilities/validation';
import type { CVBlockKey, CVDocument } from './model';

/** What each block must hold. The forms of the editors show the messages; fields that are not named here pass as they are. */

type Broken = { value?: string; max: number };
const counted = ({ value = '', max }: Broken) => `Vượt quá số lượng ký tự cho phép (${value.length} / ${max})`;
const countedShort = ({ value = '', max }: Broken) => `Quá số lượng ký tự cho phép (${value.length} / ${max})`;
const limited = ({ max }: Broken) => `Vượt quá số lượng ký tự cho phép (${max})`;

const untrimmed = (missing: string) => string().required(missing);
const required = (missing: string) => string().trim().required(missing);

export const validateProfileInfo = object({
  fullname: untrimmed('Tên không được để trống').max(64, 'Tên quá dài, vui lòng nhập tên không quá 64 ký tự'),
  address: untrimmed('Địa chỉ không được để trống').max(1024, counted),
  phone: untrimmed('Số điện thoại không được để trống').matches(/^\d*$/, 'Số điện thoại không đúng định dạng').max(256, counted),
  email: untrimmed('Email không được để trống').test('email', 'Định dạng email không hợp lệ', validateEmail).max(512, counted),
});
export const validateExperience = object({ company: required('Vui lòng điền tên công ty').max(512, counted) });
export const validateEducation = object({ school: required('Tên trường học không được để trống').max(512, counted) });
export const validateSkillGroup = object({ area: required('Không được để trống').max(1024, countedShort) });
export const validateSkillRate = object({ title: required('Tên kỹ năng không được để trống') });
export const validateSkills = object({ skills: required('Vui lòng điền kỹ năng và thử lại') });
export const validateAdditionalInfo = object({ details: required('Vui lòng điền vào thông tin và thử lại') });
export const validateActivity = object({ organization: required('Tên tổ chức không được để trống').max(512, counted) });
export const validateAward = object({ title: required('Vui lòng điền vào tên giải thưởng') });
export const validateCertificate = object({ title: required('Tên chứng chỉ không được để trống!') });
export const validateInterest = object({ title: required('Sở thích không được để trống!') });
export const validateInterests = object({ interests: required('Vui lòng điền vào sở thích!') });
export const validateReference = object({ content: required('Người giới thiệu không được để trống!') });
export const validateObjective = object({ objective: required('Vui lòng nhập vào mục tiêu') });
export const validateResearchExperience = object({
  organization: required('Vui lòng điền tên tổ chức / công ty').max(512, countedShort),
});

// The blocks of a cover letter, as typed.
export const validateCLProfile = validateProfileInfo.shape({
  phone: untrimmed('Số điện thoại không được để trống')
    .test('phone', 'Số điện thoại không đúng định dạng', validatePhone)
    .max(256, counted),
});
// The server may send `null` for what was never filled in.
const optional = () => string().transform((value: string | null) => value ?? '');
export const validateCLReceiver = object({
  fullname: optional().max(64, 'Tên quá dài, vui lòng nhập tên không quá 64 ký tự'),
  title: optional().max(512, counted),
  address: optional().max(1024, counted),
  company: optional().max(512, counted),
});
export const validateCLContent = object({ subject: optional().max(1024, counted), date: optional().max(128, counted) });

const projectField = (max: number) => required('Không được để trống').max(max, limited);
export const validateProject = object({
  project_name: projectField(512),
  start: projectField(128),
  end: projectField(128),
  customer: projectField(1024),
  description: projectField(4096),
  team_size: projectField(256),
  my_position: projectField(512),
  my_responsibility: projectField(1024),
  technologies_used: projectField(4096),
});

export const VALIDATOR_OF_BLOCK: Record<CVBlockKey, ObjectSchema<AnyObject>> = {
  profile: validateProfileInfo,
  experience: validateExperience,
  education: validateEducation,
  skillgroup: validateSkillGroup,
  skillrate: validateSkillRate,
  activity: validateActivity,
  skills: validateSkills,
  additional_info: validateAdditionalInfo,
  interests: validateInterests,
  objective: validateObjective,
  award: validateAward,
  certification: validateCertificate,
  interest: validateInterest,
  project: validateProject,
  reference: validateReference,
  research_experience: validateResearchExperience,
};
const hasSchema = (block: string): block is CVBlockKey => Object.hasOwn(VALIDATOR_OF_BLOCK, block);

/** A list needs an item, and each item must pass. */
export function isBlockValid(block: string, cvoData: CVDocument) {
  if (!hasSchema(block)) return true;
  const value = cvoData[block];
  const isValid = (record: object) => VALIDATOR_OF_BLOCK[block].isValidSync(record);
  return Array.isArray(value) ? value.length > 0 && value.every(isValid) : isValid(value ?? {});
}
