/*
 * Runs the professional side of an account: membership data, profile sections, skills, desired job
 * and employer suggestions. State is split between `user.professional`, which exists for members
 * only, and `user.profile`, which some handlers create on first use. Simple edits are built by
 * `changing`, `saveItem` and `deleteItem`, which refuse non-members before touching anything. CV
 * import takes two steps: a sync operation returns parsed data without storing it, and the confirm
 * operation writes what the client sends back into the profile.
 */
import { anyRecord, type Check, file, flag, id, ids, list, number, oneOf, optional, record, text } from '../check';
import type { SavedDocument } from '../documents';
import { ok, operation, refuse, reply } from '../operation';
import { createProfile, fillFromCV } from '../profiles';
import { createRandom } from '../seed/random';
import { sampleCV } from '../seed/templates';
import type { Account } from '../state';
import { dateText } from '../text';
import type { Professional, ProfileItem } from '../types';
import { find } from '../views';
import { problemOfFile } from './CV';

const NO_MEMBER = 'Tài khoản của bạn chưa tham gia Plyx';
const DAY = 24 * 60 * 60 * 1000;
/**
 * Longest list of suggested employers sent in one answer.
 */
const PAGE = 10;

/**
 * Without a method, `changing` registers the operation as POST.
 */
type Parts = { name: string; path: string; method?: 'POST' | 'PUT' | 'DELETE' };

/** An operation that changes the professional profile of a member. */
const changing = <Body>(
  { name, path, method = 'POST' }: Parts,
  body: Check<Body>,
  change: (professional: Professional, body: Body, user: Account) => void,
) =>
  operation({
    name,
    method,
    path,
    user: true,
    body,
    // The membership test comes first, so `change` can rely on a professional record. It has to
    // alter that record in place, because whatever it returns is dropped.
    answer: ({ user, body: sent }) => {
      if (!user.professional) return refuse(NO_MEMBER);
      change(user.professional, sent, user);
      return ok();
    },
  });

/**
 * Each name serves both as the key of a list on the professional record and as the last part of
 * the path, so renaming one changes the address too.
 */
type Section = 'achievements' | 'websites' | 'languages';
/**
 * Builds one operation that both creates and updates items of a section, depending on whether the
 * id is already in the list.
 */
const saveItem = (name: string, section: Section, fields: Record<string, Check<unknown>>) =>
  operation({
    name,
    method: 'POST',
    path: `/professional-profile/create-or-update-section/${section}`,
    user: true,
    body: record({ id: optional(number), ...fields }),
    answer: ({ state, user, body }) => {
      if (!user.professional) return refuse(NO_MEMBER);
      const items = user.professional[section];
      // A body without an id gets a new one from the state. An id that is sent is kept even if no
      // item has it, and the item is then added under that id.
      const item = { ...body, id: optional(number).read(body.id, 'id') ?? state.nextId() };
      const at = items.findIndex(other => other.id === item.id);
      if (at < 0) items.push(item);
      else items[at] = { ...items[at], ...item };
      return ok();
    },
  });
/**
 * Deleting goes through `changing`, so it shares the membership test and is refused in the same
 * way.
 */
const deleteItem = (name: string, section: Section) =>
  changing(
    { name, method: 'DELETE', path: `/professional-profile/delete-section-item/${section}` },
    record({ id: number }),
    (professional, body) => {
      // An id that isn't in the list removes nothing, and the request still succeeds, so repeating
      // a deletion does no harm.
      professional[section] = professional[section].filter(item => item.id !== body.id);
    },
  );

/**
 * Holds only if every value is filled. A list needs at least one entry and other values have to be
 * truthy, so an empty string, 0 or `undefined` counts as missing, while an object counts as filled
 * even without properties.
 */
const isFilled = (...values: unknown[]) => values.every(value => (Array.isArray(value) ? value.length > 0 : Boolean(value)));

/**
 * Works for accounts without a profile or professional record too: optional chaining yields
 * `undefined`, which `isFilled` takes as missing.
 */
function completionOf(user: Account) {
  const { professional, profile } = user;
  const complete_profile_flags = {
    setting_open_to_work: isFilled(professional?.desiredJob),
    verified_phone: user.is_phone_verified ?? false,
    verified_account: user.is_email_verified,
    basic_information: isFilled(profile?.name, professional?.title, professional?.current_position),
    experience: isFilled(profile?.sections.experiences),
    skill: isFilled(professional?.main_skills),
    education: isFilled(profile?.sections.educations),
    achievements_and_portfolio: isFilled(professional?.achievements),
    introduce_yourself: isFilled(profile?.description),
    personal_information: isFilled(profile?.email, profile?.phone, profile?.address),
  };
  const done = Object.values(complete_profile_flags).filter(Boolean).length;
  // There are ten flags worth ten points each, so seven filled parts give 70. Adding or removing a
  // flag means changing the factor, or the total no longer ends at 100.
  return { percentage: done * 10, complete_profile_flags };
}

/**
 * Checks for the desired job body. Saving uses them all, and sharing with an employer borrows
 * several, so a change here can affect both operations.
 */
const desired = {
  professional_profile_desired_job: anyRecord,
  positions: list(record({ position_name: text, position_id: optional(number) })),
  categories: optional(list(number)),
  cities: optional(list(record({ city_id: number, district_id: optional(number) }))),
  skills: optional(list(number)),
  levels: optional(list(number)),
  welfare: optional(list(number)),
  work_culture: optional(list(number)),
};
/**
 * Wraps plain values as records under the given key: [3, 5] with 'category_id' becomes [{
 * category_id: 3 }, { category_id: 5 }]. Anything but a list gives `undefined`.
 */
const named = (values: unknown, name: string) => (Array.isArray(values) ? values.map(value => ({ [name]: value })) : undefined);

/** What a reader of CVs would find in a document. */
const parsed = (cv: Pick<SavedDocument, 'data'> | undefined) => ({ ...(cv?.data ?? sampleCV('vi')) });

export const userSenior = [
  operation({
    name: 'getProfile',
    method: 'GET',
    path: '/professional-user',
    user: true,
    answer: ({ user, url }) => {
      const { professional } = user;
      // A non-member gets empty data here instead of the refusal that the other profile reads
      // give, so the client can tell the two kinds of account apart without handling an error.
      if (!professional) return ok({ data: {} });
      const { active_at, employer_contact_channel, open_to_work_status, employer_contact_type } = professional;
      const { title, current_position, experience_with_positions, main_skills, supplementary_skills, achievements, websites, languages } =
        professional;
      // Month and year are stored apart but sent as one text: month 5 and year 2020 become
      // '5/2020', and without a year the text is empty. The analytic figures are fixed and the
      // same for each member.
      return ok({
        data: {
          professional_user: { active_at, employer_contact_channel, open_to_work_status, employer_contact_type },
          professional_profile: {
            title,
            current_position,
            experience_with_positions,
            main_skills,
            supplementary_skills,
            achievements: achievements.map(({ received_at_month, received_at_year, ...item }) => ({
              ...item,
              received_at: received_at_year ? `${received_at_month}/${received_at_year}` : '',
            })),
            websites,
            languages,
          },
          url_profile: user.profile && url(`/documents/${user.profile.cv_id}.html`),
          analytic_user_data: { count_viewed_data_cv: 48, count_interested_of_user: 12, count_connect_to_user: 5 },
        },
      });
    },
  }),
  operation({
    name: 'getCompleteProfile',
    method: 'GET',
    path: '/professional-profile/get-complete-profile',
    root: 'second',
    user: true,
    answer: ({ user }) => (user.professional ? ok({ data: { complete_profile: completionOf(user) } }) : refuse(NO_MEMBER)),
  }),
  operation({
    name: 'getSkillsProfile',
    method: 'GET',
    path: '/professional-profile/get-skills',
    user: true,
    answer: ({ user: { professional } }) =>
      professional
        ? ok({ data: { main_skills: professional.main_skills, supplementary_skills: professional.supplementary_skills } })
        : refuse(NO_MEMBER),
  }),
  changing(
    { name: 'updateStatusProfile', method: 'PUT', path: '/professional-user' },
    record({
      employer_contact_channel: optional(oneOf(1, 2, 3)),
      open_to_work_status: optional(oneOf(0, 1)),
      employer_contact_type: optional(oneOf(1, 2)),
    }),
    (professional, body) =>
      Object.assign(professional, Object.fromEntries(Object.entries(body).filter(([, value]) => value !== undefined))),
  ),
  changing(
    { name: 'updateBasicInformationProfile', path: '/professional-profile/update-basic-information' },
    record({
      full_name: text,
      professional_profile: record({ title: text, current_position: optional(number) }),
      experience_with_positions: list(anyRecord),
    }),
    (professional, body, user) => {
      // The title and position are copied flat onto the professional record. The full name goes to
      // the profile if there is one, while the account's own fullname stays unchanged.
      Object.assign(professional, body.professional_profile, { experience_with_positions: body.experience_with_positions });
      if (user.profile) user.profile.name = body.full_name;
    },
  ),
  operation({
    name: 'syncCVUpload',
    method: 'POST',
    path: '/upload-cv/upload-get-profile',
    user: true,
    body: record({ file_upload_cv: file }),
    // The file is checked but its content isn't read: `parsed(undefined)` falls back to the sample
    // CV, so each accepted file gives the same kind of data.
    answer: ({ body }) => {
      const problem = problemOfFile(body.file_upload_cv);
      return problem ? refuse(problem) : ok({ data: parsed(undefined) });
    },
  }),
  operation({
    name: 'syncCVExisted',
    method: 'GET',
    path: '/cv/get-data-cv-by-id',
    user: true,
    query: { cv_id: id },
    // An id found only among the uploads leaves `cv` undefined, so the answer holds the sample CV.
    // A CV made online answers with its own data. An id in neither list is refused.
    answer: ({ user, query }) => {
      const cv = find(user.cvs, query.cv_id);
      return cv || find(user.uploadedCVs, query.cv_id) ? ok({ data: parsed(cv) }) : refuse('CV không tồn tại');
    },
  }),
  operation({
    name: 'confirmParsedDataCVUpload',
    method: 'POST',
    path: '/profile/confirm-update',
    user: true,
    body: record({ data_cv: anyRecord }),
    answer: ({ state, user, body }) => {
      // The profile has to exist before it can be filled. `??` calls `createProfile` and uses up
      // an id only when there is none yet.
      user.profile = user.profile ?? createProfile(state.nextId(), user);
      // `state.nextId` is handed over as a bare function, so it has to work without being called
      // on the state object.
      fillFromCV(user.profile, { data: body.data_cv }, state.nextId);
      return ok();
    },
  }),
  operation({
    name: 'updateIntroduceYourSelf',
    method: 'PUT',
    path: '/professional-profile/update-description',
    user: true,
    body: record({ description: text }),
    answer: ({ state, user, body }) => {
      // Writing a description is enough to give the account a profile; membership isn't tested
      // here.
      user.profile = user.profile ?? createProfile(state.nextId(), user);
      user.profile.description = body.description;
      return ok();
    },
  }),
  saveItem('cuAchievementProfile', 'achievements', {
    name: text,
    type: oneOf(1, 2, 3, 4, 5, 100),
    received_at_year: optional(id),
    received_at_month: optional(id),
  }),
  saveItem('cuWebsiteProfile', 'websites', { type: oneOf(1, 2, 3, 4, 5, 6, 100), other_website: optional(text), link: text }),
  deleteItem('deleteAchievementProfile', 'achievements'),
  deleteItem('deleteWebsiteProfile', 'websites'),
  saveItem('cuLanguageProfile', 'languages', {
    language_id: number,
    other_language: optional(text),
    level: optional(oneOf(1, 2, 3, 4, 5, 6)),
  }),
  deleteItem('deleteLanguageProfile', 'languages'),
  changing(
    { name: 'updateSkillProfile', method: 'PUT', path: '/professional-profile/update-skills' },
    record({ skills: list(anyRecord) }),
    (professional, body) => {
      // Types are compared as numbers, so '1' counts as 1. Both lists are replaced on each save:
      // sending only skills of type 1 empties the supplementary list, and skills of other types
      // are dropped.
      const ofType = (type: number) => body.skills.filter((skill: ProfileItem) => Number(skill.type) === type);
      professional.main_skills = ofType(1);
      professional.supplementary_skills = ofType(2);
    },
  ),
  operation({
    name: 'updatePersonalInformationProfile',
    method: 'PUT',
    path: '/professional-profile/update-personal-profile',
    user: true,
    body: record({ gender: optional(oneOf(1, 2)), dob: optional(text), email: text, phone: text, address: text }),
    answer: ({ state, user, body: { dob, ...fields } }) => {
      user.profile = user.profile ?? createProfile(state.nextId(), user);
      // The date arrives with the day first and is stored with the year first: '31/12/1990'
      // becomes '1990-12-31'. A missing or empty date adds no `dob` key, so the stored one stays.
      Object.assign(user.profile, fields, dob ? { dob: dob.split('/').reverse().join('-') } : {});
      return ok();
    },
  }),
  operation({
    name: 'activePlyx',
    method: 'PUT',
    path: '/professional-user/update-active',
    user: true,
    answer: ({ user }) => {
      if (!user.professional) return refuse(NO_MEMBER);
      // Each call moves the time forward to now; the profile answer sends this value as active_at.
      user.professional.active_at = new Date();
      return ok();
    },
  }),
  operation({
    name: 'getSuggestKeyword',
    method: 'GET',
    path: '/professional-user/suggest-keywords',
    user: true,
    answer: () =>
      ok({
        data: { keywords: ['Trưởng nhóm kỹ thuật', 'Engineering Manager', 'Kiến trúc sư phần mềm', 'Giám đốc sản phẩm', 'Trưởng phòng'] },
      }),
  }),
  operation({
    name: 'getSuggestEmployers',
    method: 'GET',
    path: '/suggest-employer',
    user: true,
    query: { ignore_ids: ids, page: number, request_page: optional(number) },
    answer: ({ state, user, url, query }) => {
      // Filtering comes before the cut to ten, so ignored employers don't use up places. The page
      // number isn't used: a client moves on by sending the ids it already has in ignore_ids. For
      // a non-member the optional chain gives `undefined`, so nobody is left out as ignored. The
      // remainders vary the records: employer 15 has no avatar, keeps its position and counts as
      // requested.
      const employers = state.companies
        .flatMap(company => company.employers.map(employer => ({ employer, company })))
        .filter(
          ({ employer }) =>
            employer.is_pro && !query.ignore_ids.includes(employer.id) && !user.professional?.ignoredEmployers.includes(employer.id),
        )
        .slice(0, PAGE)
        .map(({ employer, company }) => ({
          id: employer.id,
          fullname: employer.fullname,
          avatar: employer.id % 5 === 0 ? '' : url(employer.avatar),
          position: employer.id % 7 === 0 ? '' : employer.position,
          company: { name: company.name, logo: url(`/files/logo/${company.id}.svg`) },
          is_requested: employer.id % 3 === 0,
        }));
      return reply(200, { success: true, employers, requestPage: query.request_page ?? 1 });
    },
  }),
  operation({
    name: 'ignoreSuggestEmployer',
    method: 'POST',
    path: '/ignore-employer',
    user: true,
    query: { employer_id: number },
    answer: ({ user, query }) => {
      // The id is kept on the professional record and read by the suggestion list. For a
      // non-member nothing is stored, yet the answer is still a success.
      user.professional?.ignoredEmployers.push(query.employer_id);
      return ok();
    },
  }),
  operation({
    name: 'getImpressionPerformance',
    method: 'GET',
    path: '/professional-profile/profile-impression-statistic',
    user: true,
    answer: ({ user }) => {
      // The generator is made anew from the user's id on each request, so its seed doesn't depend
      // on the day.
      const random = createRandom(user.id);
      // Eight days in rising order: index 0 is seven days ago and index 7 is today.
      const statistic = Array.from({ length: 8 }, (_, index) => ({
        date_time: dateText(new Date(Date.now() - (7 - index) * DAY)),
        view_number: random.whole(4, 60),
      }));
      return ok({ data: { statistic, impression_delta: 12 } });
    },
  }),
  operation({
    name: 'registerNotificationJobHeadhuntFeature',
    method: 'POST',
    path: '/professional-user/register-headhunter-job-notification',
    user: true,
    answer: () => ok(),
  }),
  changing({ name: 'updateDesiredJob', path: '/professional-profile/update-desired-job' }, record(desired), (professional, body) => {
    // The whole desired job is replaced, so a list left out of the body is cleared. The free
    // fields are spread first, which lets the checked lists win over entries of the same name.
    professional.desiredJob = {
      ...body.professional_profile_desired_job,
      positions: body.positions,
      cities: body.cities,
      categories: named(body.categories, 'category_id'),
      skills: named(body.skills, 'skill_id'),
      levels: named(body.levels, 'level'),
      welfare: named(body.welfare, 'welfare'),
      work_culture: named(body.work_culture, 'work_culture'),
    };
  }),
  operation({
    name: 'getDesiredJob',
    method: 'GET',
    path: '/professional-profile/get-desired-job',
    user: true,
    // A non-member and a member without a desired job get the same successful answer with no data
    // in it.
    answer: ({ user }) => ok(user.professional?.desiredJob ? { data: user.professional.desiredJob } : {}),
  }),
  operation({
    name: 'shareDesiredJob',
    method: 'POST',
    path: '/professional-profile/share-desired-job-for-employer',
    user: true,
    body: record({
      employer_id: number,
      professional_profile_desired_job: record({ salary: optional(id), is_ready_move_new_location: optional(flag) }),
      positions: optional(desired.positions),
      cities: desired.cities,
      levels: desired.levels,
      welfare: desired.welfare,
      work_culture: desired.work_culture,
    }),
    // Sharing is acknowledged without being stored, so it doesn't change the saved desired job or
    // the is_requested marks of suggested employers.
    answer: () => ok(),
  }),
  operation({
    name: 'rejectDesiredJob',
    method: 'POST',
    path: '/professional-profile/cancel-share-desired-job-for-employer',
    user: true,
    body: record({ employer_id: number }),
    answer: () => ok(),
  }),
];
