jest.mock('@/core/environment', () => ({
  environment: {
    brand: 'velmora',
    linkHosts: ['app.velmora.example'],
    localPlatform: 'http://localhost:4010',
  },
}));

import { isOwnLink } from './isOwnLink';

it.each([
  ['https://app.velmora.example/telemed', true],
  ['HTTPS://App.Velmora.example/telemed', true],
  ['velmora://app.velmora.example/telemed', true],
  ['http://localhost:4010/telemed', true],
  ['http://app.velmora.example/telemed', false],
  ['http://localhost:40100/telemed', false],
  ['sanlo://app.velmora.example/telemed', false],
  ['https://app.velmora.example.evil.example/telemed', false],
  ['https://app.velmora.example@evil.example/telemed', false],
  ['https://evil.example/app.velmora.example/telemed', false],
  ['https://evil.example?https://app.velmora.example/telemed', false],
  ['telemed', false],
])('isOwnLink(%s) is %s', (link, isOwn) => {
  expect(isOwnLink(link)).toBe(isOwn);
});
