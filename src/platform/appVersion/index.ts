import { nativeApplicationVersion } from 'expo-application';
import Constants from 'expo-constants';

/** The version that a patient can tell the support. Browsers only know the version of the build. */
export const appVersion = nativeApplicationVersion ?? Constants.expoConfig?.version ?? '';
