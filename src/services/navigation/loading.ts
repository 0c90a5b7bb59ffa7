import { StackActions } from '@react-navigation/native';
import { ScreenName } from './ScreenName';
import { currentScreen, isOpeningDue, navigationRef, pop } from './service';

let runs = 0;
let opening: ReturnType<typeof setTimeout> | undefined;

/** Blocks the screen during a long request. Every opening needs one `closeLoading`, in the closing steps of its worker. */
export function openLoading() {
  runs += 1;
  if (opening || currentScreen() === ScreenName.Loading) return;
  opening = setTimeout(() => {
    opening = undefined;
    if (navigationRef.isReady()) navigationRef.dispatch(StackActions.push(ScreenName.Loading));
  }, 10);
}

/** Another screen or the loader is on its way: the one below has done its work and takes no further press. */
export const isMoveDue = () => opening !== undefined || isOpeningDue();

/** Ends one run; the last one takes the loader away, and never any other screen. */
export function closeLoading() {
  runs = Math.max(0, runs - 1);
  if (runs > 0) return;
  clearTimeout(opening);
  opening = undefined;
  leaveLoading();
}

/** Waits for `work` behind the loader, which goes however that ends. Workers have `behindLoading`. */
export async function whileLoading<Result>(work: () => Promise<Result>) {
  openLoading();
  try {
    return await work();
  } finally {
    closeLoading();
  }
}

/** For a loader that comes to the front again: without an open run nothing would ever close it. */
export function leaveLoading() {
  if (runs === 0 && currentScreen() === ScreenName.Loading) pop();
}
