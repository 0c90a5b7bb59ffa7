import { isEmail, validateEmail, validatePhone, validatePhoneNumber } from './validation';

test.each([
  // address, general test, strict test
  ['an.nguyen@velka.vn', true, true],
  ['AN.NGUYEN@VELKA.VN', true, true],
  ['ab@velka.vn', true, false],
  ['an+viec@velka.vn', true, false],
  ['an@viec-lam.vn', true, false],
  ['"an nguyen"@velka.vn', true, false],
  ['an@[10.0.0.1]', true, false],
  [`abc@${'a'.repeat(70)}.vn`, true, false],
  ['an..nguyen@velka.vn', false, true],
  ['an@velka', false, false],
  ['an@nguyen@velka.vn', false, false],
  ['an nguyen@velka.vn', false, false],
  ['', false, false],
])('the address %s', (address, general, strict) => {
  expect([validateEmail(address), isEmail(address)]).toEqual([general, strict]);
});

test.each([
  ['0912 345678', true],
  ['+84 912 345 678', true],
  ['012345', false],
  ['91234567812', false],
  ['0912345678x', false],
  ['', false],
])('the phone number %s', (number, valid) => {
  expect(validatePhoneNumber(number)).toBe(valid);
});

test('a phone number may be typed with signs, not with letters', () => {
  expect([validatePhone('(+84) 91-234.567'), validatePhone('09a'), validatePhone('')]).toEqual([true, false, false]);
});
