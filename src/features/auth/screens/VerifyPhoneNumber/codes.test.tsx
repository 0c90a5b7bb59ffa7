import { fireEvent, render, screen } from '@testing-library/react-native';
import { OtpCodeInput } from './OtpCodeInput';
import { displayed, masked, problemOf } from './phoneNumber';

it.each([
  ['0912345678', true],
  ['84912345678', true],
  ['+84912345678', true],
  ['0912 345678', false],
  ['091234567', false],
  ['85912345678', false],
])('judges the number %s', (phone, isRight) => {
  expect(problemOf(phone)).toBe(isRight ? undefined : 'Định dạng số điện thoại không hợp lệ');
  if (isRight) expect(displayed(phone)).toBe('0912 34 5678');
});

it.each([
  ['lananh@velka.com.vn', 'la****@v****.***.**'],
  ['la@v.vn', 'la@v.**'],
  ['l@velka.vn', undefined],
  ['lananh@velka..vn', undefined],
  ['lananh', undefined],
  [undefined, undefined],
])('hides the most of %s', (email, shown) => expect(masked(email)).toBe(shown));

it('takes a code by key, by paste and back', () => {
  const codes: string[] = [];
  const tell = (code: string) => codes.push(code);
  const { rerender } = render(<OtpCodeInput length={6} onChangeCode={tell} />);
  const box = (place: number) => screen.getByLabelText(`Chữ số ${place} của mã OTP`);
  const shown = () => [1, 2, 3, 4, 5, 6].map(place => box(place).props.value || '-').join('');

  fireEvent.changeText(box(1), '123456');
  expect([codes, shown()]).toEqual([['123456'], '123456']);
  fireEvent.changeText(box(6), '');
  fireEvent(box(6), 'keyPress', { nativeEvent: { key: 'Backspace' } });
  expect([codes.at(-1), shown()]).toEqual(['1234', '1234--']);
  fireEvent.changeText(box(4), '7890');
  expect([codes.at(-1), shown()]).toEqual(['123789', '123789']);
  // A key in a full box goes on into the next one.
  fireEvent.changeText(box(2), '25');
  expect(shown()).toBe('125789');

  rerender(<OtpCodeInput length={6} onChangeCode={tell} error="Mã xác thực không chính xác" />);
  fireEvent(box(4), 'focus');
  expect([codes.at(-1), shown()]).toEqual(['', '------']);
});
