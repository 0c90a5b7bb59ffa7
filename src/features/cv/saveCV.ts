import { configs } from '#/services/configs';
import { Actions, currentScreen, ScreenName } from '#/services/navigation';
import { dispatch, getState } from '#/services/store/current';
import { utilities } from '#/services/utilities';
import { keepNow } from './autosave';
import { CVBlockKeys, type CVDocument } from './model';
import { isBlockValid } from './schemas';
import { type CVState, cvActions } from './state/cvState';

/** The blocks that the CV shows. The contact block counts even when no group holds it. */
const shownBlocks = ({ layout }: CVDocument) => [...new Set([...Object.values(layout ?? {}).flat(), CVBlockKeys.profile])];

/** Marks every block that the CV shows as valid or not. Gives whether all are. */
export function markBlocks() {
  const { cvoData = {}, cvDataError = {} } = getState()?.cvState ?? {};
  const marks = shownBlocks(cvoData).map(blockName => ({ blockName, isValid: isBlockValid(blockName, cvoData) }));
  for (const mark of marks) if (cvDataError[mark.blockName] !== mark.isValid) dispatch(cvActions.setCVDataError(mark));
  return marks.every(({ isValid }) => isValid);
}

/** "Lưu": checks the open CV and sends it. Nothing happens while it is on its way, or takes another template or language. */
export function saveCV() {
  const cv = getState()?.cvState;
  if (!cv || cv.isSendingCV || cv.isLoadingInitialCV) return;
  if (!markBlocks()) {
    if (currentScreen() !== ScreenName.EditCVLayout) Actions.EditCVLayout({ changedData: true });
    utilities.showMessage('Vui lòng nhập đủ thông tin tại các mục được bôi đỏ');
  } else if (!cv.cvTitle.trim()) utilities.showMessage('Vui lòng nhập tiêu đề CV');
  else sendCV(cv);
}

export function sendCV({ cvActionType, cv_id }: CVState, taSource?: string) {
  // The phone may end the app before the answer.
  keepNow();
  if (cvActionType === configs.cvActionType.CREATE) dispatch(cvActions.createCV({ taSource }));
  else if (cv_id) dispatch(cvActions.editCV({ cv_id, taSource }));
}
