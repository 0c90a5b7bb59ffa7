import type { SystemConfigs } from '#/services/systemModel';
import { bodyOf, formOf, isEmpty, summaryOf } from './shareForm';

const configs: SystemConfigs = {
  cities: [
    { id: 1, parent: 0, name: 'Hà Nội', short_name: 'Hà Nội', postal_code: 1 },
    { id: 10, parent: 1, name: 'Quận Ba Đình', short_name: 'Ba Đình', postal_code: 1 },
  ],
  config: { salary: { 5: '15 - 20 triệu' }, welfare: {}, work_culture: {} },
};

test('the summary names what was chosen, line by line', () => {
  const positions = [{ id: 1, name: 'Kế toán' }, { name: 'Thủ quỹ' }];
  expect(summaryOf({ positions, levels: [1] }, configs)).toBe('Vị trí công việc: Kế toán, Thủ quỹ\n\nCấp bậc mong muốn: Nhân viên\n\n');
  const cities = [{ city_id: 1, district_id: 10 }, { city_id: 99 }, { city_id: 1 }];
  expect(summaryOf({ cities, salary: '5', levels: [2, 1], welfare: [] }, configs)).toBe(
    'Địa điểm làm việc: Ba Đình / Hà Nội, Hà Nội\n\nMức lương: 15 - 20 triệu\n\nCấp bậc mong muốn: Trưởng phòng, Nhân viên\n\n',
  );
});

test('only something about the job counts, and an emptied list is told', () => {
  expect(isEmpty({ is_ready_move_new_location: 1, positions: [], levels: [] })).toBe(true);
  expect(isEmpty({ salary: 5 })).toBe(false);
  const form = { ...formOf({ positions: [{ position_id: 3, position_name: 'Kế toán' }], levels: [{ level: 2 }] }), levels: [] };
  expect(JSON.parse(JSON.stringify(bodyOf(form, 5005)))).toEqual({
    employer_id: 5005,
    professional_profile_desired_job: {},
    positions: [{ position_id: 3, position_name: 'Kế toán' }],
    levels: [],
  });
});
