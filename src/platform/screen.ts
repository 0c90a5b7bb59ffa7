import Constants from 'expo-constants';
import { Dimensions, Platform, StatusBar, useWindowDimensions } from 'react-native';

const full = Dimensions.get('screen');
const statusBarHeight = (Platform.OS === 'android' && StatusBar.currentHeight) || Constants.statusBarHeight;
const shownAbove = Platform.OS === 'android' ? statusBarHeight : 0;

/** Measured once, at start: what the sizes of texts and boxes are made for. */
export const screen = {
  statusBarHeight,
  // A phone that is opened out may be folded the next moment, so it gets the sizes of a common one.
  width: full.width < 600 ? full.width : 390,
  // Newer Android versions count the status bar as part of the window already.
  height: Math.min(full.height, Dimensions.get('window').height + shownAbove),
};

/** The room from side to side, now: it changes when a phone is folded or shares its screen. */
export const useScreenWidth = () => useWindowDimensions().width;
