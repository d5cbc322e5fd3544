import { useWindowDimensions } from 'react-native';

/** The font scale of the system. Never below 1, so that elements keep their size when the font is small. */
export const useFontScale = () => Math.max(1, useWindowDimensions().fontScale);
