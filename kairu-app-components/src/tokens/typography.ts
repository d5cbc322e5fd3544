import { StyleSheet, type TextStyle } from 'react-native';
import { colors } from './colors';
import { variables } from './variables';

const { primary, neutral } = colors;
const { nexaRegular, nexaBold, nexaExtraBold, nexaHeavy } = variables;

const style = (color: string, fontFamily: string, fontSize: number, lineHeight: number): TextStyle => ({
  color,
  fontFamily,
  fontSize,
  lineHeight,
});

/** Each weight is a font of its own. Don't add `fontWeight`: browsers would make the letters even bolder. */
export const typography = StyleSheet.create({
  headingDisplay: style(primary[500], nexaHeavy, 48, 64),
  headingXLarge: style(primary[500], nexaExtraBold, 32, 48),
  headingLarge: style(primary[500], nexaBold, 24, 32),
  headingMedium: style(primary[500], nexaBold, 20, 32),
  headingSmall: style(primary[500], nexaBold, 18, 24),
  subHeading: style(neutral[300], nexaBold, 16, 24),
  paragraphLarge: style(neutral[400], nexaRegular, 16, 24),
  paragraphSmall: style(neutral[400], nexaRegular, 14, 24),
  button: style(neutral[400], nexaBold, 16, 24),
  label: style(neutral[400], nexaRegular, 14, 24),
  link: style(primary[300], nexaBold, 16, 24),
  linkUnderline: { ...style(primary[300], nexaBold, 14, 24), textDecorationLine: 'underline' },
  microCopy: style(neutral[400], nexaRegular, 12, 16),
});

export type TypographyName = keyof typeof typography;
