import { reviewAddress } from './reviewAddress';

const whole = {
  endereco: 'Rua das Flores',
  numeroLogradouro: '12',
  complemento: 'ap 3',
  cidade: 'Recife',
  bairro: 'Boa Vista',
  uf: 'PE',
};

it.each([
  ['all parts', whole, 'Rua das Flores 12, ap 3 / Recife - Boa Vista - PE'],
  ['no complement', { ...whole, complemento: '' }, 'Rua das Flores 12 / Recife - Boa Vista - PE'],
  ['a street and a state', { endereco: 'Rua das Flores', uf: 'PE' }, 'Rua das Flores  / PE'],
  ['a state', { uf: 'PE' }, ' PE'],
  ['only a complement as nothing', { complemento: 'ap 3' }, undefined],
])('shows an address with %s', (_, address, line) => {
  expect(reviewAddress(address)).toBe(line);
});
