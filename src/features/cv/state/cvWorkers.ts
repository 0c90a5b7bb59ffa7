import { call, put, type SagaGenerator } from 'typed-redux-saga';
import { userActions } from '#/features/user/state/userState';
import { dataServices } from '#/services/dataServices';
import { isExplained } from '#/services/http/replies';
import type { ApiResult } from '#/services/http/request';
import { Actions, currentScreen, getStateNavigation, navigate, replace, ScreenName } from '#/services/navigation';
import { routeInFront, whenInFront } from '#/services/navigation/leaving';
import { ask, behindLoading } from '#/services/store/ask';
import { sayWhy } from '#/services/store/change';
import { getState } from '#/services/store/current';
import { select, waitFor } from '#/services/store/effects';
import { isPlyxMode, isSignedIn } from '#/services/store/hooks';
import { watch, watchAll } from '#/services/store/runner';
import { utilities } from '#/services/utilities';
import { isEqual } from '#/services/utilities/isEqual';
import { keep } from '../autosave';
import { layoutOf, send, whenSent } from '../documents';
import { draftOf, getRecoveryCVData, removeRecoveryCVData, saveRecoveryCVData } from '../drafts';
import { withoutDefaultTitles } from '../layoutView';
import type { CVDocument, CVStructure, Id, RecoveryCVData } from '../model';
import { watchCVList } from './cvListWorkers';
import { type CVState, cvActions, untitled } from './cvState';

const { CV } = dataServices;
const unverified = 461;

/** Each of these opens another CV, so that answers for the former one come too late. */
const openings = [cvActions.createCVByTemplate, cvActions.getEditCV];
const loads = [cvActions.getInitialCV, ...openings];

const watchGetListTemplates = watch(
  cvActions.getListTemplates,
  function* ({ payload: { language, order } }) {
    const signedIn = yield* select(isSignedIn);
    const { ok, message, body } = yield* ask(signedIn ? CV.getListTemplates : CV.getListTemplatesNoAuth, language, order);
    if (ok) yield* put(cvActions.getListTemplatesSucceeded({ cvTemplates: body?.templates }));
    else yield* put(cvActions.getListTemplatesFailed({ error: message }));
  },
  { kind: 'latest' },
);

// Opening a CV

const watchGetInitialCV = watch(
  cvActions.getInitialCV,
  function* ({ payload: { template_name, lang, category_id, ignoreData, keepsText } }) {
    const reply = yield* behindLoading(() => ask(CV.getCVStructure, template_name, lang, category_id));
    if (reply.ok && reply.data) {
      const written = keepsText ? yield* select(({ cvState }) => writtenByUser(cvState)) : {};
      yield* put(cvActions.getCvStructureSucceeded({ cvStructure: reply.data }));
      yield* fill(reply.data, ignoreData);
      yield* put(cvActions.setCVOData({ cvoData: written }));
      return yield* put(cvActions.initialCVReady());
    }
    sayWhy(reply);
    if (reply.status === unverified) Actions.VerifyEmail();
    yield* put(cvActions.getCvStructureFailed({ error: reply.message }));
  },
  { until: loads },
);

/** Gives the document the structure's layout, and its text unless that is to be left out. */
function* fill({ initialData }: CVStructure, ignoreData?: boolean): SagaGenerator<void> {
  const { cvData } = initialData;
  yield* put(cvActions.setCVData({ key: 'layout', value: layoutOf(initialData) }));
  if (!cvData || ignoreData) return;
  // Titles that the app has set are in the language of the former text.
  const former = yield* select(state => withoutDefaultTitles(state.cvState.cvoData));
  yield* put(cvActions.setInitialCvData({ cvData: { ...former, ...cvData } }));
}

/** What the user has written into the open CV, beyond what it came with. */
function writtenByUser({ cvoData, cvStructure }: CVState): CVDocument {
  const given = withoutDefaultTitles(cvStructure.initialData?.cvData ?? {});
  const parts = Object.entries(withoutDefaultTitles(cvoData));
  return Object.fromEntries(parts.filter(([key, value]) => !isEqual(value, Reflect.get(given, key))));
}

/** Loads a template's structure into the open CV. Gives whether it came: not after a failure, nor when another load took its place. */
function* loadStructure(request: Parameters<typeof cvActions.getInitialCV>[0]): SagaGenerator<boolean> {
  yield* put(cvActions.getInitialCV(request));
  const end = yield* waitFor([cvActions.initialCVReady, cvActions.getCvStructureFailed, ...loads]);
  return cvActions.initialCVReady.match(end);
}

const newTitle = () => select(state => `CV_${state.userState.info?.profile?.fullname ?? ''}`);

/** Under a second editor, the forms of the former CV would stay open, and write into the new one. */
const hasEditor = () => getStateNavigation()?.routes.some(({ name }) => name === ScreenName.PreviewCV);

const watchCreateCVByTemplate = watch(
  cvActions.createCVByTemplate,
  function* ({ payload: { template, lang, category_id, recoveryMode, needReplaceRoute, inOneScreen } }) {
    // Read first: as soon as the editor has something new to keep, it writes over the draft.
    const draft = recoveryMode ? yield* readDraft() : undefined;
    if (!(yield* loadStructure({ template_name: template.name, lang, category_id }))) return;
    yield* put(cvActions.setCVTitle({ cvTitle: inOneScreen ? untitled : yield* newTitle() }));
    if (draft) yield* restore(draft);
    if (inOneScreen) Actions.CreateCVScreen();
    else if (needReplaceRoute && currentScreen() === ScreenName.PreviewRecovery && !hasEditor()) replace(ScreenName.PreviewCV);
    else Actions.PreviewCV();
  },
  { until: openings },
);

const watchSelectTemplate = watch(
  cvActions.selectTemplate,
  function* ({ payload: { template, lang } }) {
    if (yield* loadStructure({ template_name: template.name, lang, ignoreData: true })) Actions.PreviewCV();
  },
  { until: openings },
);

const nameOf = (cv_id?: Id) => `cv ${cv_id}`;

const watchGetEditCV = watch(
  cvActions.getEditCV,
  function* ({ payload: { cv_id, template_name, color } }) {
    const reply = yield* behindLoading(function* () {
      yield* whenSent(nameOf(cv_id));
      return yield* ask(CV.getEditCV, cv_id, template_name);
    });
    if (!reply.ok || !reply.data) {
      sayWhy(reply);
      return yield* put(cvActions.getCvStructureFailed({ error: reply.message }));
    }
    const { template, initialData } = reply.data;
    const { font, fontSize: fontsize, spacing, title } = initialData;
    // The forms of the former CV may still lie open, and write.
    yield* put(cvActions.resetCVData());
    yield* put(cvActions.setSelectedTemplateId({ templateId: template.templateId }));
    yield* put(cvActions.setCVStyle({ cvStyle: { color: color || initialData.color, font, fontsize, spacing, lang: template.lang } }));
    yield* put(cvActions.setCVTitle({ cvTitle: title || (yield* newTitle()) }));
    yield* put(cvActions.getCvStructureSucceeded({ cvStructure: reply.data }));
    yield* fill(reply.data);
    Actions.PreviewCV();
  },
  { until: loads },
);

// The preview

const watchGetPreview = watch(
  cvActions.getPreview,
  function* ({ payload: { cvStyle, isChangeLang } }) {
    const { lang, color: color_scheme, font, fontsize, spacing } = cvStyle;
    const name = yield* select(state => state.cvState.cvStructure.template?.name);
    if (name && isChangeLang && !(yield* loadStructure({ template_name: name, lang }))) return yield* put(cvActions.getCvPreviewFail());

    const data = yield* select(state => state.cvState.cvoData);
    const look = { cv_template_name: name, color_scheme, font, fontsize, lang, spacing };
    const reply = name ? yield* ask(CV.getPreview, { data, ...look }) : undefined;
    const url = reply?.ok && reply.body?.preview_url;
    if (url) return yield* put(cvActions.getCvPreviewSuccess({ url }));
    if (!reply?.status) utilities.showMessage('Đã có lỗi xảy ra trong chương trình');
    else if (!isExplained(reply.status)) utilities.showMessage('Đã có lỗi xảy ra từ hệ thống');
    yield* put(cvActions.getCvPreviewFail({ error: reply?.message }));
  },
  { kind: 'latest', until: openings },
);

// Drafts

const watchRecoverCV = watch(
  cvActions.recoverCV,
  function* ({ payload: { cv_id } }) {
    const draft = yield* readDraft(cv_id);
    if (draft) yield* restore(draft);
  },
  { kind: 'latest', until: openings },
);

const watchPreviewAutoSaveCreateCV = watch(cvActions.previewAutoSaveCreateCV, function* () {
  yield* call(Actions.PreviewRecovery, { needReplaceRoute: true });
});

const failedToRestore = () => utilities.showMessage('Đã có lỗi xảy ra khi khôi phục CV');

function* readDraft(cv_id?: Id | null) {
  try {
    return yield* call(getRecoveryCVData, { cv_id });
  } catch {
    failedToRestore();
    return null;
  }
}

/** Another template has other groups, so the draft's layout serves only its own. The phone may end the app before the editor opens. */
function* restore({ cvStyle, cvoData, template }: RecoveryCVData): SagaGenerator<void> {
  const { layout, ...content } = cvoData;
  const isSameTemplate = yield* select(state => state.cvState.cvStructure.template?.name === template.name);
  yield* put(cvActions.setCVStyle({ cvStyle }));
  yield* put(cvActions.setCVOData({ cvoData: isSameTemplate ? cvoData : content }));
  if (cvoData.global) yield* put(cvActions.setCVTitle({ cvTitle: cvoData.global.cv_title ?? '' }));
  yield* put(cvActions.recovered());
  keep(yield* select(state => state.cvState));
  utilities.showMessage('Khôi phục CV thành công', 'success');
}

// Saving

const watchCreateCV = watch(cvActions.createCV, function* ({ payload: { taSource: ta_source } }) {
  const sent = yield* select(state => state.cvState);
  const document = { ...(yield* documentOf(sent)), ta_source };
  const isSaved = yield* save({
    sent,
    request: () => CV.createCV(sent.lang, document),
    success: 'Tạo CV thành công',
    refusal: 'Đã xảy ra lỗi trong quá trình tạo CV, vui lòng kiểm tra lại',
  });
  if (isSaved) yield* call(utilities.showRatingApp);
});

const watchEditCV = watch(cvActions.editCV, function* ({ payload: { cv_id, taSource: ta_source } }) {
  const sent = yield* select(state => state.cvState);
  const color = sent.color || sent.cvStructure.initialData?.color;
  const document = { ...(yield* documentOf(sent)), color, ta_source };
  yield* save({ sent, cv_id, request: () => CV.editCV(cv_id, document), success: 'Sửa CV thành công' });
});

function* documentOf({ cvoData, cvTitle: cv_title, cvStructure, selectedTemplateId: template_id, ...style }: CVState) {
  const { color, font, fontsize, spacing } = style;
  const isPlyx = yield* select(isPlyxMode);
  const template_name = cvStructure.template?.name ?? '';
  return { template_name, color, font, fontsize, spacing, cvoData: { ...cvoData, global: { cv_title } }, template_id, isPlyx };
}

type Save = { sent: CVState; cv_id?: Id; request: () => Promise<ApiResult>; success: string; refusal?: string };

/** The user may go on while a save is on its way, so the editor closes only while it shows the saved CV. */
function* save({ sent, cv_id, request, success, refusal }: Save): SagaGenerator<boolean> {
  const sentAt = Date.now();
  const editor = routeInFront()?.key;
  const reply = yield* behindLoading(() => send(nameOf(cv_id), request));
  if (reply.ok) {
    utilities.showMessage(success, 'success');
    const now = yield* select(state => state.cvState);
    yield* call(() => settleDraft(sent, sentAt, now, cv_id).catch(() => {}));
    const isPlyx = yield* select(isPlyxMode);
    if (editor) whenInFront(editor, () => getState()?.cvState.opened === sent.opened && showCVs(isPlyx));
    yield* put(userActions.refreshCVs());
    yield* put(userActions.getUserInfo());
  } else {
    sayWhy({ ...reply, message: refusal ?? reply.message });
    yield* put(cvActions.saveFailed({ opened: sent.opened }));
  }
  return reply.ok;
}

/** A saved CV needs no draft, except for what was typed since it was sent. */
async function settleDraft(sent: CVState, sentAt: number, now: CVState, cv_id?: Id) {
  if (now.opened === sent.opened) {
    const cvData = contentOf(now) !== contentOf(sent) && draftOf(now);
    if (cvData) return saveRecoveryCVData({ cv_id, cvData });
  } else {
    const draft = await getRecoveryCVData({ cv_id });
    if (draft && draft.createdAt > sentAt) return;
  }
  await removeRecoveryCVData({ cv_id });
}
const contentOf = ({ cvoData, cvTitle, color, font, fontsize, spacing, lang }: CVState) =>
  JSON.stringify([cvoData, cvTitle, color, font, fontsize, spacing, lang]);

/** Back to the user's CVs. */
function showCVs(isPlyx: boolean) {
  // Opened above the editor, the list would lead back into it.
  if (isPlyx && !getStateNavigation()?.routes.some(({ name }) => name === ScreenName.CreateCV)) navigate('bottomTabs');
  utilities.navigateCVAndProfile(isPlyx);
}

const watchUploadCVAvatar = watch(
  cvActions.uploadCVAvatar,
  function* ({ payload: { avatar } }) {
    const reply = yield* behindLoading(() => ask(CV.uploadCVAvatar, avatar));
    if (!reply.ok || !reply.data) return sayWhy(reply, 'Đã xảy ra lỗi trong quá trình tải lên ảnh đại diện cho CV');
    const profile = yield* select(state => state.cvState.cvoData.profile);
    yield* put(cvActions.setCVData({ key: 'profile', value: { ...profile, avatar: reply.data.name } }));
  },
  { until: openings },
);

export const watchCVSagas = watchAll(
  watchGetListTemplates,
  watchGetInitialCV,
  watchCreateCVByTemplate,
  watchSelectTemplate,
  watchGetEditCV,
  watchGetPreview,
  watchRecoverCV,
  watchPreviewAutoSaveCreateCV,
  watchCreateCV,
  watchEditCV,
  watchUploadCVAvatar,
  watchCVList,
);
