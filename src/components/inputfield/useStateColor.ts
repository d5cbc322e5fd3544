import { useState } from 'react';
import type { ThemeColors } from '@/core/theme';

type Look = 'disabled' | 'success' | 'invalid' | 'focused' | 'filled' | 'empty';

type State = {
  isValid: boolean;
  isFocused: boolean;
  success: boolean;
  isMissing: boolean;
  isDisabled: boolean;
  isFilled: boolean;
};

const colorOf: Record<Look, (colors: ThemeColors) => string> = {
  disabled: (colors) => colors.neutral[200],
  success: (colors) => colors.success[300],
  invalid: (colors) => colors.danger[300],
  focused: (colors) => colors.primary[300],
  filled: (colors) => colors.neutral[400],
  empty: (colors) => colors.neutral[300],
};

function lookOf({ isDisabled, success, isValid, isMissing, isFocused, isFilled }: State): Look {
  if (isDisabled) return 'disabled';
  if (success) return 'success';
  if (!isValid || isMissing) return 'invalid';
  if (isFocused) return 'focused';
  return isFilled ? 'filled' : 'empty';
}

/** The colour of label and border. Typing leaves it alone: only focus, validity and success decide it anew. */
export function useStateColor(state: State) {
  const { isValid, isFocused, success } = state;
  const [decided, setDecided] = useState(() => ({ isValid, isFocused, success, look: lookOf(state) }));
  if (decided.isValid !== isValid || decided.isFocused !== isFocused || decided.success !== success) {
    setDecided({ isValid, isFocused, success, look: lookOf(state) });
  }
  return colorOf[decided.look];
}
