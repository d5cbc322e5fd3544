export { colors, type Palette } from './colors';
export { makePaletteStyles } from './makePaletteStyles';
export { getTheme, getVariables, setTheme, usePalette } from './themeStore';
export { type TypographyName, typography } from './typography';
export { type Variables, variables } from './variables';
