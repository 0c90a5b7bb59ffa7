/*
 * Keeps one online profile per account, made blank or from a CV, then edited part by part and read
 * by its owner or through its slug. Small builders make the operations that look alike, and
 * section and picture are themselves built on updating. Those edits need a profile, so an account
 * without one has to go through initBlankProfile or initProfileFromCV first. New ids and kept
 * pictures come from the shared state, while schools, skills and organizations are seeded.
 */
import type { ProfileSection } from '#/features/profile/model';
import { anyRecord, type Check, file, id, list, number, optional, record, text } from '../check';
import { ok, operation, refuse } from '../operation';
import { createProfile, fillFromCV, profileRecord } from '../profiles';
import { skills } from '../seed/configuration';
import { organizations, schools } from '../seed/institutions';
import type { Account, State } from '../state';
import { matches } from '../text';
import type { OnlineProfile, ProfileItem } from '../types';
import { find } from '../views';

const NONE = 'Bạn chưa có Velka Profile';
/**
 * Parts of a date are text here, which padStart needs. updatePersonalInfo writes dob just when
 * day, month and year are all there: 5, 3 and 1990 become 1990-03-05. With one missing, dob stays
 * as it was.
 */
const nullable: Check<string | undefined> = optional(id);

/**
 * change works on the profile in place and what it returns is ignored. rest is spread after
 * method, so a PUT given there wins over the POST.
 */
const updating = <Body>(
  name: string,
  path: string,
  body: Check<Body>,
  change: (profile: OnlineProfile, body: Body, state: State) => void,
  rest: { method?: 'PUT'; root?: 'second' } = {},
) =>
  operation({
    name,
    method: 'POST',
    path,
    user: true,
    body,
    ...rest,
    // Without a profile nothing is created; the refusal comes before change, which can therefore
    // count on one. The time is set last, so a change that throws leaves updated_at alone.
    answer: ({ state, user, body: sent }) => {
      if (!user.profile) return refuse(NONE, 404);
      change(user.profile, sent, state);
      user.profile.updated_at = new Date();
      return ok({ message: 'Cập nhật thành công' });
    },
  });

/** Items of these sections are known by an id, given here; all others by their position. */
const withIds: ProfileSection[] = ['educations', 'experiences'];

/** A section always comes whole. */
const section = (name: string, path: string, key: ProfileSection, sentAs: string = key) =>
  updating(name, path, record({ [sentAs]: list(anyRecord) }), (profile, body, state) => {
    // The body may name the section otherwise than the profile does: updateActivity sends
    // activities, kept under social_activities.
    const items: ProfileItem[] = body[sentAs];
    // The sent list replaces the old one, so an item left out is gone and an empty list clears the
    // section. Ids that came along are kept, as other requests may know them: an item with id 7
    // and one without give 7 and a fresh id.
    profile.sections[key] = withIds.includes(key) ? items.map(item => ({ ...item, id: item.id ?? state.nextId() })) : items;
  });

/** Pictures of the profile come as data addresses. */
const picture = (name: string, path: string, key: 'avatar' | 'cover') =>
  updating(name, path, record({ [key]: optional(text) }), (profile, body, state) => {
    // From data:image/png;base64,AAAA this takes image/png and AAAA. The s flag lets the data run
    // over line breaks. Text of another form, or none, leaves both undefined.
    const [, type, data] = /^data:([^;]+);base64,(.+)$/s.exec(body[key] ?? '') ?? [];
    // Without data the field becomes undefined, so sending no picture removes the present one.
    profile[key] = data && state.keep({ type, data: Buffer.from(data, 'base64') });
  });

/**
 * The parameter find hides the imported find inside this builder. what is the key under which the
 * results are answered.
 */
const search = (
  name: string,
  path: string,
  what: string,
  find: (state: State, keyword: string, url: (path: string) => string) => unknown[],
) =>
  operation({
    name,
    method: 'GET',
    path,
    user: true,
    query: { keyword: text },
    // The cut comes after find has filtered, so it limits the matches and not the items looked
    // through.
    answer: ({ state, query, url }) => ok({ data: { [what]: find(state, query.keyword, url).slice(0, 20) } }),
  });

/**
 * The asking account is passed over, so its own present slug does not count as taken. Accounts
 * without a profile never match.
 */
const isTaken = (state: State, slug: string, user: Account) =>
  state.accounts.some(account => account !== user && account.profile?.slug === slug);

/** What the server learns of a page when it looks at it; nothing leaves this machine. */
function crawl(address: string, url: (path: string) => string) {
  // new URL throws on text that is no address, so a caller has to test it first, as crawling does.
  const { hostname, pathname } = new URL(address);
  const title = decodeURIComponent(pathname.split('/').filter(Boolean).pop() ?? '').replace(/[-_]/g, ' ') || hostname;
  // The length of the title picks the picture, so the same address gets the same one each time.
  return {
    title,
    description: `Trang "${title}" trên ${hostname}`,
    // Some pages have none.
    image: hostname.startsWith('khong-anh.')
      ? undefined
      : { data: { name: `${hostname}.svg`, url: url(`/files/scene/${title.length}.svg?title=${encodeURIComponent(title)}`) } },
  };
}
/**
 * more adds what one kind of page has beyond the common answer: crawlVideo an embed_link,
 * crawlFromLink nothing.
 */
const crawling = (name: string, path: string, more: (url: (path: string) => string) => Record<string, unknown>) =>
  operation({
    name,
    method: 'GET',
    path,
    user: true,
    query: { url: text },
    // canParse alone would also let through addresses such as mailto:, hence the second test. Both
    // stand before crawl, which relies on them.
    answer: ({ query, url }) =>
      URL.canParse(query.url) && /^https?:/.test(query.url)
        ? ok({ data: { ...crawl(query.url, url), ...more(url) } })
        : refuse('Đường dẫn không hợp lệ, vui lòng kiểm tra lại'),
  });

export const profileOnline = [
  operation({
    name: 'getUserProfile',
    method: 'GET',
    path: '/profile',
    user: true,
    answer: ({ user, url }) => (user.profile ? ok({ data: { profile: profileRecord(user.profile, url) } }) : refuse(NONE, 404)),
  }),
  operation({
    name: 'getProfileBySlug',
    method: 'GET',
    path: '/p/{slug}',
    // No user is required, so a profile can be read by its slug without signing in. Should two
    // accounts share a slug, the first in the list is shown.
    answer: ({ state, params, url }) => {
      const profile = state.accounts.map(account => account.profile).find(candidate => candidate?.slug === params.slug);
      return profile ? ok({ data: { profile: profileRecord(profile, url) } }) : refuse('Hồ sơ không tồn tại', 404);
    },
  }),
  operation({
    name: 'chechSlugExits',
    method: 'GET',
    path: '/profile/check-slug-exists',
    user: true,
    query: { slug: text },
    answer: ({ state, user, query }) => ok({ data: { exist: isTaken(state, query.slug, user) } }),
  }),
  operation({
    name: 'initProfileFromCV',
    method: 'POST',
    path: '/profile/init-from-cv',
    user: true,
    body: record({ cv_id: id }),
    answer: ({ state, user, body }) => {
      // The search covers the user's own CVs and comes before the profile is made, so an unknown
      // id leaves no blank profile behind.
      const cv = find(user.cvs, body.cv_id);
      if (!cv) return refuse('CV không tồn tại');
      // A profile already there is kept and filled further; createProfile and a new id are used
      // just when there is none.
      user.profile = user.profile ?? createProfile(state.nextId(), user);
      // nextId is handed over uncalled, for fillFromCV to draw ids itself.
      fillFromCV(user.profile, cv, state.nextId);
      return ok();
    },
  }),
  operation({
    name: 'initBlankProfile',
    method: 'POST',
    path: '/profile/init',
    user: true,
    answer: ({ state, user }) => {
      // Calling this again leaves the present profile as it is, with its contents.
      user.profile = user.profile ?? createProfile(state.nextId(), user);
      return ok();
    },
  }),
  updating(
    'updatePersonalInfo',
    '/profile/update-personal-info',
    record({
      name: optional(text),
      phone: optional(text),
      email: optional(text),
      position: optional(text),
      slug: optional(text),
      description: optional(text),
      address: optional(text),
      day: nullable,
      month: nullable,
      year: nullable,
      gender: optional(number),
      company_id: optional(number),
      education_id: optional(number),
    }),
    (profile, { day, month, year, ...fields }) =>
      Object.assign(profile, fields, day && month && year ? { dob: `${year}-${month.padStart(2, '0')}-${day.padStart(2, '0')}` } : {}),
  ),
  updating(
    'updateBasicInfo',
    '/profile/update-basic-information',
    record({ name: text, position: optional(text), company_id: optional(number), slug: text, ta_source: optional(text) }),
    (profile, { ta_source, ...fields }) => Object.assign(profile, fields),
    { method: 'PUT', root: 'second' },
  ),
  search('searchSchool', '/profile/schools', 'schools', (_state, keyword, url) =>
    schools
      .filter(({ name }) => matches(keyword, name))
      .map(school => ({
        ...school,
        logo: `${school.id}.svg`,
        logo_url: url(`/files/initials/${school.id}.svg?title=${school.code}`),
      })),
  ),
  section('updateEducation', '/profile/update-education', 'educations'),
  search('searchCompany', '/profile/companies', 'companies', ({ companies }, keyword, url) =>
    companies
      .filter(({ name }) => matches(keyword, name))
      .map(({ id: companyId, name, address }) => ({
        ...{ id: companyId, name, address },
        ...{ logo: `${companyId}.svg`, logo_url: url(`/files/logo/${companyId}.svg`) },
      })),
  ),
  section('updateExp', '/profile/update-experience', 'experiences'),
  crawling('crawlFromLink', '/profile/crawl-from-link', () => ({})),
  crawling('crawlVideo', '/profile/crawl-from-video-link', url => ({ embed_link: url('/embed/35') })),
  operation({
    name: 'uploadAttachmentImage',
    method: 'POST',
    path: '/profile/upload-image',
    user: true,
    body: record({ image: file }),
    // The picture is kept in the state, but the profile is not touched; the answer gives its name
    // and address for the caller to use.
    answer: ({ state, body, url }) => ok({ data: { name: body.image.name, url: url(state.keep(body.image)) } }),
  }),
  section('updateCertificate', '/profile/update-certificate', 'certificates'),
  section('updateAward', '/profile/update-award', 'awards'),
  search('searchSkill', '/profile/skills', 'skills', (_state, keyword) => skills.filter(({ name }) => matches(keyword, name))),
  section('updateSkills', '/profile/update-skill', 'skills'),
  section('updateCourse', '/profile/update-course', 'courses'),
  section('updateActivity', '/profile/update-social-activity', 'social_activities', 'activities'),
  section('updateProduct', '/profile/update-product', 'products'),
  section('updateProject', '/profile/update-project', 'projects'),
  picture('updateCover', '/profile/update-cover', 'cover'),
  picture('updateAvatar', '/profile/update-avatar', 'avatar'),
  operation({
    name: 'searchOrganizationCertificate',
    method: 'GET',
    path: '/profile/organization',
    user: true,
    // Unlike the searches this takes no keyword and gives the whole list uncut. Names are encoded
    // because they become part of the picture's address.
    answer: ({ url }) =>
      ok({
        data: {
          organizations: organizations.map(organization => ({
            ...organization,
            image: url(`/files/initials/${organization.id}.svg?title=${encodeURIComponent(organization.name)}`),
          })),
        },
      }),
  }),
];
