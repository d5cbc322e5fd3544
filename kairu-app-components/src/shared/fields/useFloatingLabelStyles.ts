import { useFontScale } from '../useFontScale';

/**
 * Styles for a label on the upper border of its field (`halfLine` is half its line height). With large system fonts,
 * the label would otherwise cover the text below it and the content above.
 */
export function useFloatingLabelStyles(halfLine: number) {
  const scale = useFontScale();
  return { scale, box: { marginTop: 2 * halfLine * (scale - 1) }, label: { top: -halfLine * scale } };
}
