import { useWindowDimensions } from 'react-native';

/** How much the system enlarges letters. Never below 1: what holds a text keeps its room when they are small. */
export const useFontScale = () => Math.max(1, useWindowDimensions().fontScale);
