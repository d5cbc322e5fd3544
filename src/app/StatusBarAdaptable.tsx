import { StatusBar } from 'expo-status-bar';

/** Dark icons on white. The safe area above each screen is white too, so iPhones need no status bar of their own. */
export const StatusBarAdaptable = () => <StatusBar style="dark" />;
