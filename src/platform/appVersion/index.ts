import { nativeApplicationVersion } from 'expo-application';
import Constants from 'expo-constants';

/** The version that a patient can name to the support. A browser knows only the one that was built. */
export const appVersion = nativeApplicationVersion ?? Constants.expoConfig?.version ?? '';
