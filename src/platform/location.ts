import * as Location from 'expo-location';
import { LocationError } from './locationError';

export { LocationError };
export type Position = { latitude: number; longitude: number };
/** "denied" may still be asked; "blocked" only the system settings can change. */
export type LocationStatus = 'granted' | 'denied' | 'blocked' | 'unavailable';

export type LocationService = {
  /** Asks nobody. */
  status: () => Promise<LocationStatus>;
  request: () => Promise<LocationStatus>;
  /** Fails with a `LocationError`. */
  position: (timeout: number) => Promise<Position>;
};

const readStatus = ({ granted, canAskAgain }: Location.LocationPermissionResponse): LocationStatus => {
  if (granted) return 'granted';
  return canAskAgain ? 'denied' : 'blocked';
};

export const location: LocationService = {
  status: async () =>
    (await Location.hasServicesEnabledAsync()) ? readStatus(await Location.getForegroundPermissionsAsync()) : 'unavailable',
  request: async () => readStatus(await Location.requestForegroundPermissionsAsync()),
  async position(timeout) {
    if ((await location.request()) !== 'granted') throw new LocationError(1, 'Quyền truy cập vị trí bị từ chối');
    // Google may first ask to improve the accuracy, and the phone's time begins with the answer. Who says no has the satellites left,
    // which are searched for only where the accuracy has to be high.
    const accuracy = await Location.enableNetworkProviderAsync().then(
      () => Location.Accuracy.Balanced,
      () => Location.Accuracy.High,
    );
    let timer: ReturnType<typeof setTimeout> | undefined;
    const late = new Promise<never>((_, reject) => {
      timer = setTimeout(() => reject(new LocationError(3, 'Hết thời gian chờ')), timeout);
    });
    try {
      const { coords } = await Promise.race([Location.getCurrentPositionAsync({ accuracy, mayShowUserSettingsDialog: false }), late]);
      return { latitude: coords.latitude, longitude: coords.longitude };
    } catch (error) {
      throw error instanceof LocationError ? error : new LocationError(2, 'Điện thoại không xác định được vị trí');
    } finally {
      clearTimeout(timer);
    }
  },
};
