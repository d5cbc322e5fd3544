import { createContext, type ReactNode, useContext } from 'react';
import { type ImageStyle, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { theme as baseTheme, type Theme, type ThemeColors } from './theme';

type Styles = Record<string, ViewStyle | TextStyle | ImageStyle>;

const StyleThemeContext = createContext<Theme>(baseTheme);

/** Replaces the base theme for all components below. */
export const ThemeProvider = ({ theme = baseTheme, children }: { theme?: Theme; children?: ReactNode }) => (
  <StyleThemeContext value={theme}>{children}</StyleThemeContext>
);

export const useStyleTheme = (): Theme => useContext(StyleThemeContext);

/**
 * Creates the hook that gives a component its styles. They are computed once for each set of colours and shared, so a
 * list of a hundred rows computes them only once.
 */
export function makeStyles<T extends Styles>(table: (colors: ThemeColors) => T & Styles): () => T {
  const cache = new WeakMap<ThemeColors, T>();
  return function useStyles() {
    const { colors } = useContext(StyleThemeContext);
    const cached = cache.get(colors);
    if (cached) return cached;
    const styles = StyleSheet.create(table(colors)) as T;
    cache.set(colors, styles);
    return styles;
  };
}
