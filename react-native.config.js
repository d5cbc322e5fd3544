const video = 'com.opentokreactnative';

module.exports = {
  dependencies: {
    // Only for iOS: on Android it crashes, and the app rings on a screen of its own.
    'react-native-callkeep': { platforms: { android: null } },
    // Of its three packages, only the first is found by itself. The others hold the pictures of a call.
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
