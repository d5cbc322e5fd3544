import { roomAddress } from './roomAddress';

jest.mock('@/core/environment', () => ({
  environment: { localPlatform: 'http://localhost:4010', roomHosts: ['rooms.example.com'] },
}));

const linkTo = (claims: object) =>
  `https://go.example.com/e30.${Buffer.from(JSON.stringify(claims)).toString('base64url')}.x/join`;

it.each([
  ['a known host', 'https://rooms.example.com/7?name=José', true],
  ['the local platform', 'http://localhost:4010/room/7', true],
  ['a known host without encryption', 'http://rooms.example.com/7', false],
  ['a host that only ends like one', 'https://evil-rooms.example.com/7', false],
  ['a name before another host', 'https://rooms.example.com@evil.example/7', false],
  ['a script', 'javascript:alert(1)', false],
])('%s', (_, roomUrl, isTaken) => {
  expect(roomAddress(linkTo({ roomUrl }))).toBe(isTaken ? roomUrl : undefined);
});

it.each([undefined, '', 'https://go.example.com/', 'https://go.example.com/no-token/x', linkTo({})])(
  'there is no room behind %s',
  (link) => {
    expect(roomAddress(link)).toBeUndefined();
  },
);
