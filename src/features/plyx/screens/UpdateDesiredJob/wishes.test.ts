import type { DesiredJobSetting } from '#/features/profile/professionalModel';
import { formOf, noWishes, toggle, wishesOf } from './wishes';

test('a saved setting goes out as it came, and what was never chosen stays out', () => {
  const saved: DesiredJobSetting = {
    is_share_employer: 1,
    salary: 7,
    experience: null,
    positions: [
      { position_id: 12, position_name: 'Kế toán' },
      { position_id: null, position_name: 'Người giữ nhịp' },
    ],
    cities: [
      { city_id: 2, district_id: null },
      { city_id: 1, district_id: 30 },
    ],
    levels: [{ level: 2 }],
    skills: [],
    welfare: null,
  };
  const sent = JSON.parse(JSON.stringify(formOf(wishesOf(saved))));
  expect(sent).toEqual({
    professional_profile_desired_job: {
      is_share_employer: 1,
      is_notification_similar_job: 0,
      is_ready_move_new_location: 0,
      salary: 7,
    },
    positions: [
      { position_name: 'Kế toán', position_id: 12 },
      { position_name: 'Người giữ nhịp', position_id: null },
    ],
    cities: saved.cities,
    levels: [2],
    skills: [],
  });
  // Words that were just typed have no id at all.
  expect(JSON.stringify(formOf({ ...noWishes, positions: [{ name: 'Thợ may' }] }).positions)).toBe('[{"position_name":"Thợ may"}]');
});

test('a chosen code goes to the front, the others keep their order', () => {
  expect(toggle(toggle(undefined, 2), 1)).toEqual([1, 2]);
  expect(toggle([3, 1, 2], 1)).toEqual([3, 2]);
});
