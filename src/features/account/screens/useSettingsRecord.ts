import { useEffect, useEffectEvent, useState } from 'react';
import type { AccountProfile } from '#/features/user/model';
import { hasFreshInfo, userActions } from '#/features/user/state/userState';
import { useAppDispatch, useAppSelector } from '#/services/store/hooks';
import { useStoredRecord } from '#/services/store/useStoredRecord';

/**
 * The user's record as it was when the settings opened. They are saved whole, so an old record, which would take the last
 * change back, is loaded again, and `save` waits for it before it calls `send`.
 */
export function useSettingsRecord(send: (record: AccountProfile) => void) {
  const dispatch = useAppDispatch();
  const isFresh = useAppSelector(hasFreshInfo);
  const isLoading = useAppSelector(state => state.userState.isLoadingInfo);
  const profile = useAppSelector(state => state.userState.info?.profile);
  const [record, setRecord] = useState(isFresh ? profile : undefined);
  if (!record && isFresh) setRecord(profile);

  const load = () => dispatch(userActions.getUserInfo());
  const start = useEffectEvent(() => {
    if (!record) load();
  });
  useEffect(() => start(), []);
  const save = useStoredRecord({ isHeld: Boolean(record), isLoading, load }, () => record && send(record));
  return { record: record ?? profile, save };
}
