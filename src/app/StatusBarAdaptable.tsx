import { StatusBar } from 'expo-status-bar';

/** Dark signs on white. The safe area above each screen is white, too, so iPhones need no bar of their own. */
export const StatusBarAdaptable = () => <StatusBar style="dark" />;
