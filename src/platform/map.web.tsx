import { lazyPart } from './lazyPart';

export type { MapHandle, MapPoint, MapRegion } from './mapModel';

// Maps are large, and only one screen has one.
const load = () => import('./mapInBrowser');
export const StreetMap = lazyPart(async () => (await load()).StreetMap);
export const MapMarker = lazyPart(async () => (await load()).MapMarker);
