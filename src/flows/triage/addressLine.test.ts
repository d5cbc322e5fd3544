import { addressLine } from './addressLine';

const whole = {
  endereco: 'Rua A',
  numeroLogradouro: '10',
  complemento: 'Apto 2',
  bairro: 'Centro',
  cidade: 'Recife',
  uf: 'PE',
};

it.each([
  ['all parts', whole, 'Rua A 10, Apto 2 / Centro - Recife - PE'],
  ['no complement', { ...whole, complemento: '' }, 'Rua A 10 / Centro - Recife - PE'],
  ['no state', { ...whole, complemento: '', uf: undefined }, 'Rua A 10 / Centro - Recife -'],
  ['a neighbourhood and a state', { bairro: 'Centro', uf: 'PE' }, ' Centro - PE'],
  ['a complement and a city', { complemento: 'Apto 2', cidade: 'Recife' }, 'Apto 2 / Recife -'],
  ['a complement alone', { complemento: 'Apto 2' }, undefined],
])('writes an address with %s', (_, address, line) => {
  expect(addressLine(address)).toBe(line);
});
