import type { EventParams } from './analytics';
import { logCall } from './standIn.web';

export type { EventParams };

export function logEvent(name: string, params?: EventParams) {
  logCall('analytics.logEvent', { name, params });
}
