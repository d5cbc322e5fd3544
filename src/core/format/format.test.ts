import { capitalizeWords } from './capitalizeWords';
import { cnsValid } from './cnsValid';
import { councilOf } from './councilOf';
import { cpfValid } from './cpfValid';
import { formatBytes, getFileSize } from './fileSize';
import { formatPrice } from './formatPrice';
import { isBirthDate } from './isBirthDate';
import { isEmail } from './isEmail';
import { isFullName } from './isFullName';
import { passwordStrength } from './passwordStrength';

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

it.each([
  ['', 0],
  ['abc', 1],
  ['aé1-aé1', 1],
  ['abcdefgh', 1],
  ['abcd1234', 2],
  ['abcdéfgh', 2],
  ['abc-1234', 3],
  ['abcé1234', 3],
])('"%s" has a strength of %d', (password, strength) => {
  expect(passwordStrength(password)).toBe(strength);
});

it.each([
  ['Ana Sá', true],
  ['Duz José', true],
  ['Duz Maria da Silva', true],
  ['Silva, Duz', true],
  [' Duz Lia ', true],
  ["Duz D'Ávila", true],
  ['Maria do Ó Silva', true],
  ['Maria da', false],
  ['MARIA DE ', false],
  ['Duz', false],
  ['D Lia', false],
  ['Duz L', false],
  ['Duz Lia3', false],
])('"%s" is a full name: %s', (text, isWhole) => {
  expect(isFullName(text)).toBe(isWhole);
});

it.each([
  ['Ana.Souza+consultas@example.com', true],
  ["d'avila_@saude.example.com.br", true],
  ['ana@example.c', false],
  ['ana@example', false],
  ['ana..souza@example.com', false],
  ['ana.@example.com', false],
  ['ana souza@example.com', false],
  ['ana@example.com ', false],
  ['', false],
])('"%s" is an e-mail address: %s', (text, isAddress) => {
  expect(isEmail(text)).toBe(isAddress);
});

it.each([
  ['29/02/2024', true, true],
  ['29/02/2023', false, false],
  ['31/04/1990', false, false],
  ['1/4/1990', false, false],
  ['20/05/2026', false, true],
  ['21/05/2026', false, false],
])('%s is a birth date before today: %s, or today: %s', (text, isBefore, isOrToday) => {
  jest.useFakeTimers({ now: new Date(2026, 4, 20, 23, 30) });
  expect([isBirthDate(text), isBirthDate(text, { orToday: true })]).toEqual([isBefore, isOrToday]);
});

it.each([
  ['100000000060018', true],
  ['123456789010000', true],
  ['123456789010006', false],
  ['700000000000005', true],
  ['700000000000006', false],
  ['300000000000000', false],
  ['70000000000000', false],
])('%s is a number of the health card: %s', (text, isValid) => {
  expect(cnsValid(text)).toBe(isValid);
});

it.each([
  [' CRM 104233/SP ', '104233', 'SP'],
  ['CRN 4321', '4321', ''],
  [undefined, '', ''],
])(
  'the registration "%s" has the number "%s" and the state "%s"',
  (registration, numeroConselho, conselhoUf) => {
    expect(councilOf(registration)).toEqual({ numeroConselho, conselhoUf });
  },
);
