import { corrected, type Field, formOf, mistakeIn } from './contactForm';

const told = {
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
const form = formOf(told);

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
])('%s "%s": %s', (field, text, mistake) => {
  const key = mistakeIn(field, { ...form, [field]: text });
  expect(key?.split('.').at(-1)).toBe(mistake);
});

it('a new phone leaves the address as it is; a new street leaves nothing of the old one', () => {
  const celular = '(81) 99999-0000';
  expect(corrected(told, { ...form, celular })).toEqual({ ...told, celular });
  expect(corrected(told, { ...form, endereco: 'Rua B' })).toEqual({
    ...told,
    endereco: 'Rua B',
    cidade: '',
    cep: '',
    complemento: '',
  });
});
