import { useEffect, useEffectEvent, useState } from 'react';
import type { AccountProfile } from '#/features/user/model';
import { hasFreshInfo, userActions } from '#/features/user/state/userState';
import { useAppDispatch, useAppSelector } from '#/services/store/hooks';
import { utilities } from '#/services/utilities';

/**
 * The user's record as it was when the settings opened. They are saved whole, so an old record, which would take the last
 * change back, is loaded again, and `save` waits for it: it calls `send` with the record, or tells that there is none.
 */
export function useSettingsRecord(send: (record: AccountProfile) => void) {
  const dispatch = useAppDispatch();
  const isFresh = useAppSelector(hasFreshInfo);
  const isLoading = useAppSelector(state => state.userState.isLoadingInfo);
  const profile = useAppSelector(state => state.userState.info?.profile);
  const [record, setRecord] = useState(isFresh ? profile : undefined);
  if (!record && isFresh) setRecord(profile);

  const load = useEffectEvent(() => {
    if (!record) dispatch(userActions.getUserInfo());
  });
  useEffect(() => load(), []);

  const [isWaiting, setWaiting] = useState(false);
  const goOn = useEffectEvent(() => {
    if (!isWaiting || (!record && isLoading)) return;
    setWaiting(false);
    if (record) send(record);
    else utilities.showMessage('Đã có lỗi xảy ra. Vui lòng thử lại sau!');
  });
  useEffect(() => goOn(), [isWaiting, isLoading, record]);

  const save = () => {
    if (record) return send(record);
    if (!isLoading) dispatch(userActions.getUserInfo());
    setWaiting(true);
  };
  return { record: record ?? profile, isWaiting, save };
}
