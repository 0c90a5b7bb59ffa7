import { inOldOrder } from './places';

test('markers that stay on the map keep their order, and new ones come after them', () => {
  const places = ['1', '2', '4', '3'].map(key => ({ key, ids: [Number(key)], latitude: 21, longitude: 105 }));
  const orderAfter = (before: string[]) => inOldOrder(places, before).map(({ key }) => key);
  expect(orderAfter([])).toEqual(['1', '2', '4', '3']);
  expect(orderAfter(['4', '9', '2'])).toEqual(['4', '2', '1', '3']);
});
