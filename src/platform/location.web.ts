import type { LocationService, LocationStatus, Position } from './location';
import { LocationError } from './locationError';

export type { LocationService, LocationStatus, Position };
export { LocationError };

const statuses = { granted: 'granted', prompt: 'denied', denied: 'blocked' } as const;
const codes = [2, 1, 2, 3] as const;

export const location: LocationService = {
  async status() {
    if (!('geolocation' in navigator)) return 'unavailable';
    return statuses[(await navigator.permissions.query({ name: 'geolocation' })).state];
  },
  // The browser asks together with the first look-up.
  request: () => location.status(),
  position: timeout =>
    new Promise((resolve, reject) =>
      navigator.geolocation.getCurrentPosition(
        ({ coords }) => resolve({ latitude: coords.latitude, longitude: coords.longitude }),
        error => reject(new LocationError(codes[error.code] ?? 2, error.message)),
        { timeout },
      ),
    ),
};
