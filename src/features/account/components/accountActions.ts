import type { CategoriesBlogEnum } from '#/features/home/model';
import { isNewerVersion, latestVersionOf } from '#/features/onboarding/updates/versions';
import { gaEvents, trackingEvent } from '#/services/analytics';
import { Actions } from '#/services/navigation';
import { getState } from '#/services/store/current';
import { useAppDispatch, useAppSelector } from '#/services/store/hooks';
import { uiActions } from '#/services/store/uiState';
import { utilities } from '#/services/utilities';

/** Opens the articles of that kind, once the blog's categories are known. */
export function openPosts(type: CategoriesBlogEnum) {
  const category = getState()?.blogState.listCategories.find(({ category_type }) => category_type === type);
  if (category) Actions.VelkaBlogPosts({ category });
}

export function useVersionCheck() {
  const dispatch = useAppDispatch();
  const latest = useAppSelector(state => latestVersionOf(state.systemState.systemConfigs));
  return () => {
    if (isNewerVersion(latest)) dispatch(uiActions.setShowUpdateNoticeModal({ value: true }));
    else utilities.showMessage('Bạn đang sử dụng phiên bản mới nhất', 'success');
  };
}

export function askToSignOut() {
  trackingEvent(gaEvents.LOG_OUT);
  Actions.ModalLogout();
}
