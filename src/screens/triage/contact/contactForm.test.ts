import { type Field, formOf, mergeContact, mistakeIn } from './contactForm';

const stored = {
  celular: '(11) 91234-5678',
  email: 'ana@example.com',
  endereco: 'Rua A',
  numeroLogradouro: '10',
  complemento: 'Apto 2',
  bairro: 'Centro',
  cidade: 'Recife',
  uf: 'PE',
  cep: '50000-000',
};
const form = formOf(stored);

it.each<[Field, string, string | undefined]>([
  ['celular', '', 'phoneRequired'],
  ['celular', '(11) 1234-5678', 'invalidPhone'],
  ['celular', '(11) 91234-5678', undefined],
  ['email', 'ana+x.maria@mail-1.example.com', undefined],
  ['email', 'ana@example.c', 'invalidEmail'],
  ['email', 'ana@my_mail.com', 'invalidEmail'],
  ['numeroLogradouro', '12A', 'invalidNumber'],
  ['numeroLogradouro', '', undefined],
  ['uf', '', 'stateRequired'],
])('the field %s with "%s" has the error %s', (field, text, error) => {
  const key = mistakeIn(field, { ...form, [field]: text });
  expect(key?.split('.').at(-1)).toBe(error);
});

it('a new phone number keeps the address, a new street clears the rest of the old address', () => {
  const celular = '(81) 99999-0000';
  expect(mergeContact(stored, { ...form, celular })).toEqual({ ...stored, celular });
  expect(mergeContact(stored, { ...form, endereco: 'Rua B' })).toEqual({
    ...stored,
    endereco: 'Rua B',
    cidade: '',
    cep: '',
    complemento: '',
  });
});
