import { type Field, formOf } from './recordForm';
import { mistakeIn } from './recordRules';

jest.useFakeTimers({ now: new Date(2026, 4, 20, 12) });

const onFile = formOf({ nomeMae: 'M. Lima', telefoneCelular: '11980003008', cep: '01310100', sexo: 'F' });

const errorOf = (field: Field, text: string, rest = {}) =>
  mistakeIn(field, { ...onFile, ...rest, [field]: text }, onFile)
    ?.split('.')
    .at(-1);

it.each<[string, Field, string]>([
  ['no social name', 'nomeSocial', ''],
  ['a social name with every accent', 'nomeSocial', 'ÂNGELA da Conceição'],
  ['a mother with a short surname', 'nomeMae', 'Helena Sá'],
  ['a birth today', 'dataNascimento', '20/05/2026'],
  ['a day that its month lacks', 'dataNascimento', '31/02/2000'],
  ['an identity card without its date', 'dataEmissaoRG', ''],
  ['a phone number with ten digits', 'celular', '(11) 98765-432'],
])('accepts %s (%s: "%s")', (_, field, text) => {
  expect(errorOf(field, text)).toBeUndefined();
});

it.each<[string, Field, string, string]>([
  ['a social name with a digit', 'nomeSocial', 'Ana 2', 'invalidName'],
  ['no mother', 'nomeMae', '', 'motherNameEmpty'],
  ['a mother with a first name only', 'nomeMae', 'Maria', 'typeMotherName'],
  ['no sex', 'sexo', '', 'gender'],
  ['no birth date', 'dataNascimento', '', 'birthDateEmpty'],
  ['a birth tomorrow', 'dataNascimento', '21/05/2026', 'invalidDate'],
  ['a birth in another century', 'dataNascimento', '01/01/1899', 'invalidDate'],
  ['an identity card of tomorrow', 'dataEmissaoRG', '21/05/2026', 'invalidDate'],
  ['a phone number with nine digits', 'celular', '(11) 98765-43', 'phoneInvalid'],
  ['no phone', 'celular', '', 'phoneEmpty'],
  ['a wrong number of the health card', 'cns', '700000000000006', 'cnsInvalid'],
  ['half a postal code', 'cep', '01310-1', 'zipCodeInvalid'],
  ['no street', 'endereco', '', 'addressEmpty'],
  ['no state', 'uf', '', 'stateError'],
])('rejects %s (%s: "%s") with the error %s', (_, field, text, mistake) => {
  expect(errorOf(field, text)).toBe(mistake);
});

it('accepts values on file in any format, and checks them once they are changed', () => {
  for (const field of ['celular', 'cep', 'nomeMae'] as const) {
    expect(mistakeIn(field, onFile, onFile)).toBeUndefined();
  }
  expect(errorOf('cep', '01310101')).toBe('zipCodeInvalid');
});

it('checks the passport of foreigners only, and accepts a future expiry date', () => {
  const foreign = { idNacionalidade: '2' };
  expect(errorOf('dataEmissaoPassaporte', '99/99/9999')).toBeUndefined();
  expect(errorOf('dataEmissaoPassaporte', '99/99/9999', foreign)).toBe('invalidDate');
  expect(errorOf('dataVencimentoPassaporte', '01/01/2035', foreign)).toBeUndefined();
  expect(errorOf('idNacionalidade', '3')).toBeDefined();
});
