import { useEffect, useEffectEvent, useState } from 'react';
import { closeLoading, openLoading } from '#/services/navigation';
import { utilities } from '#/services/utilities';

type Held = { isHeld: boolean; isLoading: boolean; load: () => void };

/** Does its work only with the stored record at hand, as what that holds and the form does not would be lost. */
export function useWithRecord({ isHeld, isLoading, load }: Held, work: () => void) {
  const [isWaiting, setWaiting] = useState(false);
  const goOn = useEffectEvent(() => {
    setWaiting(false);
    if (isHeld) work();
    else utilities.showMessage('Đã có lỗi xảy ra. Vui lòng thử lại sau!');
  });
  useEffect(() => {
    if (!isWaiting) return;
    openLoading();
    return closeLoading;
  }, [isWaiting]);
  useEffect(() => {
    if (isWaiting && !isLoading) goOn();
  }, [isWaiting, isLoading]);
  return () => {
    if (isHeld) return work();
    load();
    setWaiting(true);
  };
}
