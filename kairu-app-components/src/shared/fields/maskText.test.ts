import { fieldMasks, formatCpf, isBecomingCpf, maskText } from './maskText';

const { phone, date, cpf } = fieldMasks;

it.each([
  ['a full phone number', '11987654321', phone.mask, '(11) 98765-4321'],
  ['a number that is masked already', '(11) 98765-4321', phone.mask, '(11) 98765-4321'],
  ['the first digit brings the bracket before it', '1', phone.mask, '(1'],
  ['a literal waits for the next character', '11', phone.mask, '(11'],
  ['what a deletion leaves loses its loose ends', '(11) ', phone.mask, '(11'],
  ['a date', '24121990', date.mask, '24/12/1990'],
  ['letters keep their slots', '12a4', cpf.mask, '12a.4'],
  ['characters behind the last slot stay', '12345', '99/99', '12/345'],
  ['a mask without slots left adds nothing', '12345', '', '12345'],
  ['nothing typed', '', phone.mask, ''],
])('%s', (_, text, mask, masked) => {
  expect(maskText(text, mask)).toBe(masked);
});

it.each([
  ['12345678901', '123.456.789-01'],
  ['123456789', '123.456.789'],
  ['1234', '123.4'],
  ['x12.3', '123'],
])('writes %s as the CPF %s', (text, written) => {
  expect(formatCpf(text)).toBe(written);
});

it.each([
  ['the ninth digit', '123456789', '12345678', true],
  ['a tenth digit behind the marks', '123.456.7890', '123.456.789', true],
  ['a deletion', '123.456.78', '123.456.789', false],
  ['eight digits', '12345678', '1234567', false],
  ['an address that begins with digits', '12345678@mail', '12345678@mai', false],
  ['marks alone', '---------', '--------', false],
])('%s: CPF %s after %s is %s', (_, text, before, is) => {
  expect(isBecomingCpf(text, before)).toBe(is);
});
