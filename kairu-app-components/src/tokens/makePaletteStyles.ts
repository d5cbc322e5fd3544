import { type ImageStyle, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import type { Palette } from './colors';
import { getVariables, usePalette } from './themeStore';
import type { Variables } from './variables';

type Styles = Record<string, ViewStyle | TextStyle | ImageStyle>;

/** `makeStyles` for the package's own components. Styles are computed once for each palette and set of variables. */
export function makePaletteStyles<T extends Styles>(
  table: (colors: Palette, variables: Variables) => T & Styles,
): (variables?: Variables) => T {
  const cache = new WeakMap<Palette, WeakMap<Variables, T>>();
  return (variables = getVariables()) => {
    const colors = usePalette();
    const paletteCache = cache.get(colors) ?? new WeakMap<Variables, T>();
    cache.set(colors, paletteCache);
    const cached = paletteCache.get(variables);
    if (cached) return cached;
    const styles = StyleSheet.create(table(colors, variables)) as T;
    paletteCache.set(variables, styles);
    return styles;
  };
}
