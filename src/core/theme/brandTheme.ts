import { type Theme, theme } from 'kairu-app-components/theme';
import { brandColors, ThemeAssets } from '@/core/brand';

const { primary, secondary } = theme.colors;

const orquiloTheme: Theme = {
  ...theme,
  colors: {
    ...theme.colors,
    primary: { ...primary, ...brandColors.primary },
    secondary: { ...secondary, ...brandColors.secondary },
  },
};

export const brandTheme: Theme = ThemeAssets.appType === 'orquilo' ? orquiloTheme : theme;
