/** The platform is a plain Node.js program, so its tests run without the app's phone mocks. */
module.exports = {
  displayName: 'local platform',
  testMatch: ['<rootDir>/**/*.test.ts'],
  transform: { '\\.ts$': ['babel-jest', { presets: ['babel-preset-expo'] }] },
};
