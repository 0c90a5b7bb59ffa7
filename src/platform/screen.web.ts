import { useSyncExternalStore } from 'react';

/** The app is drawn in a frame no wider than a phone. */
const widestFrame = 480;

const widthNow = () => Math.min(globalThis.innerWidth ?? 375, widestFrame);

export const screen = {
  statusBarHeight: 0,
  width: widthNow(),
  height: globalThis.innerHeight ?? 812,
};

// React Native's own measure leaves out the scroll bar that the page has for a moment while it starts.
export const useScreenWidth = () => useSyncExternalStore(listen, widthNow);

function listen(tell: () => void) {
  globalThis.addEventListener('resize', tell);
  return () => globalThis.removeEventListener('resize', tell);
}
