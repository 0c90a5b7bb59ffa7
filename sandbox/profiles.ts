/*
 * Creates profiles and converts them between the stored form, the record the app reads and the
 * data of a CV. createProfile starts with empty sections, and fillFromCV can fill three of them
 * from a saved CV. profileRecord and profileDocument build new objects for reading, while
 * fillFromCV changes the profile it is given. Dates are converted both ways: period joins month
 * and year into text, and moment takes such text apart.
 */
import type { ProfileLists, OnlineProfile as ProfileRecord } from '#/features/profile/model';
import type { SavedDocument } from './documents';
import type { Account } from './state';
import type { OnlineProfile, ProfileItem } from './types';

/**
 * The user's id in the slug keeps two users apart whose emails begin alike: lan with id 12 gives
 * lan-12.
 */
export const createProfile = (cv_id: number, user: Account): OnlineProfile => ({
  cv_id,
  slug: `${user.email.split('@')[0]}-${user.id}`,
  name: user.fullname,
  avatar: user.avatar,
  email: user.email,
  phone: user.phone,
  is_primary: false,
  is_on_job: false,
  updated_at: new Date(),
  sections: {
    educations: [],
    experiences: [],
    certificates: [],
    awards: [],
    skills: [],
    courses: [],
    projects: [],
    products: [],
    social_activities: [],
  },
});

/**
 * Gives undefined when the list is missing or holds no such id.
 */
const withId = <Item extends { id?: number | null }>(items: Item[] = [], id?: number) => items.find(item => item.id === id);

/** Pictures and films of the seed stand in the items as paths; the app needs whole addresses. */
const withAddresses = (sections: OnlineProfile['sections'], url: (path: string) => string): ProfileLists =>
  JSON.parse(JSON.stringify(sections).replaceAll(/"(?=\/(files|embed)\/)/g, `"${url('')}`));

/** The profile as the app reads it. */
export function profileRecord(profile: OnlineProfile, url: (path: string) => string): ProfileRecord {
  // These are taken out so that stored paths, reference ids and the Date object do not slip into
  // the record through fields.
  const { sections, company_id, education_id, avatar, cover, updated_at, ...fields } = profile;
  // Built before the record so that the company and education picked from it carry whole addresses
  // too.
  const lists = withAddresses(sections, url);
  return {
    ...fields,
    ...lists,
    updated_at: updated_at.toISOString(),
    data_cv_id: profile.cv_id,
    company: withId(lists.experiences, company_id),
    education: withId(lists.educations, education_id),
    avatar: avatar && url(avatar),
    cover: cover && url(cover),
    preview_url: url(`/documents/${profile.cv_id}.html`),
    download_url: url(`/documents/${profile.cv_id}.pdf`),
  };
}

/**
 * Missing parts are left out: month 3 and year 2022 give 3/2022, the year alone gives 2022, and
 * neither gives an empty text.
 */
const period = ({ start_month, start_year, end_month, end_year }: ProfileItem) => ({
  start: [start_month, start_year].filter(Boolean).join('/'),
  end: end_year === 'present' ? 'Hiện tại' : [end_month, end_year].filter(Boolean).join('/'),
});

/** The profile written as a CV. */
export function profileDocument({ sections, ...profile }: OnlineProfile): Pick<SavedDocument, 'data' | 'style'> {
  // The objective is added only for a profile with a description, though the layout names it
  // either way.
  return {
    style: { lang: 'vi', color: '00B14F', font: 'default', fontsize: 'normal', spacing: 'normal' },
    data: {
      layout: {
        header: ['profile'],
        main: ['objective', 'experience', 'education', 'project', 'activity'],
        right: ['skillrate', 'certification', 'award'],
      },
      profile: { fullname: profile.name, title: profile.position, email: profile.email, phone: profile.phone, address: profile.address },
      ...(profile.description ? { objective: { objective: profile.description } } : {}),
      experience: sections.experiences.map(item => ({
        position: item.position_name,
        company: item.company_name,
        experience: item.description,
        ...period(item),
      })),
      education: sections.educations.map(item => ({
        school: item.school_name,
        title: item.title,
        details: item.description,
        ...period(item),
      })),
      project: sections.projects.map(item => ({ ...item, ...period(item) })),
      activity: sections.social_activities.map(item => ({
        organization: item.organization,
        position: item.position_name,
        experience: item.description,
        ...period(item),
      })),
      skillrate: sections.skills.map(({ title, rate }) => ({ title, rate })),
      certification: sections.certificates.map(item => ({ title: item.title, certification_time: period(item).start })),
      award: sections.awards.map(item => ({ title: item.title, award_time: period(item).start })),
    },
  };
}

/**
 * CV data has no fixed shape, so a section that is missing or not a list counts as empty.
 */
const rows = (value: unknown) => (Array.isArray(value) ? value : []);

/** "03/2022" as a month and a year; anything else gives only what it holds. */
function moment(text: unknown, side: 'start' | 'end') {
  // Tested before the digits, so the "Hiện tại" that period writes comes back as present.
  if (/hiện tại|present|nay/i.test(String(text))) return { [`${side}_month`]: 'present', [`${side}_year`]: 'present' };
  // "03/2022" gives 3 and 2022, and "2022" gives month 1 of that year. Text without four digits in
  // a row gives month 1 of the current year.
  const [, month, year] = /(?:(\d{1,2})\/)?(\d{4})/.exec(String(text)) ?? [];
  return { [`${side}_month`]: Number(month ?? 1), [`${side}_year`]: Number(year ?? new Date().getFullYear()) };
}

/** Puts what a CV says into the sections of a profile. */
export function fillFromCV(profile: OnlineProfile, cv: Pick<SavedDocument, 'data'>, nextId: () => number) {
  const { experience, education, skillrate } = cv.data;
  // The lists are replaced, not extended, so filling twice leaves no doubles. Sections other than
  // these three stay as they are.
  profile.sections.experiences = rows(experience).map(item => ({
    id: nextId(),
    company_name: item.company,
    position_name: item.position,
    ...moment(item.start, 'start'),
    ...moment(item.end, 'end'),
    attachments: [],
  }));
  profile.sections.educations = rows(education).map(item => ({
    id: nextId(),
    school_name: item.school,
    title: item.title,
    ...moment(item.start, 'start'),
    ...moment(item.end, 'end'),
  }));
  profile.sections.skills = rows(skillrate).map(({ title, rate }) => ({ title, rate, description: '' }));
  // A position already set is kept, even an empty one; otherwise the first job in the CV supplies
  // it, if there is one.
  profile.position = profile.position ?? rows(experience)[0]?.position;
  profile.updated_at = new Date();
}
