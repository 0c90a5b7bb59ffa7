import { getTrackingPermissionsAsync, requestTrackingPermissionsAsync } from 'expo-tracking-transparency';
import { device } from './device';

/** The iOS permission to recognise the user across other companies' apps. */
export const trackingTransparency = {
  getTrackingStatus: async () => device.isAndroid || (await getTrackingPermissionsAsync()).granted,
  requestTrackingPermission: async () => (await requestTrackingPermissionsAsync()).status,
};
