import { nativeApplicationVersion } from 'expo-application';
import Constants from 'expo-constants';

/** The version that the app shows, for questions to the support. In browsers, it is the version of the build. */
export const appVersion = nativeApplicationVersion ?? Constants.expoConfig?.version ?? '';
