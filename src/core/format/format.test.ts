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
  ['529.982.247-25', 'valid'],
  ['52998224725', 'valid'],
  ['529.982.247-26', 'invalid'],
  ['111.111.111-11', 'invalid'],
  ['5299822472', 'invalid'],
  ['529.982.247-25a', 'invalid'],
  ['000000000000', 'valid'],
  ['  ', 'invalid'],
  [undefined, 'invalid'],
])('the CPF "%s" is %s', (text, verdict) => {
  expect(cpfValid(text)).toBe(verdict === 'valid');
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
  ['Ana Sá', 'a full name'],
  ['Duz José', 'a full name'],
  ['Duz Maria da Silva', 'a full name'],
  ['Silva, Duz', 'a full name'],
  [' Duz Lia ', 'a full name'],
  ["Duz D'Ávila", 'a full name'],
  ['Maria do Ó Silva', 'a full name'],
  ['Maria da', 'no full name'],
  ['MARIA DE ', 'no full name'],
  ['Duz', 'no full name'],
  ['D Lia', 'no full name'],
  ['Duz L', 'no full name'],
  ['Duz Lia3', 'no full name'],
])('"%s" is %s', (text, verdict) => {
  expect(isFullName(text)).toBe(verdict === 'a full name');
});

it.each([
  ['Ana.Souza+consultas@example.com', 'an e-mail address'],
  ["d'avila_@saude.example.com.br", 'an e-mail address'],
  ['ana@example.c', 'no e-mail address'],
  ['ana@example', 'no e-mail address'],
  ['ana..souza@example.com', 'no e-mail address'],
  ['ana.@example.com', 'no e-mail address'],
  ['ana souza@example.com', 'no e-mail address'],
  ['ana@example.com ', 'no e-mail address'],
  ['', 'no e-mail address'],
])('"%s" is %s', (text, verdict) => {
  expect(isEmail(text)).toBe(verdict === 'an e-mail address');
});

it.each([
  ['29/02/2024', 'a birth date', [true, true]],
  ['29/02/2023', 'no birth date', [false, false]],
  ['31/04/1990', 'no birth date', [false, false]],
  ['1/4/1990', 'no birth date', [false, false]],
  ['20/05/2026', 'a birth date only if newborns are accepted', [false, true]],
  ['21/05/2026', 'no birth date', [false, false]],
])('on 20/05/2026, "%s" is %s', (text, _, verdicts) => {
  jest.useFakeTimers({ now: new Date(2026, 4, 20, 23, 30) });
  expect([isBirthDate(text), isBirthDate(text, { orToday: true })]).toEqual(verdicts);
});

it.each([
  ['100000000060018', 'valid'],
  ['123456789010000', 'valid'],
  ['123456789010006', 'invalid'],
  ['700000000000005', 'valid'],
  ['700000000000006', 'invalid'],
  ['300000000000000', 'invalid'],
  ['70000000000000', 'invalid'],
])('the number %s of a national health card is %s', (text, verdict) => {
  expect(cnsValid(text)).toBe(verdict === 'valid');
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
