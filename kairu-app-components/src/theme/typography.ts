const headingFonts = 'Lato, Nunito, sans-serif';
const textFonts = 'Nunito, sans-serif';

const style = (
  fontFamily: string,
  fontSize: number,
  fontWeight: number,
  lineHeight: number,
  letterSpacing = 0,
) => ({ fontFamily, fontSize, fontWeight, lineHeight, letterSpacing });

/** The typography of the base theme. The package's own components use `tokens/typography.ts`. */
export const typography = {
  fontFamily: textFonts,
  fontSize: 16,
  fontWeightLight: 300,
  fontWeightRegular: 400,
  fontWeighSemiBold: 600,
  fontWeightBold: 700,
  fontWeightExtraBold: 800,
  fontWeightBlack: 900,
  h0: style(headingFonts, 48, 900, 64),
  h1: style(headingFonts, 32, 800, 48),
  h2: style(headingFonts, 24, 700, 40),
  h3: style(textFonts, 20, 700, 28),
  h4: style(textFonts, 18, 600, 26),
  h5: style(textFonts, 16, 600, 24),
  body1: style(textFonts, 16, 400, 24),
  body2: style(textFonts, 14, 400, 22),
  button1: style(textFonts, 14, 700, 24, 1.6),
  button2: style(textFonts, 16, 700, 24, 0.16),
  button3: style(textFonts, 14, 700, 24, 0.16),
  link: style(textFonts, 14, 600, 24, 0.16),
  label: style(textFonts, 14, 400, 22),
  microCopy: style(textFonts, 12, 400, 20),
} as const;
