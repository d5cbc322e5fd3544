import { capitalizeWords } from './capitalizeWords';
import { cpfValid } from './cpfValid';
import { formatBytes, getFileSize } from './fileSize';
import { formatPrice } from './formatPrice';

it.each([
  ['529.982.247-25', true],
  ['52998224725', true],
  ['529.982.247-26', false],
  ['111.111.111-11', false],
  ['5299822472', false],
  ['529.982.247-25a', false],
  ['000000000000', true],
  ['  ', false],
  [undefined, false],
])('the CPF "%s" is valid: %s', (text, isValid) => {
  expect(cpfValid(text)).toBe(isValid);
});

it.each([
  [10, '10,00'],
  [10.5, '10,50'],
  [10.55, '10,55'],
  [1234.567, '1234,567'],
])('%s is written "%s"', (value, text) => {
  expect(formatPrice(value)).toBe(text);
});

it.each([
  ['MARIA  souza', 'Maria  Souza'],
  ["ANA-MARIA D'ÁVILA", "Ana-Maria D'Ávila"],
])('the name "%s" is written "%s"', (name, written) => {
  expect(capitalizeWords(name)).toBe(written);
});

it.each([
  [0, '0 Bytes'],
  [512, '512 bytes'],
  [1536, '1.5 KB'],
  [1_048_576, '1 MB'],
  [2_000_000, '1.91 MB'],
])('%d bytes are "%s"', (bytes, text) => {
  expect(formatBytes(bytes)).toBe(text);
});

it.each([
  [undefined, ''],
  [340.7, '340 kb'],
  [1023.9, '1023 kb'],
  [1536, '1.5 mb'],
])('%d kilobytes are "%s"', (kilobytes, text) => {
  expect(getFileSize(kilobytes)).toBe(text);
});
