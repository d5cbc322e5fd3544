// Only for iOS: on Android it crashes, and the app rings on a screen of its own.
module.exports = { dependencies: { 'react-native-callkeep': { platforms: { android: null } } } };
