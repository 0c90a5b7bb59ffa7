import { type ComponentProps, lazy, Suspense } from 'react';

export type { MapHandle, MapPoint, MapRegion } from './mapModel';

// Maps are large, and only one screen has one.
const load = () => import('./mapInBrowser');
const Street = lazy(async () => ({ default: (await load()).StreetMap }));
const Marker = lazy(async () => ({ default: (await load()).MapMarker }));

export const StreetMap = (props: ComponentProps<typeof Street>) => (
  <Suspense>
    <Street {...props} />
  </Suspense>
);

export const MapMarker = (props: ComponentProps<typeof Marker>) => (
  <Suspense>
    <Marker {...props} />
  </Suspense>
);
