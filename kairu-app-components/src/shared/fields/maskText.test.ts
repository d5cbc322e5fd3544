import { fieldMasks, formatCpf, isBecomingCpf, maskText } from './maskText';

const { phone, date, cpf } = fieldMasks;

it.each([
  ['formats a full phone number', '11987654321', phone.mask, '(11) 98765-4321'],
  ['keeps a formatted number', '(11) 98765-4321', phone.mask, '(11) 98765-4321'],
  ['inserts the bracket with the first digit', '1', phone.mask, '(1'],
  ['inserts a literal only with the next character', '11', phone.mask, '(11'],
  ['removes literals at the end after a deletion', '(11) ', phone.mask, '(11'],
  ['formats a date', '24121990', date.mask, '24/12/1990'],
  ['accepts letters in slots', '12a4', cpf.mask, '12a.4'],
  ['keeps characters after the last slot', '12345', '99/99', '12/345'],
  ['changes nothing with an empty mask', '12345', '', '12345'],
  ['keeps an empty text', '', phone.mask, ''],
])('%s', (_, text, mask, masked) => {
  expect(maskText(text, mask)).toBe(masked);
});

it.each([
  ['12345678901', '123.456.789-01'],
  ['123456789', '123.456.789'],
  ['1234', '123.4'],
  ['x12.3', '123'],
])('formats %s as the CPF %s', (text, written) => {
  expect(formatCpf(text)).toBe(written);
});

it.each([
  ['recognises a CPF at its ninth digit', '123456789', '12345678', true],
  ['recognises a CPF by a tenth digit after its marks', '123.456.7890', '123.456.789', true],
  ['recognises no CPF after a deletion', '123.456.78', '123.456.789', false],
  ['recognises no CPF in eight digits', '12345678', '1234567', false],
  ['recognises no CPF in an address that begins with digits', '12345678@mail', '12345678@mai', false],
  ['recognises no CPF in marks without digits', '---------', '--------', false],
])('%s', (_, text, before, expected) => {
  expect(isBecomingCpf(text, before)).toBe(expected);
});
