import { put } from 'typed-redux-saga';
import { dataServices } from '#/services/dataServices';
import { ask } from '#/services/store/ask';
import { watch } from '#/services/store/runner';
import { profileSearchActions } from './profileSearchState';

const { profileOnline } = dataServices;
const latest = { kind: 'latest' } as const;

const watchSearchSchool = watch(
  profileSearchActions.searchSchool,
  function* ({ payload: { keyword } }) {
    const { ok, data } = yield* ask(profileOnline.searchSchool, keyword);
    yield* put(profileSearchActions.searchSchoolDone({ schools: (ok && data?.schools) || [] }));
  },
  latest,
);

const watchSearchCompany = watch(
  profileSearchActions.searchCompany,
  function* ({ payload: { keyword } }) {
    const { ok, data } = yield* ask(profileOnline.searchCompany, keyword);
    yield* put(profileSearchActions.searchCompanyDone({ companies: (ok && data?.companies) || [] }));
  },
  latest,
);

const watchSearchSkill = watch(
  profileSearchActions.searchSkill,
  function* ({ payload: { keyword } }) {
    const { ok, data } = yield* ask(profileOnline.searchSkill, keyword);
    yield* put(profileSearchActions.searchSkillDone({ skills: (ok && data?.skills) || [] }));
  },
  latest,
);

const watchSearchOrganizationCertificate = watch(
  profileSearchActions.searchOrganizationCertificate,
  function* () {
    const { ok, data } = yield* ask(profileOnline.searchOrganizationCertificate);
    if (!ok || !data) return yield* put(profileSearchActions.searchOrganizationCertificateFail());
    yield* put(profileSearchActions.searchOrganizationCertificateSuccess({ organizations: data.organizations ?? [] }));
  },
  latest,
);

export const profileSearchWatchers = { watchSearchSchool, watchSearchCompany, watchSearchSkill, watchSearchOrganizationCertificate };
