import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import type { TextInput, TextInputChangeEvent, TextInputProps } from 'react-native';
import { counted } from '../taps';
import { caretInMask } from './caretInMask';

/** Lets a form move the focus from one field to the next. */
export type InputHandle = { focus: () => void; blur: () => void };

type Options = Pick<TextInputProps, 'onSelectionChange'> & {
  ref?: Ref<InputHandle>;
  /** Receives the typed text and returns the text to show. */
  changingText: (typed: string) => string;
  isPassword?: boolean;
};

/** A text input whose text may differ from what is typed. Keeps the caret where the patient types. */
export function useTypedText({ ref, changingText, isPassword = false, onSelectionChange }: Options) {
  const input = useRef<TextInput>(null);
  const [isHidden, setIsHidden] = useState(true);
  const [selection, setSelection] = useState<{ start: number; end: number }>();

  const focus = () => input.current?.focus();
  useImperativeHandle(ref, () => ({ focus, blur: () => input.current?.blur() }));

  return {
    isHidden,
    togglePassword() {
      setIsHidden(!isHidden);
      if (isHidden) focus();
      else input.current?.blur();
    },
    /** For the box around the input: a tap anywhere in it focuses the input. */
    boxProps: { onStartShouldSetResponder: () => true, onResponderRelease: focus },
    inputProps: {
      ref: input,
      selection,
      onSelectionChange(event: Parameters<NonNullable<TextInputProps['onSelectionChange']>>[0]) {
        // Releases the selection. Otherwise it would pull back the caret when the patient moves it.
        setSelection(undefined);
        onSelectionChange?.(event);
      },
      onChange: counted((event: TextInputChangeEvent) => {
        const typed = event.nativeEvent.text;
        const caret = caretOf(event);
        const text = changingText(typed);
        // Without this, the caret would jump to the end when the text differs from the typed one.
        const position = text === typed || caret === undefined ? undefined : caretInMask(typed, caret, text);
        setSelection(position === undefined ? undefined : { start: position, end: position });
      }),
      secureTextEntry: isPassword && isHidden,
    },
  };
}

/**
 * Phones report the caret with each change, although the types don't say so. In browsers the input element has it.
 */
function caretOf(event: TextInputChangeEvent): number | undefined {
  const reported = (event.nativeEvent as { selection?: { end: number } }).selection?.end;
  return reported ?? (event.target as unknown as { selectionEnd?: number | null }).selectionEnd ?? undefined;
}
