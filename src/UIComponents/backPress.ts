import { BackHandler } from 'react-native';

/** Calls `onBack` at the system's back action, the latest listener first, until one answers true. Gives the way to stop. */
export function listenToBack(onBack: () => boolean) {
  const listener = BackHandler.addEventListener('hardwareBackPress', onBack);
  return () => listener.remove();
}
