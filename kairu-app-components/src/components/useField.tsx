import { useId } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { describedBy, useFieldState } from '../shared';
import { texts } from '../texts';
import { type Palette, usePalette } from '../tokens';
import { Text } from './Text';

/** Properties that all text fields of the package share. */
export type FieldProps = {
  /** Shows an error if the patient leaves the field empty. */
  required?: boolean;
  isValid?: boolean;
  errorMessage?: string;
  success?: boolean;
  disabled?: boolean;
  onInputFocus?: () => void;
  onInputBlur?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
};

type Options = Omit<FieldProps, 'containerStyle'> & {
  text?: string;
  /** Set to false if something else is shown instead of the message. */
  hasMessage?: boolean;
};

/** The colours and the error message of a text field. */
export function useField({
  text,
  hasMessage = true,
  required = false,
  isValid = true,
  errorMessage,
  success = false,
  disabled = false,
  onInputFocus,
  onInputBlur,
}: Options) {
  const palette = usePalette();
  const errorId = useId();
  const { isMissing, look, onFocus, onBlur } = useFieldState({
    text,
    isRequired: required,
    isValid,
    success,
    isDisabled: disabled,
    order: ['success', 'invalid', 'focused', 'disabled', 'filled'],
    onInputFocus,
    onInputBlur,
  });
  const message = isMissing ? texts.required : errorMessage;
  const hasError = hasMessage && (!isValid || isMissing);

  return {
    inputProps: {
      editable: !disabled,
      onFocus,
      onBlur,
      colors: colorsOf(look, palette),
      ...(hasError && { 'aria-invalid': true, ...describedBy(errorId, message) }),
    },
    error: hasError && (
      <Text
        id={errorId}
        aria-live="polite"
        typography="microCopy"
        color={palette.danger[300]}
        textStyles={{ marginTop: 4 }}
        label={message}
      />
    ),
  };
}

type Look = ReturnType<typeof useFieldState>['look'];

/** Without a text colour, the field keeps the colour of its typography. */
function colorsOf(look: Look, colors: Palette): { border: string; text?: string } {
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
