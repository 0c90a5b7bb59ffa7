import { useEffect, useState } from 'react';
import { storage } from '#/platform/storage';
import { updates } from '#/platform/updates';
import { appVersion } from '#/services/configs';
import { images } from '#/services/images';
import { navigate } from '#/services/navigation';
import { HOME_TOUR_GUIDE } from '#/services/storageKeys';
import { getState } from '#/services/store/current';
import { isPlyxMode, useAppDispatch, useAppSelector } from '#/services/store/hooks';
import { uiActions } from '#/services/store/uiState';
import { Button } from '#/UIComponents/Button';
import { useCloseThen } from '#/UIComponents/useCloseThen';
import { shared, UpdateCard } from './UpdateCard';
import { latestVersionOf, needsNotice } from './versions';

/** Offers on Home the update that waits on the server. `canShowModal` turns true when nothing else is about to show. */
export function BundleUpdatePromptModal({ canShowModal }: { canShowModal: boolean }) {
  const dispatch = useAppDispatch();
  const open = useAppSelector(state => state.uiState.showNewVersionCodePushModal);
  const [isMandatory, setMandatory] = useState(false);
  useEffect(() => {
    if (!canShowModal) return;
    let isHere = true;
    findUpdate().then(
      found => {
        if (!found || !isHere) return;
        setMandatory(found.isMandatory);
        dispatch(uiActions.setShowNewVersionCodePushModal({ value: true }));
      },
      () => {},
    );
    return () => {
      isHere = false;
    };
  }, [canShowModal, dispatch]);

  const close = () => dispatch(uiActions.setShowNewVersionCodePushModal({ value: false }));
  const closeThen = useCloseThen(close);
  return (
    <UpdateCard
      open={open}
      onClose={close}
      closable={false}
      picture={images.update}
      title="Cập nhật hệ thống"
      text="Cập nhật hệ thống để trải nghiệm những tính năng mới nhất từ Velka"
    >
      {!isMandatory && <Button title="Để sau" kind="secondary" onPress={close} style={shared} />}
      <Button title="Cập nhật ngay" onPress={() => closeThen(300, () => navigate('UpdateScreen'))} style={shared} />
    </UpdateCard>
  );
}

/** The suggested jobs, the tour of the Plyx home and the notice of a new app go first. */
async function findUpdate() {
  const state = getState();
  if (!state || state.uiState.showSuggestJobsModal) return;
  if (isPlyxMode(state) && !(await storage.getItem(HOME_TOUR_GUIDE))) return;
  if (await needsNotice(latestVersionOf(state.systemState.systemConfigs))) return;
  const found = await updates.check();
  return found?.appVersion === appVersion ? found : undefined;
}
