import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { storage } from '#/platform/storage';
import { statusBarHeight } from '#/services/configs';
import { AppEventBus } from '#/services/events';
import { HOME_TOUR_GUIDE } from '#/services/storageKeys';
import { useAppDispatch, useAppSelector } from '#/services/store/hooks';
import { uiActions } from '#/services/store/uiState';
import { useTour } from '#/UIComponents/Tour';

/** Begins the tour of the members' home, once on this phone, when its last stop is there and nothing covers the page. */
export function useHomeTour(isLastStop: boolean, isVisible: boolean) {
  const dispatch = useAppDispatch();
  const tour = useTour();
  const isHomeInFront = useIsFocused();
  const isAtTop = useAppSelector(state => state.uiState.homeScrollOffset <= statusBarHeight);
  const isCovered = useAppSelector(state => state.uiState.showSuggestJobsModal);
  const [isDue, setDue] = useState(false);
  useEffect(() => {
    if (!isLastStop) return;
    // Without an answer there is no tour.
    storage.getItem(HOME_TOUR_GUIDE).then(
      value => setDue(value === null),
      () => {},
    );
  }, [isLastStop]);

  const start = useEffectEvent(() => {
    dispatch(uiActions.resetGlobalModal());
    AppEventBus.dispatch('home.tour-guide.show', {});
    setTimeout(() => tour.start(), 500);
    setDue(false);
    storage.setItem(HOME_TOUR_GUIDE, '1').catch(() => {});
  });
  const isReady = isLastStop && isDue && isVisible && isHomeInFront && isAtTop && !isCovered;
  useEffect(() => {
    if (!isReady) return;
    const timer = setTimeout(() => start(), 300);
    return () => clearTimeout(timer);
  }, [isReady]);
}
