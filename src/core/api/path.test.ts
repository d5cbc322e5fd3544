import { path } from './path';

it.each([
  ['a/../b?c=d#e', '/x/a%2F..%2Fb%3Fc%3Dd%23e/y'],
  ['..', '/x/%252E%252E/y'],
  ['ç\uD83D', '/x/%C3%A7%EF%BF%BD/y'],
  [42, '/x/42/y'],
])('%s stays a single segment of the address', (value, address) => {
  expect(path`/x/${value}/y`).toBe(address);
});
