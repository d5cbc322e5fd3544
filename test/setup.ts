import '@/core/i18n';

jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);
jest.mock('@react-native-community/netinfo', () =>
  require('@react-native-community/netinfo/jest/netinfo-mock.js'),
);
jest.mock('expo-localization', () => ({ getLocales: () => [{ languageTag: 'pt-BR' }] }));

// Keeps the storage of the phone in memory, separately for each test file.
jest.mock('@/platform/secureStore', () => require('./secureStore'));
jest.mock('@/platform/keyValue', () => require('./keyValue'));
