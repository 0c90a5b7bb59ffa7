import { mapFilters, placeFilters } from './search';

const place = (id: number, parent: number, name: string) => ({ id, parent, name, short_name: name, postal_code: id });
const [hanoi, saigon, district] = [place(1, 0, 'Hà Nội'), place(2, 0, 'Hồ Chí Minh'), place(201, 2, 'Quận 1')];
const cities = [hanoi, saigon, district];

test('a district filters within its province, a province alone', () => {
  expect(placeFilters(201, cities)).toEqual({ city: 2, district: 201 });
  expect(placeFilters('201', cities)).toEqual({ city: 2, district: '201' });
  expect(placeFilters(district, cities)).toEqual({ city: saigon, district });
  for (const other of [hanoi, 1, undefined, { id: undefined, name: 'Tất cả' }])
    expect(placeFilters(other, cities)).toEqual({ city: other });
});

test('the map takes its area from its own form alone', () => {
  expect(mapFilters({ city: 2, district: 201, salary: '3' })).toEqual({ salary: '3' });
  expect(mapFilters({ ...placeFilters(district, cities), exp: 1 })).toEqual({ city_id: 2, district_id: 201, exp: 1 });
});
