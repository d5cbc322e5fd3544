import { createContext, type ReactNode, useContext } from 'react';
import { type ImageStyle, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { theme as baseTheme, type Theme, type ThemeColors } from './theme';

type Styles = Record<string, ViewStyle | TextStyle | ImageStyle>;

const StyleThemeContext = createContext<Theme>(baseTheme);

/** Gives the style tables below it another theme than the base theme. */
export const ThemeProvider = ({ theme = baseTheme, children }: { theme?: Theme; children?: ReactNode }) => (
  <StyleThemeContext value={theme}>{children}</StyleThemeContext>
);

export const useStyleTheme = (): Theme => useContext(StyleThemeContext);

/**
 * Makes the hook that gives a component its styles. A table is computed once for each set of colours
 * and shared by all its components, so that a list of a hundred rows pays for one.
 */
export function makeStyles<T extends Styles>(table: (colors: ThemeColors) => T & Styles): () => T {
  const made = new WeakMap<ThemeColors, T>();
  return function useStyles() {
    const { colors } = useContext(StyleThemeContext);
    const kept = made.get(colors);
    if (kept) return kept;
    const styles = StyleSheet.create(table(colors)) as T;
    made.set(colors, styles);
    return styles;
  };
}
