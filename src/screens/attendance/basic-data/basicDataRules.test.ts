import type { BasicData } from '@/core/api/patient';
import { basicDataOf, editableFields, mistakeIn } from './basicDataRules';

const complete = {
  email: 'ana@example.com',
  dataNascimento: '14/03/1988',
  telefoneCelular: '(11) 98888-7777',
  sexo: 'F',
};

const fields = ['email', 'dataNascimento', 'telefoneCelular', 'sexo'] as const;
const everything = { email: true, dataNascimento: true, telefoneCelular: true, sexo: true };
const mistakesIn = (data: BasicData, editable = everything) =>
  fields.filter((field) => mistakeIn(field, data, editable));

beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 4, 20, 23, 30) }));

it.each([
  ['nothing while all is on file', {}, []],
  ['a phone without the ninth digit', { telefoneCelular: '(11) 8888-7777' }, ['telefoneCelular']],
  ['a sex that tells a doctor nothing', { sexo: 'OUTRO' }, ['sexo']],
  ['an address that could not be sent', { email: 'ana@example' }, ['email']],
  [
    'all that is missing',
    { email: '', dataNascimento: '', telefoneCelular: undefined, sexo: undefined },
    ['email', 'dataNascimento', 'telefoneCelular', 'sexo'],
  ],
])('the patient can fill in %s', (_, change, meant) => {
  const editable = editableFields({ ...complete, ...change });
  expect(fields.filter((field) => editable[field])).toEqual(meant);
});

it.each([
  ["an address with + and '", { email: "o'hara+saude@mail.example.com" }, []],
  ['an address without a domain', { email: 'ana@example' }, ['email']],
  ['yesterday', { dataNascimento: '19/05/2026' }, []],
  ['today', { dataNascimento: '20/05/2026' }, ['dataNascimento']],
  ['a day that no year has', { dataNascimento: '29/02/2023' }, ['dataNascimento']],
  ['half a date', { dataNascimento: '1/3/1988' }, ['dataNascimento']],
  ['a short phone number', { telefoneCelular: '(11) 8888-7777' }, ['telefoneCelular']],
  ['no sex', { sexo: 'NAO_INFORMADO' }, ['sexo']],
  ['another sex', { sexo: 'OUTRO' }, []],
])('%s', (_, change, mistakes) => {
  expect(mistakesIn({ ...complete, ...change })).toEqual(mistakes);
});

it('what is on file and cannot be changed here keeps nobody from going on', () => {
  const details = { ...complete, dataNascimento: '1988-03-14' };
  expect(mistakesIn(basicDataOf(details), editableFields(details))).toEqual([]);
});
