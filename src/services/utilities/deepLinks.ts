import type { companyActions } from '#/features/company/state/companyState';
import { linking } from '#/platform/linking';
import { configs } from '#/services/configs';
import { Actions, navigate, openAbove } from '#/services/navigation';
import { forUser } from '#/services/navigation/forUser';
import { openCompany } from '#/services/navigation/openCompany';
import { actionOf } from '#/services/store/actionOf';
import { dispatch } from '#/services/store/current';
import { uiActions } from '#/services/store/uiState';

const { BLOG_HOST, WEB_DOMAIN, MARKETING_LINK_DOMAIN } = configs.constant;
const getCompanyDetail = actionOf<typeof companyActions.getCompanyDetail>('companyState/getCompanyDetail');

/** Places that a link names by a word of its path. */
export const MapUrlPathToScreen = new Map([
  ['create-cv', () => navigate('bottomTabs', { screen: 'CreateCV' })],
  ['featured-company-list', () => openAbove('FeaturedCompanyList')],
  ['employer-view-cv', () => forUser(() => openAbove('EmployerViewCV'))],
]);

/** Follows a link that reaches the running app. */
export const handleOpenURL = (eventOrUrl: string | { url: string }) =>
  parseUrl(typeof eventOrUrl === 'string' ? eventOrUrl : eventOrUrl.url);

/** Follows the link that launched the app, once for each window. */
export async function handleOpenByLink() {
  const link = await linking.launchLink().catch(() => null);
  if (!link) return;
  handleOpenURL(link);
  dispatch(uiActions.setHasHandledOpenWithLink({ value: true }));
  return link;
}

/** Opens what a link of the product names: a job, a company, a blog post or a screen. Any other link opens nothing. */
export function parseUrl(url: string) {
  const link = decoded(url);
  if (link === undefined) return;
  if (isBlogPost(link)) return openAbove('ViewBlogPost', { link });

  const path = link
    .replace(/[?#][\s\S]*$/, '')
    .replace('https://', '')
    .replace('http://', '')
    .replace(`www.${WEB_DOMAIN}/`, '')
    .replace(`${MARKETING_LINK_DOMAIN}/`, '')
    .replace('zadiduvu://', '');
  const [place = '', ...rest] = path.split('/');
  const [first = '', second = '', third = ''] = rest;

  if (place.startsWith('job-detail')) return openJob(place.replace('job-detail-', ''));
  switch (place) {
    case 'google':
      return parseFacebookUrl(link);
    case 'viec-lam':
      return openJob(second.replace('.html', ''));
    case 'brand':
      if (third) return openJob(/j(\d+)/.exec(third)?.[1]);
      if (isSlug.test(first)) dispatch(getCompanyDetail({ tab: 0, slug: first }));
      return;
    case 'cong-ty': {
      const id = second.replace('.html', '');
      if (isId.test(id)) openCompany({ id });
      return;
    }
    case 'app-download':
      if (first.startsWith('job-detail')) return openJob(first.replace('job-detail-', ''));
      return MapUrlPathToScreen.get(first)?.();
    case 'employer-search-cv':
      return Actions.Home({ dashboardTab: 2 });
    default:
      return MapUrlPathToScreen.get(place)?.();
  }
}

/** Marketing links carry the link that is meant. */
export function parseFacebookUrl(url: string) {
  const link = getParameterByName(url, 'deep_link_id');
  if (link) parseUrl(link);
}

export function getParameterByName(url: string, name: string) {
  const literal = name.replace(/[[\]]/g, '\\$&');
  const [found, value] = new RegExp(`[?&]${literal}(?:=([^&#]*)|(?=[&#]|$))`).exec(url) ?? [];
  return found === undefined ? undefined : decoded((value ?? '').replaceAll('+', ' '));
}

// A link comes from anywhere: what goes into a request has the form of an id or of a name in an address.
const isId = /^\d+$/;
const isSlug = /^[\p{L}\p{N}._~-]+$/u;

function openJob(jobId = '') {
  if (isId.test(jobId)) openAbove('JobDetail', { jobId, taSource: 'deeplink' });
}

function decoded(text: string) {
  try {
    return decodeURIComponent(text);
  } catch {
    return undefined;
  }
}

const hostOf = (url: string) => /^https?:\/\/([^\s/\\?#@]+)(?=[/?#]|$)/i.exec(url)?.[1].toLowerCase();
const blogHost = hostOf(BLOG_HOST) ?? '';
const ownHosts = [blogHost, MARKETING_LINK_DOMAIN, WEB_DOMAIN];

/** A foreign address may name the blog somewhere; only the product's own hosts open inside the app. */
function isBlogPost(link: string) {
  const host = hostOf(link);
  return host !== undefined && link.includes(blogHost) && ownHosts.includes(host.replace(/^www\./, ''));
}
