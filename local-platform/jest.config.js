/** The platform is a program of Node's own: its tests run there, without the app's stand-ins for a phone. */
module.exports = {
  displayName: 'local platform',
  testMatch: ['<rootDir>/**/*.test.ts'],
  transform: { '\\.ts$': ['babel-jest', { presets: ['babel-preset-expo'] }] },
};
