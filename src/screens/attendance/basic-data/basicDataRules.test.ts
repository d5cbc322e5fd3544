import { basicDataOf, editableFields, mistakesIn } from './basicDataRules';

const complete = {
  email: 'ana@example.com',
  dataNascimento: '14/03/1988',
  telefoneCelular: '(11) 98888-7777',
  sexo: 'F',
};

const namesOf = (fields: object) =>
  Object.entries(fields).flatMap(([name, isMeant]) => (isMeant ? [name] : []));

beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 4, 20, 23, 30) }));

it.each([
  ['nothing while all is on file', {}, []],
  ['a phone without the ninth digit', { telefoneCelular: '(11) 8888-7777' }, ['phone']],
  ['a sex that tells a doctor nothing', { sexo: 'OUTRO' }, ['sex']],
  ['an address that could not be sent', { email: 'ana@example' }, ['email']],
  [
    'all that is missing',
    { email: '', dataNascimento: '', telefoneCelular: undefined, sexo: undefined },
    ['birthDate', 'email', 'phone', 'sex'],
  ],
])('the patient can fill in %s', (_, change, fields) => {
  expect(namesOf(editableFields({ ...complete, ...change })).sort()).toEqual(fields);
});

it.each([
  ["an address with + and '", { email: "o'hara+saude@mail.example.com" }, []],
  ['an address without a domain', { email: 'ana@example' }, ['email']],
  ['yesterday', { dataNascimento: '19/05/2026' }, []],
  ['today', { dataNascimento: '20/05/2026' }, ['birthDate']],
  ['a day that no year has', { dataNascimento: '29/02/2023' }, ['birthDate']],
  ['half a date', { dataNascimento: '1/3/1988' }, ['birthDate']],
  ['a short phone number', { telefoneCelular: '(11) 8888-7777' }, ['phone']],
  ['no sex', { sexo: 'NAO_INFORMADO' }, ['sex']],
  ['another sex', { sexo: 'OUTRO' }, []],
])('%s', (_, change, mistakes) => {
  const everything = { email: true, birthDate: true, phone: true, sex: true };
  expect(namesOf(mistakesIn({ ...complete, ...change }, everything))).toEqual(mistakes);
});

it('what is on file and cannot be changed here keeps nobody from going on', () => {
  const details = { ...complete, dataNascimento: '1988-03-14' };
  expect(namesOf(mistakesIn(basicDataOf(details), editableFields(details)))).toEqual([]);
});
