import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import type { TextInput, TextInputChangeEvent, TextInputProps } from 'react-native';
import { caretInMask } from './caretInMask';

/** What a form uses to lead the patient from one field to the next. */
export type InputHandle = { focus: () => void; blur: () => void };

type Options = Pick<TextInputProps, 'onSelectionChange'> & {
  ref?: Ref<InputHandle>;
  /** Gets what was typed and answers with what the field shows for it. */
  changingText: (typed: string) => string;
  isPassword?: boolean;
};

/** A text input whose text may differ from what is typed: the caret stays where the patient writes. */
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
    /** For the box around the input: a tap anywhere in it begins typing. */
    boxProps: { onStartShouldSetResponder: () => true, onResponderRelease: focus },
    inputProps: {
      ref: input,
      selection,
      onSelectionChange(event: Parameters<NonNullable<TextInputProps['onSelectionChange']>>[0]) {
        // Held any longer, the selection would pull back a caret that the patient moves.
        setSelection(undefined);
        onSelectionChange?.(event);
      },
      onChange(event: TextInputChangeEvent) {
        const typed = event.nativeEvent.text;
        const caret = caretOf(event);
        const text = changingText(typed);
        // A text that differs from the typed one would throw the caret to the end.
        const position = text === typed || caret === undefined ? undefined : caretInMask(typed, caret, text);
        setSelection(position === undefined ? undefined : { start: position, end: position });
      },
      secureTextEntry: isPassword && isHidden,
    },
  };
}

/** Phones report the caret with each change, though the types don't say so; the browser's input knows it. */
function caretOf(event: TextInputChangeEvent): number | undefined {
  const reported = (event.nativeEvent as { selection?: { end: number } }).selection?.end;
  return reported ?? (event.target as unknown as { selectionEnd?: number | null }).selectionEnd ?? undefined;
}
