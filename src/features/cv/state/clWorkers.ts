import { put, type SagaGenerator } from 'typed-redux-saga';
import type { CLDocumentPart, CLStructure } from '#/features/upload-cv/model';
import { userActions } from '#/features/user/state/userState';
import { gaEvents, trackingEvent } from '#/services/analytics';
import { dataServices } from '#/services/dataServices';
import type { Id, Reply } from '#/services/dataServices/wire';
import type { ApiResult } from '#/services/http/request';
import { Actions, getStateNavigation, navigate, ScreenName } from '#/services/navigation';
import { close, whenInFront } from '#/services/navigation/leaving';
import { ask, behindLoading } from '#/services/store/ask';
import { change, sayWhy } from '#/services/store/change';
import { select } from '#/services/store/effects';
import { isPlyxMode, isSignedIn } from '#/services/store/hooks';
import { watch } from '#/services/store/runner';
import { utilities } from '#/services/utilities';
import { isEqual } from '#/services/utilities/isEqual';
import { layoutOf, send, whenSent } from '../documents';
import { type CLState, clActions, untitled } from './clState';

const { CL, CV } = dataServices;

const watchGetListTemplateCL = watch(
  clActions.getListTemplateCL,
  function* ({ payload: { lang, category_id, exp, status } }) {
    const getTemplates = (yield* select(isSignedIn)) ? CL.getListCLTemplates : CL.getListCLTemplatesNoAuth;
    const { ok, message, body } = yield* ask(getTemplates, lang, category_id, exp, status);
    yield* put(
      ok
        ? clActions.getListTemplatesClSucceeded({ listTemplates: body?.templates })
        : clActions.getListTemplatesClFailed({ error: message }),
    );
  },
  { kind: 'latest' },
);

// Opening a letter. Only the one asked for last opens.

const lastOpened = { until: [clActions.getCreateCL, clActions.getEditCL] };

const nameOf = (cl_id?: Id) => `letter ${cl_id}`;

/** Gives nothing after a failure, which has been told. */
function* load(request: () => Promise<ApiResult<Reply<CLStructure>>>, cl_id?: Id): SagaGenerator<CLStructure | undefined> {
  const reply = yield* behindLoading(function* () {
    if (cl_id) yield* whenSent(nameOf(cl_id));
    return yield* ask(request);
  });
  if (reply.ok && reply.data) return reply.data;
  yield* put(clActions.getCreateClFailed({ error: reply.message }));
  sayWhy(reply);
  return undefined;
}

/** Which blocks each group shows, then what they say. */
function* fill(clStructure: CLStructure) {
  const { cvData } = clStructure.initialData;
  yield* put(clActions.setCLData({ key: 'layout', value: layoutOf(clStructure.initialData) }));
  yield* put(clActions.getCreateClSucceeded({ clStructure }));
  if (cvData) yield* put(clActions.setInitialCl({ cvData }));
}

const watchGetCreateCL = watch(
  clActions.getCreateCL,
  function* ({ payload: { template_name, lang, category_id } }) {
    const structure = yield* load(() => CL.getCreateCL(template_name, lang, category_id));
    if (!structure) return;
    const written = yield* select(({ clState }) => writtenParts(clState));
    yield* put(clActions.resetCLData());
    yield* fill(structure);
    for (const part of written) yield* put(clActions.setCLData(part));
    Actions.CreateCLScreen();
  },
  lastOpened,
);

const watchGetEditCL = watch(
  clActions.getEditCL,
  function* ({ payload: { cl_id, template_name, color } }) {
    const structure = yield* load(() => CL.getEditCL(cl_id, template_name), cl_id);
    if (!structure) return;
    const { template, initialData: saved } = structure;
    // The forms of the former letter may still lie open, and write.
    yield* put(clActions.resetCLData());
    yield* put(clActions.setCLFont({ font: saved.font }));
    yield* put(clActions.setCLFontSize({ fontSize: saved.fontSize }));
    yield* put(clActions.setCLSpacing({ spacing: saved.spacing }));
    yield* put(clActions.setCLColor({ color: color || saved.color }));
    yield* put(clActions.setCLData({ key: 'global', value: { cv_title: saved.title } }));
    yield* put(clActions.setCLLanguage({ lang: template.lang }));
    yield* put(clActions.setCLTemplateName({ templateName: template.name }));
    yield* fill(structure);
    Actions.CreateCLScreen();
  },
  lastOpened,
);

/** What the user has written into the open letter, beyond what it came with. A letter just reset holds nothing of the kind. */
function writtenParts({ cvoData: { global, profile, receiver, content }, clStructure }: CLState) {
  const given = clStructure.initialData?.cvData ?? {};
  const parts: CLDocumentPart[] = [
    { key: 'global', value: global },
    { key: 'profile', value: profile },
    { key: 'receiver', value: receiver },
    { key: 'content', value: content },
  ];
  return parts.filter(({ key, value }) => value && value !== untitled.global && !isEqual(value, given[key]));
}

// Saving

/** The editor of the letter being saved. Whoever has opened another one by the end is left alone. */
const editorKey = () => getStateNavigation()?.routes.find(({ name }) => name === ScreenName.CreateCLScreen)?.key;

function* save(request: (letter: CLState) => Promise<ApiResult<Reply>>, { cl_id, failure }: { cl_id?: Id; failure?: string }) {
  const editor = editorKey();
  const letter = yield* select(state => state.clState);
  const reply = yield* behindLoading(() => send(nameOf(cl_id), () => request(letter)));
  if (!reply.ok) {
    sayWhy(reply, failure);
    if (editor && editor === editorKey()) yield* put(clActions.saveFailed());
  }
  return { isSaved: reply.ok, editor };
}

const watchCreateCL = watch(clActions.createCL, function* () {
  const failure = 'Đã xảy ra lỗi trong quá trình tạo Cover letter, vui lòng kiểm tra và thử lại';
  const { isSaved, editor } = yield* save(letter => CL.createCL(letter.lang, letter), { failure });
  if (!isSaved) return;
  trackingEvent(gaEvents.CREATE_COVER_LETTER);
  utilities.showMessage('Tạo Cover letter thành công', 'success');
  const isPlyx = yield* select(isPlyxMode);
  if (editor) whenInFront(editor, () => showLetters(isPlyx));
  yield* put(userActions.refreshCLs());
  void utilities.showRatingApp();
});

/** The screen that the letter was started from: a tab, or below the editor in the edition that has no such tab. */
function showLetters(isPlyx: boolean) {
  const params = { tabIndex: 1 };
  if (isPlyx) Actions.CreateCV(params);
  else navigate('bottomTabs', { screen: 'CreateCV', params });
}

const watchEditCL = watch(clActions.editCL, function* ({ payload: { cl_id } }) {
  const { isSaved, editor } = yield* save(
    letter => CL.editCL(cl_id, { ...letter, color: letter.color || letter.clStructure.initialData?.color }),
    { cl_id },
  );
  if (!isSaved) return;
  trackingEvent(gaEvents.EDIT_COVER_LETTER);
  utilities.showMessage('Sửa Cover Letter thành công', 'success');
  if (editor) close(editor);
  yield* put(userActions.refreshCLs());
});

const watchDeleteCL = watch(clActions.deleteCL, function* ({ payload: { cl_id } }) {
  yield* change(() => CL.deleteCL(cl_id), 'Đã xảy ra lỗi trong quá trình xóa Cover Letter, vui lòng thử lại sau');
  // Also after a failure: where only the answer got lost, the letter is gone, and cannot be deleted again.
  yield* put(userActions.refreshCLs());
});

/** For the letter that was open when the photo was chosen. */
const watchUploadCLAvatar = watch(
  clActions.uploadCLAvatar,
  function* ({ payload }) {
    const reply = yield* behindLoading(() => ask(CV.uploadCVAvatar, payload.avatar));
    if (!reply.ok || !reply.data) return sayWhy(reply, 'Đã xảy ra lỗi trong quá trình tải lên ảnh đại diện cho Cover Letter');
    const profile = yield* select(({ clState }) => clState.cvoData.profile);
    yield* put(clActions.setCLData({ key: 'profile', value: { ...profile, avatar: reply.data.name } }));
  },
  { until: [clActions.resetCLData] },
);

export const clWatchers = {
  watchGetListTemplateCL,
  watchGetCreateCL,
  watchGetEditCL,
  watchCreateCL,
  watchEditCL,
  watchDeleteCL,
  watchUploadCLAvatar,
};
