import { useWindowDimensions } from 'react-native';

/** The app is drawn in a frame no wider than a phone. */
const widestFrame = 480;

export const screen = {
  statusBarHeight: 0,
  width: Math.min(globalThis.innerWidth ?? 375, widestFrame),
  height: globalThis.innerHeight ?? 812,
};

export const useScreenWidth = () => Math.min(useWindowDimensions().width, widestFrame);
