export type Coordinates = { latitude?: number | null; longitude?: number | null };

const earthRadius = 6371;
const radians = (degrees: number) => (degrees * Math.PI) / 180;

/** Kilometres along the earth's surface, with one decimal; nothing when a coordinate is missing or 0. */
export function distanceOfCoords(a?: Coordinates | null, b?: Coordinates | null) {
  if (!a?.latitude || !a.longitude || !b?.latitude || !b.longitude) return undefined;
  const [latitude, longitude] = [radians(b.latitude - a.latitude), radians(b.longitude - a.longitude)];
  const part = Math.sin(latitude / 2) ** 2 + Math.cos(radians(a.latitude)) * Math.cos(radians(b.latitude)) * Math.sin(longitude / 2) ** 2;
  return (2 * earthRadius * Math.atan2(Math.sqrt(part), Math.sqrt(1 - part))).toFixed(1);
}

/** Writes into each job how far the way to it is, between the straight line and half as much again. */
export function setDistance(origin: Coordinates, jobs: { coordinates?: Coordinates | null; distanceRange?: string }[]) {
  for (const job of jobs) {
    const distance = distanceOfCoords(origin, job.coordinates);
    if (distance) job.distanceRange = `${distance} - ${(1.5 * Number(distance)).toFixed(1)}`;
  }
}
