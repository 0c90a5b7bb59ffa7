import type { JobRecord } from '../../model';
import { inOldOrder, pointOf } from './places';

test('markers that stay on the map keep their order, and new ones come after them', () => {
  const places = ['1', '2', '4', '3'].map(key => ({ key, ids: [Number(key)], latitude: 21, longitude: 105 }));
  const orderAfter = (before: string[]) => inOldOrder(places, before).map(({ key }) => key);
  expect(orderAfter([])).toEqual(['1', '2', '4', '3']);
  expect(orderAfter(['4', '9', '2'])).toEqual(['4', '2', '1', '3']);
});

test.each([
  [
    { latitude: '10.77', longitude: '106.7' },
    { latitude: 10.77, longitude: 106.7 },
  ],
  [{ latitude: 0, longitude: 106.7 }, undefined],
  [{ latitude: null }, undefined],
  [null, undefined],
])('a job with the coordinates %j is at %j', (coordinates, point) => {
  expect(pointOf({ coordinates: coordinates as JobRecord['coordinates'] })).toEqual(point);
});
