import type { Action } from '@reduxjs/toolkit';
import { call, put, type SagaGenerator } from 'typed-redux-saga';
import { userActions } from '#/features/user/state/userState';
import { push } from '#/platform/push';
import { dataServices } from '#/services/dataServices';
import type { Id } from '#/services/dataServices/wire';
import { Actions } from '#/services/navigation';
import { ask } from '#/services/store/ask';
import { change, sayWhy } from '#/services/store/change';
import { dispatch } from '#/services/store/current';
import { select } from '#/services/store/effects';
import { isSignedIn } from '#/services/store/hooks';
import { nextPage } from '#/services/store/paging';
import { watch } from '#/services/store/runner';
import { utilities } from '#/services/utilities';
import { hideSnack, signInAndComeBack } from '#/services/utilities/feedback';
import type { CompanySummary } from '../model';
import { companyListActions } from './companyListState';

const { companyList } = dataServices;
const failure = 'Đã có lỗi xảy ra';

const loads = (
  request: typeof companyList.getHotCompanies,
  show: (payload: { companies?: CompanySummary[] }) => Action,
  fail: () => Action,
) =>
  function* () {
    const reply = yield* ask(request);
    if (reply.ok) return yield* put(show({ companies: reply.body?.companies }));
    yield* put(fail());
    sayWhy(reply, failure);
  };

const watchGetFeaturedCompanies = watch(
  companyListActions.getFeaturedActions,
  loads(companyList.getFeaturedCompanies, companyListActions.getFeaturedCompanySuccess, companyListActions.getFeaturedCompanyFail),
);
const watchGetHotCompanies = watch(
  companyListActions.getHotActions,
  loads(companyList.getHotCompanies, companyListActions.getHotCompanySuccess, companyListActions.getHotCompanyFail),
);

// Top companies

function* askForTop(page: number, limit = 10, shuffle = false) {
  const reply = yield* ask(companyList.getTopCompanies, limit, page, shuffle);
  const isFound = reply.status === 200;
  if (!isFound) sayWhy(reply, failure);
  const companies = reply.body?.top_companies ?? [];
  return isFound ? { companies, canLoadMoreTopCom: companies.length === limit } : undefined;
}

const watchGetTopCompanies = watch(
  companyListActions.getTopActions,
  function* ({ payload }) {
    const page = yield* askForTop(1, payload?.limit, payload?.shuffle);
    if (!page) return yield* put(companyListActions.getTopCompanyFail());
    yield* put(companyListActions.getTopCompanySuccess(page));
    yield* showFollowed();
  },
  { kind: 'latest' },
);

const watchLoadMoreTopCompany = watch(
  companyListActions.loadMoreTopCompany,
  function* ({ payload }) {
    const { currentPageTopCom, isLoadingTopCom } = yield* select(state => state.companyListState);
    if (!currentPageTopCom) return yield* put(companyListActions.getTopActions(payload));
    const page = isLoadingTopCom
      ? undefined
      : yield* nextPage(
          ({ companyListState }) => companyListState.topCompanies.map(({ id }) => id),
          () => askForTop(currentPageTopCom + 1, payload?.limit),
        );
    if (!page) return yield* put(companyListActions.loadMoreTopCompanyFail());
    yield* put(companyListActions.loadMoreTopCompanySuccess({ ...page, companies: utilities.shuffleArray(page.companies) }));
    yield* showFollowed();
  },
  { until: [companyListActions.getTopActions] },
);

// Following

/** The follow buttons of a list that has just come show how things stand. */
export function* showFollowed(): SagaGenerator<void> {
  if (yield* select(isSignedIn)) yield* put(companyListActions.getListFollowCompany());
}

const watchGetFollowedCompanies = watch(
  companyListActions.getListFollowCompany,
  function* () {
    const reply = yield* ask(companyList.getFollowCompanies, 1000, 1);
    if (reply.ok) yield* put(companyListActions.getListFollowCompanySuccess({ companies: reply.body?.followed_companies ?? [] }));
    else sayWhy(reply, failure);
  },
  { kind: 'latest' },
);

/** Nothing changes here: the buttons follow the list that the server gives afterwards. */
function* changeFollowing(request: typeof companyList.followCompany, companyID: Id, done: () => Action): SagaGenerator<boolean> {
  if (!(yield* select(isSignedIn))) {
    signInAndComeBack(() => dispatch(companyListActions.getListFollowCompany()));
    return false;
  }
  if (!(yield* change(() => request(companyID), failure))) return false;
  yield* put(companyListActions.getListFollowCompany());
  yield* put(done());
  yield* put(userActions.getFindingJobManagementCount());
  return true;
}

const watchFollowCompany = watch(companyListActions.followCompany, function* ({ payload: { companyID } }) {
  const wasOffered = yield* select(state => state.companyListState.isShowedModalNotificationPermission);
  if (!(yield* changeFollowing(companyList.followCompany, companyID, companyListActions.followCompanySuccess))) return;
  utilities.showSnack({
    content: 'Theo dõi thành công',
    icon: 'checkCircle',
    actionText: 'Xem danh sách',
    action: () => Actions.ListFollowedCompany(),
    showDuration: 4000,
  });
  const isDenied = (yield* call(push.permission)) === 0;
  if (isDenied && !wasOffered) Actions.NotificationPermissionModal();
});

const watchUnFollowCompany = watch(companyListActions.unFollowCompany, function* ({ payload: { companyID } }) {
  // "Theo dõi thành công" may still stand there.
  if (yield* changeFollowing(companyList.unFollowCompany, companyID, companyListActions.unFollowCompanySuccess)) hideSnack();
});

export const companyListWatchers = {
  watchGetFeaturedCompanies,
  watchGetHotCompanies,
  watchGetTopCompanies,
  watchLoadMoreTopCompany,
  watchGetFollowedCompanies,
  watchFollowCompany,
  watchUnFollowCompany,
};
