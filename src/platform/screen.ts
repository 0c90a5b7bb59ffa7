import Constants from 'expo-constants';
import { Dimensions, Platform, StatusBar } from 'react-native';

const full = Dimensions.get('screen');
const statusBarHeight = (Platform.OS === 'android' && StatusBar.currentHeight) || Constants.statusBarHeight;
const shownAbove = Platform.OS === 'android' ? statusBarHeight : 0;

/** Measured once, at start. */
export const screen = {
  statusBarHeight,
  width: full.width,
  // Newer Android versions count the status bar as part of the window already.
  height: Math.min(full.height, Dimensions.get('window').height + shownAbove),
};
