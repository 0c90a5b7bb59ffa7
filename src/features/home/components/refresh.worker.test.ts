import { store } from '#/app/store';
import { authActions } from '#/features/auth/state/authState';
import { userSeniorActions } from '#/features/profile/state/userSeniorState';
import { userActions } from '#/features/user/state/userState';
import { UserLevelEnum } from '#/services/levels';
import { purge } from '#/services/store/purge';
import { CategoriesBlogEnum } from '../model';
import { blogActions } from '../state/blogState';
import { podcastActions } from '../state/podcastState';
import { isPageIdle, reloadsOf } from './refresh';

const categories = Object.values(CategoriesBlogEnum).map((category_type, id) => ({ id, name: category_type, category_type }));
const signIn = (level: UserLevelEnum) => {
  store.dispatch(authActions.loginSuccess({ accessToken: 'token' }));
  store.dispatch(userActions.setUserLevel({ value: level }));
  store.dispatch(userActions.getUserInfoSucceeded({ info: { profile: { user_id: 1 } } }));
};
const reloads = (screen = 'Home') => reloadsOf(store.getState(), screen).map(({ type }) => type.split('/')[1]);

beforeEach(() => {
  store.dispatch(purge());
  store.dispatch(blogActions.getListCategoriesFromBlogSuccess({ categories }));
});

const jobs = ['searchJobs', 'searchJobs'];
const companies = ['getTopActions', 'getListFollowCompany'];

it('reloads for a guest the junior page without what needs an account, whatever level is stored', () => {
  store.dispatch(userActions.setUserLevel({ value: UserLevelEnum.Graduate }));
  expect(reloads()).toEqual([
    'getTopActions',
    'getPodcasts',
    'getSuccessfulExpPost',
    'getListCVLibraryByIndustry',
    'getListEvent',
    ...jobs,
  ]);
});

it.each([
  [UserLevelEnum.Middle, ['getPodcasts', 'getSuccessfulExpPost', 'getListCVLibraryByIndustry', 'getListEvent']],
  [UserLevelEnum.Senior, ['getPodcasts', 'getSuccessfulExpPost', 'getListEvent']],
  [UserLevelEnum.Graduate, ['getSuccessfulExpPost', 'getListGuideWriteCVPost', 'getListCVLibraryByIndustry', 'getListEvent']],
])('reloads what the page of a %s user shows', (level, own) => {
  signIn(level);
  expect(reloads()).toEqual(['getSuggestJobs', ...companies, ...own, ...jobs]);
});

it('asks again for what did not come at the start', () => {
  store.dispatch(purge());
  store.dispatch(authActions.loginSuccess({ accessToken: 'token' }));
  expect(reloads()).toEqual(expect.arrayContaining(['getListCategoriesFromBlog', 'getUserInfo']));
});

it('reloads in Plyx mode what the screen in front shows', () => {
  signIn(UserLevelEnum.Senior);
  store.dispatch(userSeniorActions.checkPlyxSuccess({ isPlyx: true, showIntroPlyx: false }));
  store.dispatch(userSeniorActions.setProMode({ status: true }));
  expect(reloads('Discovery')).toEqual(['getPodcasts', ...companies, 'getSuccessfulExpPost']);
  expect(reloads()).toEqual(['getProfile', 'getSuggestEmployers', 'getImpressionPerformance', 'getSuggestJobs', 'getSuggestKeyword']);
});

it('waits only for what the page shows', () => {
  signIn(UserLevelEnum.Graduate);
  store.dispatch(podcastActions.getPodcasts());
  expect(isPageIdle(store.getState())).toBe(true);
  store.dispatch(userActions.setUserLevel({ value: UserLevelEnum.Senior }));
  expect(isPageIdle(store.getState())).toBe(false);
});
