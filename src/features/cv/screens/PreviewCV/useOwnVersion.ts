import { useRef } from 'react';
import { dataServices } from '#/services/dataServices';
import { useRequests } from '#/services/http/lateness';
import { answerTo } from '#/services/http/replies';
import { currentScreen, ScreenName } from '#/services/navigation';
import { getState } from '#/services/store/current';
import { isFresh } from '#/services/store/freshness';
import { useAppDispatch } from '#/services/store/hooks';
import { isEqual } from '#/services/utilities/isEqual';
import { useOwnContent } from '#/UIComponents/useOwnContent';
import { cvActions } from '../../state/cvState';

/**
 * Who comes back to an open CV may have gone on with it on the web site, and the next save from here would write over that: one that
 * says something else by now is opened anew, unless it was changed here as well.
 */
export function useOwnVersion(isUntouched: boolean) {
  const dispatch = useAppDispatch();
  const begin = useRequests({ latest: true });
  const checkedAt = useRef(0);
  if (!checkedAt.current) checkedAt.current = Date.now();
  const check = async () => {
    const before = getState()?.cvState;
    const template_name = before?.cvStructure.template?.name;
    if (!before?.cv_id || !template_name) return;
    const { cv_id, cvoData } = before;
    const isLate = begin();
    const { data } = await answerTo(() => dataServices.CV.getEditCV(cv_id, template_name));
    if (isLate() || !data) return;
    checkedAt.current = Date.now();
    const isStillUntouched = getState()?.cvState.cvoData === cvoData && currentScreen() === ScreenName.PreviewCV;
    if (!isStillUntouched) return;
    const texts = Object.entries(data.initialData.cvData ?? {});
    if (texts.every(([key, value]) => isEqual(value, Reflect.get(cvoData, key)))) return;
    dispatch(cvActions.resetCVData());
    dispatch(cvActions.getEditCV({ cv_id, template_name, color: null }));
  };
  useOwnContent(
    ({ cvState }) => !isUntouched || cvState.isLoadingInitialCV || cvState.isSendingCV || isFresh(checkedAt.current),
    () => void check(),
  );
}
