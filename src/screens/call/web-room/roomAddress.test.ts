import { roomAddress } from './roomAddress';

jest.mock('@/core/environment', () => ({
  environment: { localPlatform: 'http://localhost:4010', roomHosts: ['rooms.example.com'] },
}));

const linkTo = (claims: object) =>
  `https://go.example.com/e30.${Buffer.from(JSON.stringify(claims)).toString('base64url')}.x/join`;

it.each([
  ['accepts a known host', 'https://rooms.example.com/7?name=José', true],
  ['accepts the local platform', 'http://localhost:4010/room/7', true],
  ['refuses a known host without HTTPS', 'http://rooms.example.com/7', false],
  ['refuses a host that only ends like a known one', 'https://evil-rooms.example.com/7', false],
  [
    'refuses a known host that is only the user name of another one',
    'https://rooms.example.com@evil.example/7',
    false,
  ],
  ['refuses a script', 'javascript:alert(1)', false],
])('%s', (_, roomUrl, isAccepted) => {
  expect(roomAddress(linkTo({ roomUrl }))).toBe(isAccepted ? roomUrl : undefined);
});

it.each([undefined, '', 'https://go.example.com/', 'https://go.example.com/no-token/x', linkTo({})])(
  'finds no address in the link "%s"',
  (link) => {
    expect(roomAddress(link)).toBeUndefined();
  },
);
