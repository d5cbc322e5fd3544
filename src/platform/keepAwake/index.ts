import { useKeepAwake } from 'expo-keep-awake';

/** Keeps the screen from going dark for as long as the caller is drawn. */
export const useAwakeScreen = () => useKeepAwake(undefined, { suppressDeactivateWarnings: true });
