jest.mock('@/core/environment', () => ({
  environment: {
    brand: 'velmora',
    linkHosts: ['app.velmora.example'],
    localPlatform: 'http://localhost:4010',
  },
}));

import { isOwnLink } from './isOwnLink';

it.each([
  ['accepts', 'https://app.velmora.example/telemed'],
  ['accepts', 'HTTPS://App.Velmora.example/telemed'],
  ['accepts', 'velmora://app.velmora.example/telemed'],
  ['accepts', 'http://localhost:4010/telemed'],
  ['rejects', 'http://app.velmora.example/telemed'],
  ['rejects', 'http://localhost:40100/telemed'],
  ['rejects', 'sanlo://app.velmora.example/telemed'],
  ['rejects', 'https://app.velmora.example.evil.example/telemed'],
  ['rejects', 'https://app.velmora.example@evil.example/telemed'],
  ['rejects', 'https://evil.example/app.velmora.example/telemed'],
  ['rejects', 'https://evil.example?https://app.velmora.example/telemed'],
  ['rejects', 'telemed'],
])('%s the address %s', (verdict, link) => {
  expect(isOwnLink(link)).toBe(verdict === 'accepts');
});
