import { distanceOfCoords, setDistance } from './distance';

const hanoi = { latitude: 21.0285, longitude: 105.8542 };

test('the distance between two cities, and none without both places', () => {
  expect(Number(distanceOfCoords(hanoi, { latitude: 10.7769, longitude: 106.7009 }))).toBeCloseTo(1144, -1);
  expect(distanceOfCoords(hanoi, { latitude: 0, longitude: 106 })).toBeUndefined();
  expect(distanceOfCoords(hanoi, undefined)).toBeUndefined();
});

test('jobs without a place are skipped, the others get their range', () => {
  const jobs = [
    { coordinates: hanoi },
    { coordinates: { latitude: 0, longitude: 105 } },
    {},
    { coordinates: { latitude: 21.0465, longitude: 105.8542 } },
  ];
  setDistance(hanoi, jobs);
  expect(jobs.map(job => ('distanceRange' in job ? job.distanceRange : undefined))).toEqual([
    '0.0 - 0.0',
    undefined,
    undefined,
    '2.0 - 3.0',
  ]);
});
