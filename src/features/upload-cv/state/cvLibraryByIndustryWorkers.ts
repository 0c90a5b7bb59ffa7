import { put } from 'typed-redux-saga';
import { dataServices } from '#/services/dataServices';
import { ask } from '#/services/store/ask';
import { sayWhy } from '#/services/store/change';
import { watch } from '#/services/store/runner';
import { cvLibraryByIndustryActions } from './cvLibraryByIndustryState';

/** Only the language asked for last counts. */
export const listCVLibraryByIndustrySagas = watch(
  cvLibraryByIndustryActions.getListCVLibraryByIndustry,
  function* ({ payload: { lang, level } }) {
    const reply = yield* ask(dataServices.cvLibraryByIndustry.getList, lang, level);
    if (reply.ok) return yield* put(cvLibraryByIndustryActions.getListCVLibraryByIndustrySucceeded({ list: reply.body?.list }));
    yield* put(cvLibraryByIndustryActions.getListCVLibraryByIndustryFailed());
    sayWhy(reply, 'Đã có lỗi xảy ra');
  },
  { kind: 'latest' },
);
