import { put } from 'typed-redux-saga';
import { requestSave, requestUnsave, showSaved, showUnsaved } from '#/features/jobs/state/bookmarkWorkers';
import { userActions } from '#/features/user/state/userState';
import { gaEvents, trackingEvent } from '#/services/analytics';
import { dataServices } from '#/services/dataServices';
import { scoresOf } from '#/services/dataServices/company';
import type { Id } from '#/services/dataServices/wire';
import { Actions } from '#/services/navigation';
import { close, type Leaving, leaverOf, routeInFront, whenInFront } from '#/services/navigation/leaving';
import { ask, behindLoading } from '#/services/store/ask';
import { sayWhy } from '#/services/store/change';
import { select } from '#/services/store/effects';
import { isPlyxMode } from '#/services/store/hooks';
import { nextPage } from '#/services/store/paging';
import { watch, watchAll } from '#/services/store/runner';
import { sendOnce } from '#/services/store/sendOnce';
import { utilities } from '#/services/utilities';
import { holds } from '#/services/utilities/isEqual';
import { reviewDrafts } from '../reviewDrafts';
import { showFollowed } from './companyListWorkers';
import { companyActions } from './companyState';

const { company, companyList, jobs } = dataServices;
const pageSize = 20;

type Reply = { ok: boolean; status: number; message?: string };
const tellWhy = (reply: Reply, broken = 'Đã có lỗi xảy ra trong chương trình') =>
  sayWhy(reply, reply.status ? 'Đã có lỗi xảy ra từ hệ thống' : broken);

// A page opens once its company is there, and only the one asked for last.

const lastPage = { until: [companyActions.getCompanyDetail, companyActions.getNormalCompanyDetail] };

const watchGetCompanyDetail = watch(
  companyActions.getCompanyDetail,
  function* ({ payload: { companyId, slug, tab } }) {
    const reply = yield* behindLoading(() => ask(company.getBrandCompanyInfo, companyId ?? undefined, slug));
    if (!reply.ok) {
      yield* put(companyActions.getCompanyDetailFail());
      return tellWhy(reply);
    }
    const companyInfo = { id: companyId ?? undefined, ...reply.data };
    yield* put(companyActions.getCompanyDetailSuccess({ companyInfo }));
    if (companyInfo.id) {
      yield* put(companyActions.getJobsOfCompany({ companyId: companyInfo.id }));
      yield* put(companyActions.getReviews({ companyId: companyInfo.id }));
    }
    trackingEvent(gaEvents.VIEW_COMPANY);
    Actions.CompanyBrand({ tab });
  },
  lastPage,
);

const watchGetNormalCompanyDetail = watch(
  companyActions.getNormalCompanyDetail,
  function* ({ payload: { companyId, tab } }) {
    const reply = yield* behindLoading(() => ask(company.getNormalCompanyInfo, companyId));
    if (!reply.ok) {
      yield* put(companyActions.getNormalCompanyInfoFail());
      return tellWhy(reply);
    }
    yield* put(companyActions.getNormalCompanyInfoSuccess({ companyInfo: { id: companyId, ...reply.data } }));
    yield* put(companyActions.getJobsOfCompany({ companyId }));
    yield* put(companyActions.getTopCompaniesSameField({ companyId, shuffle: true }));
    trackingEvent(gaEvents.VIEW_COMPANY);
    Actions.CompanyNotBrand({ tab });
  },
  lastPage,
);

// Its jobs. They stay away in silence: the page shows that there are none.

function* askForJobs(company_id: Id, ignored_ids: Id[] = []) {
  const isPlyx = yield* select(isPlyxMode);
  const { ok, data } = yield* ask(jobs.searchJobs, { company_id, ignored_ids, isPlyx });
  const found = data?.jobs ?? [];
  return ok ? { jobs: found, total: data?.total ?? 0, canLoadMore: found.length >= pageSize } : undefined;
}

const watchGetJobsOfCompany = watch(
  companyActions.getJobsOfCompany,
  function* ({ payload: { companyId } }) {
    const page = yield* askForJobs(companyId);
    yield* put(page ? companyActions.getJobsOfCompanySuccess(page) : companyActions.getJobsOfCompanyFail());
  },
  { kind: 'latest' },
);

const watchLoadMoreJobsOfCompany = watch(
  companyActions.loadMoreJobsOfCompany,
  function* ({ payload: { companyId } }) {
    const isListed = yield* select(({ companyState }) => String(companyState.jobsCompanyId) === String(companyId));
    const page = isListed
      ? yield* nextPage(
          ({ companyState }) => companyState.jobs.map(({ id }) => id),
          ids => askForJobs(companyId, ids),
        )
      : undefined;
    yield* put(page ? companyActions.loadMoreJobsOfCompanySuccess(page) : companyActions.loadMoreJobsOfCompanyFail());
  },
  { until: [companyActions.getJobsOfCompany] },
);

const watchSaveJob = watch(companyActions.saveJob, function* ({ payload: { jobId } }) {
  if (!(yield* requestSave(jobId))) return;
  yield* showSaved(jobId);
  yield* put(userActions.getFindingJobManagementCount());
});

const watchUnSaveJob = watch(companyActions.unSaveJob, function* ({ payload: { jobId } }) {
  if (!(yield* requestUnsave(jobId))) return;
  yield* showUnsaved(jobId);
  yield* put(userActions.getFindingJobManagementCount());
});

// Its reviews

const watchGetReviews = watch(
  companyActions.getReviews,
  function* ({ payload: { companyId } }) {
    const reply = yield* ask(company.getReviews, companyId);
    if (reply.ok && reply.data) return yield* put(companyActions.getCompanyReviewsSuccess({ overallReview: reply.data }));
    yield* put(companyActions.getCompanyReviewsFail());
    tellWhy({ ...reply, message: undefined });
  },
  { kind: 'latest' },
);

const watchReviewCompany = watch(companyActions.reviewCompany, function* ({ payload: review }) {
  const leave = leaverOf({ ReviewCompany: closeReviewOf(review.id) });
  const { title, pros, cons } = review;
  const reply = yield* behindLoading(() =>
    ask(() =>
      sendOnce(
        review,
        () => company.reviewCompany(review),
        () => company.getReviews(review.id),
        // Two users may choose the same title.
        ({ data }) => data?.reviews?.some(stored => holds(stored, { title, pros, cons }) && holds(stored.criteria ?? {}, scoresOf(review))),
      ),
    ),
  );
  if (!reply.ok) return tellWhy(reply, 'Đã có lỗi xả ra trong chương trình');
  reviewDrafts.drop(review.id);
  trackingEvent(gaEvents.SUBMIT_REVIEW_COMPANY);
  yield* put(companyActions.removeReviewable({ companyName: review.name }));
  leave();
  utilities.showMessage('Đánh giá công ty thành công', 'success');
});

/** By then the user may be writing about another company in the same form. */
const closeReviewOf =
  (companyId: Id): Leaving =>
  form =>
    whenInFront(form, () => {
      const params = routeInFront()?.params;
      if (params && 'id' in params && String(params.id) === String(companyId)) close(form);
    });

// Top companies of its field

function* askForField(companyId: Id, page: number, { limit = pageSize, shuffle }: { limit?: number; shuffle?: boolean } = {}) {
  const reply = yield* ask(companyList.topCompanyField, companyId, limit, page, shuffle);
  if (!reply.ok) sayWhy(reply, 'Đã có lỗi xảy ra');
  const companies = reply.data ?? [];
  return reply.ok ? { companies, canLoadMore: companies.length >= limit } : undefined;
}

const watchGetTopCompaniesSameField = watch(
  companyActions.getTopCompaniesSameField,
  function* ({ payload: { companyId, ...asked } }) {
    const page = yield* askForField(companyId, 1, asked);
    if (!page) return yield* put(companyActions.getTopCompaniesSameFieldFail());
    yield* put(companyActions.getTopCompaniesSameFieldSuccess(page));
    yield* showFollowed();
  },
  { kind: 'latest' },
);

const watchLoadMoreTopCompaniesSameField = watch(
  companyActions.loadMoreTopCompaniesSameField,
  function* ({ payload: asked }) {
    const { normalCompanyInfo, currentPageTopCompaniesSameField } = yield* select(state => state.companyState);
    const page = yield* nextPage(
      ({ companyState }) => companyState.topCompaniesSameField.map(({ id }) => id),
      () => askForField(normalCompanyInfo.id ?? '', currentPageTopCompaniesSameField + 1, asked),
    );
    if (!page) return yield* put(companyActions.loadMoreTopCompaniesSameFieldFail());
    yield* put(companyActions.loadMoreTopCompaniesSameFieldSuccess(page));
    yield* showFollowed();
  },
  { until: [companyActions.getTopCompaniesSameField] },
);

export const watchCompanySagas = watchAll(
  watchGetCompanyDetail,
  watchGetNormalCompanyDetail,
  watchGetJobsOfCompany,
  watchLoadMoreJobsOfCompany,
  watchSaveJob,
  watchUnSaveJob,
  watchGetReviews,
  watchReviewCompany,
  watchGetTopCompaniesSameField,
  watchLoadMoreTopCompaniesSameField,
);
