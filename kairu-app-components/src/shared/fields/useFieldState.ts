import { useState } from 'react';

export type FieldLook = 'disabled' | 'success' | 'invalid' | 'focused' | 'filled' | 'empty';

type Options = {
  /** The text in the field. Only an empty text counts as missing, not an undefined one. */
  text?: string;
  isRequired?: boolean;
  isValid: boolean;
  success: boolean;
  isDisabled: boolean;
  /** Priority of the looks when several apply, highest first. */
  order: readonly Exclude<FieldLook, 'empty'>[];
  onInputFocus?: () => void;
  onInputBlur?: () => void;
};

/** Tracks focus and missing text of a field, and the look that follows from them. */
export function useFieldState({ text, isRequired = false, isValid, success, ...options }: Options) {
  const [isFocused, setIsFocused] = useState(false);
  const [isMissing, setIsMissing] = useState(false);

  const applies = {
    disabled: options.isDisabled,
    success,
    invalid: !isValid || isMissing,
    focused: isFocused,
    filled: Boolean(text),
  };
  const currentLook = () => ({
    isValid,
    isFocused,
    success,
    look: options.order.find((look) => applies[look]) ?? ('empty' as const),
  });
  // Typing does not change the look. Only focus, validity and success do.
  const [decided, setDecided] = useState(currentLook);
  if (decided.isValid !== isValid || decided.isFocused !== isFocused || decided.success !== success) {
    setDecided(currentLook());
  }

  return {
    isMissing,
    look: decided.look,
    onFocus() {
      setIsFocused(true);
      setIsMissing(false);
      options.onInputFocus?.();
    },
    onBlur() {
      setIsFocused(false);
      setIsMissing(isRequired && text === '');
      options.onInputBlur?.();
    },
  };
}
