import { getTrackingPermissionsAsync, requestTrackingPermissionsAsync } from 'expo-tracking-transparency';
import { AppState } from 'react-native';
import { device } from './device';

const comingToFront = () =>
  new Promise<void>(resolve => {
    const watching = AppState.addEventListener('change', next => {
      if (next !== 'active') return;
      watching.remove();
      resolve();
    });
  });

/** The iOS permission to recognise the user across other companies' apps. */
export const trackingTransparency = {
  getTrackingStatus: async () => device.isAndroid || (await getTrackingPermissionsAsync()).granted,
  async requestTrackingPermission(): Promise<string> {
    const { status } = await requestTrackingPermissionsAsync();
    if (status !== 'undetermined') return status;
    // iOS drops its question while another one is open, or while the app is not in front.
    await comingToFront();
    return trackingTransparency.requestTrackingPermission();
  },
};
