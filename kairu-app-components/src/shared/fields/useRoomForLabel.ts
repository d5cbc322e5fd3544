import { useFontScale } from '../useFontScale';

/**
 * For a label that stands on the upper border of its field, half a line above it. With the system's letters enlarged
 * it would cover what is typed below it and what stands above.
 */
export function useRoomForLabel(halfLine: number) {
  const scale = useFontScale();
  return { scale, box: { marginTop: 2 * halfLine * (scale - 1) }, label: { top: -halfLine * scale } };
}
