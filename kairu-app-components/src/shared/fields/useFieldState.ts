import { useState } from 'react';

export type FieldLook = 'disabled' | 'success' | 'invalid' | 'focused' | 'filled' | 'empty';

type Options = {
  /** What the field shows. One that was never given a text is not missing it. */
  text?: string;
  isRequired?: boolean;
  isValid: boolean;
  success: boolean;
  isDisabled: boolean;
  /** Which look wins where several hold. */
  order: readonly Exclude<FieldLook, 'empty'>[];
  onInputFocus?: () => void;
  onInputBlur?: () => void;
};

/** Whether a field is being typed in, whether its text is missing, and the look that follows from it. */
export function useFieldState({ text, isRequired = false, isValid, success, ...options }: Options) {
  const [isFocused, setIsFocused] = useState(false);
  const [isMissing, setIsMissing] = useState(false);

  const holds = {
    disabled: options.isDisabled,
    success,
    invalid: !isValid || isMissing,
    focused: isFocused,
    filled: Boolean(text),
  };
  const decide = () => ({
    isValid,
    isFocused,
    success,
    look: options.order.find((look) => holds[look]) ?? ('empty' as const),
  });
  // Typing leaves the look alone: only focus, validity and success decide it anew.
  const [decided, setDecided] = useState(decide);
  if (decided.isValid !== isValid || decided.isFocused !== isFocused || decided.success !== success) {
    setDecided(decide());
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
