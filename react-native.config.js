// Android rings through a screen of ours, and this package crashes there.
module.exports = { dependencies: { 'react-native-callkeep': { platforms: { android: null } } } };
