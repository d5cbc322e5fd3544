const video = 'com.opentokreactnative';

module.exports = {
  dependencies: {
    // Only for iOS. On Android the library crashes, and the app shows its own screen for incoming calls.
    'react-native-callkeep': { platforms: { android: null } },
    // The library has three Android packages, but only the first is found automatically. The other two show the
    // videos of a call.
    'opentok-react-native': {
      platforms: {
        android: {
          packageImportPath: `import ${video}.OpentokReactNativePackage;`,
          packageInstance: `new OpentokReactNativePackage(), new ${video}.OTRNPublisherPackage(), new ${video}.OTRNSubscriberPackage()`,
        },
      },
    },
  },
};
