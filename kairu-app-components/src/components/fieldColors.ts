import type { useFieldState } from '../shared';
import type { Palette } from '../tokens';

type Look = ReturnType<typeof useFieldState>['look'];

/** Which look of a text field wins where several hold. */
export const lookOrder = ['success', 'invalid', 'focused', 'disabled', 'filled'] as const;

/** Without a text colour, that of the type scale holds. */
export function fieldColors(look: Look, colors: Palette): { border: string; text?: string } {
  const { success, danger, primary, neutral, backgroundDisabled, fontDisabled } = colors;
  switch (look) {
    case 'success':
      return { border: success[300] };
    case 'invalid':
      return { border: danger[300], text: danger[300] };
    case 'focused':
      return { border: primary[300] };
    case 'disabled':
      return { border: backgroundDisabled, text: fontDisabled };
    case 'filled':
      return { border: neutral[300] };
    case 'empty':
      return { border: fontDisabled };
  }
}
