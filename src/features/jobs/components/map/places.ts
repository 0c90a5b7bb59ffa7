import type { Point } from 'geojson';
import Supercluster from 'supercluster';
import type { MapPoint, MapRegion } from '#/platform/map';
import { screenWidth } from '#/services/configs';
import type { JobRecord } from '../../model';

/** What one marker stands for: one job, or all jobs that lie too near to each other at this zoom. */
export type Place = MapPoint & { key: string; ids: number[] };

/** Where a job is; 0 counts as unknown. The server may send the numbers as texts, which would end the app on Android's map. */
export function pointOf({ coordinates }: Pick<JobRecord, 'coordinates'>): MapPoint | undefined {
  const [latitude, longitude] = [Number(coordinates?.latitude), Number(coordinates?.longitude)];
  return latitude && longitude ? { latitude, longitude } : undefined;
}

/** Sorts the jobs into groups for every zoom at once, so that moving the map only looks them up. */
export function groupJobs(jobs: JobRecord[]) {
  const groups = new Supercluster<{ id: number }>({ extent: 300, radius: 40, maxZoom: 16 });
  return groups.load(
    jobs.flatMap(job => {
      const point = pointOf(job);
      if (!point) return [];
      return { type: 'Feature', properties: { id: job.id }, geometry: geometryOf(point) };
    }),
  );
}

const geometryOf = ({ latitude, longitude }: MapPoint): Point => ({ type: 'Point', coordinates: [longitude, latitude] });

/** The markers in view and half a screen around it. */
export function placesIn(groups: ReturnType<typeof groupJobs>, { latitude, longitude, latitudeDelta, longitudeDelta }: MapRegion): Place[] {
  const zoom = Math.floor(Math.log2((360 * screenWidth) / (256 * longitudeDelta)));
  const found = groups.getClusters(
    [longitude - longitudeDelta, latitude - latitudeDelta, longitude + longitudeDelta, latitude + latitudeDelta],
    Math.max(0, zoom),
  );
  return found.map(({ geometry, properties }) => {
    const [longitude, latitude] = geometry.coordinates;
    const ids =
      'cluster_id' in properties ? groups.getLeaves(properties.cluster_id, Infinity).map(leaf => leaf.properties.id) : [properties.id];
    return { latitude, longitude, ids, key: ids.join() };
  });
}

/**
 * Those that were on the map before come first, in their old order. iPhones may lose a marker that changes its turn, and Android
 * forgets the one whose turn a new marker takes: it would be gone once the user comes back to the map.
 */
export function inOldOrder(places: Place[], before: string[]) {
  const found = new Map(places.map(place => [place.key, place]));
  return [...new Set([...before, ...found.keys()])].flatMap(key => found.get(key) ?? []);
}
