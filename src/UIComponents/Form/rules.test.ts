import { isPhone, messageOf } from './rules';

const name = ['required', 'min_max_length:2:50'];
const password = ['required', 'min_max_length:6:25'];

test.each([
  ['email', ['required'], '', 'Cho chúng tôi biết email của bạn'],
  ['email', ['required'], undefined, 'Cho chúng tôi biết email của bạn'],
  ['fullname', name, '   ', 'Cho chúng tôi biết họ và tên của bạn'],
  ['fullname', name, 'A', 'Họ và tên hợp lệ từ 2 - 50 ký tự'],
  ['fullname', name, 'A'.repeat(50), ''],
  ['fullname', name, 'A'.repeat(51), 'Họ và tên hợp lệ từ 2 - 50 ký tự'],
  ['password', password, '', 'Mật khẩu không được trống.'],
  ['confirm_password', ['required'], '', 'Mật khẩu không được trống.'],
  ['password', password, '12345', 'Mật khẩu hợp lệ từ 6 - 25 ký tự'],
  ['password', password, '123456', ''],
  // Only these test an empty text as well.
  ['x', ['min_max_length:2:5', 'max_length:3', 'email', 'phone', 'date_format:0'], '', ''],
  ['x', ['min_length:3'], '', 'x phải có độ dài từ 3 ký tự'],
  ['x', ['regex:^\\d+$'], '', 'wrong_format'],
  ['x', ['max_length:3'], 'abcd', 'x phải có độ dài đến 3 ký tự'],
  ['email', ['required', 'email'], ' ungvien@velka.vn', 'Định dạng email không hợp lệ'],
  ['phone', ['phone'], '12345', 'Định dạng số điện thoại không hợp lệ'],
  ['year', ['date_format:1'], 'năm 2020', 'date_wrong_format'],
  ['year', ['date_format:1'], '2020', ''],
  ['x', ['date', 'not_a_rule', 'toString'], 'a', ''],
])('%s %j with %j says "%s"', (field, rules, value, message) => {
  expect(messageOf(value, field, rules)).toBe(message);
});

test('phone numbers', () => {
  const good = ['0123456', '+1234567', '0.12-34.5', '0912345678'];
  const bad = ['012345', '+123456', '1234567', '0912 345 678', '(091)2345678', '0912345a', '0123456\n', ''];
  expect([...good, ...bad].filter(isPhone)).toEqual(good);
});
