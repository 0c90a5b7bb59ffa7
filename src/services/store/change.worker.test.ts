import { utilities } from '#/services/utilities';
import { sayWhy } from './change';

test('a refusal is told once: not where the app acts on the status itself', () => {
  const told: unknown[] = [];
  utilities.setToast({ show: text => told.push(text) });
  for (const status of [401, 403, 495, 496]) sayWhy({ ok: false, status, message: 'Điều khoản mới' }, 'Chưa lưu được');
  expect(told).toEqual([]);
  for (const status of [0, 200, 500]) sayWhy({ ok: false, status }, 'Chưa lưu được');
  sayWhy({ ok: false, status: 200, message: 'Hết hạn' }, 'Chưa lưu được');
  expect(told).toEqual(['Chưa lưu được', 'Chưa lưu được', 'Chưa lưu được', 'Hết hạn']);
});
