import { caretInMask, useFontScale } from 'kairu-app-components/shared';
import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import {
  Platform,
  type StyleProp,
  Text,
  TextInput,
  type TextInputChangeEvent,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { ThemePalette } from '@/core/brand';
import { makeStyles, useColors } from '@/core/theme';
import { EyeToggle } from './EyeToggle';

/** What a form uses to lead the patient from one field to the next. */
export type InputHandle = { focus: () => void; blur: () => void };

type Props = Omit<TextInputProps, 'ref' | 'style' | 'onChange' | 'onChangeText' | 'secureTextEntry'> & {
  ref?: Ref<InputHandle>;
  label: string;
  showLabel: boolean;
  color: string;
  /** Gets what was typed and answers with what the field shows for it. */
  changingText: (typed: string) => string;
  isPassword: boolean;
  rightComponent?: ReactNode;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  labelStyle?: StyleProp<TextStyle>;
};

/** A bordered text input with its label on the top border. */
export function FloatingLabelInput({
  ref,
  label,
  showLabel,
  color,
  changingText,
  isPassword,
  rightComponent,
  style,
  textStyle,
  labelStyle,
  onSelectionChange,
  ...rest
}: Props) {
  const styles = useStyles();
  const colors = useColors();
  const large = useRoomForLetters();
  const input = useRef<TextInput>(null);
  const [isHidden, setIsHidden] = useState(true);
  const [selection, setSelection] = useState<{ start: number; end: number }>();

  const focus = () => input.current?.focus();
  useImperativeHandle(ref, () => ({ focus, blur: () => input.current?.blur() }));

  const change = (event: TextInputChangeEvent) => {
    const typed = event.nativeEvent.text;
    const caret = caretOf(event);
    const text = changingText(typed);
    // A text that differs from the typed one would throw the caret to the end.
    const position = text === typed || caret === undefined ? undefined : caretInMask(typed, caret, text);
    setSelection(position === undefined ? undefined : { start: position, end: position });
  };

  const togglePassword = () => {
    setIsHidden(!isHidden);
    if (isHidden) focus();
    else input.current?.blur();
  };

  return (
    <View
      style={[styles.box, { borderColor: color }, large.box, style]}
      onStartShouldSetResponder={() => true}
      onResponderRelease={focus}
    >
      {showLabel && (
        <Text
          style={[styles.label, { color }, large.label, labelStyle]}
          numberOfLines={1}
          // The input carries the label as its name.
          aria-hidden
          importantForAccessibility="no"
        >
          {label}
        </Text>
      )}
      <TextInput
        aria-label={label}
        placeholderTextColor={colors.neutral[200]}
        // Spelling aids learn what is typed or send it away, once a password is shown.
        autoCorrect={!isPassword}
        {...rest}
        ref={input}
        selection={selection}
        onSelectionChange={(event) => {
          // Held any longer, the selection would pull back a caret that the patient moves.
          setSelection(undefined);
          onSelectionChange?.(event);
        }}
        onChange={change}
        secureTextEntry={isPassword && isHidden}
        style={[styles.input, large.input, textStyle, styles.inputColor]}
      />
      {rightComponent}
      {isPassword && <EyeToggle isHidden={isHidden} onPress={togglePassword} />}
    </View>
  );
}

/** With the system's letters enlarged, the label would cover what is typed below it and what stands above. */
function useRoomForLetters() {
  const growth = useFontScale() - 1;
  return {
    box: { marginTop: 22 * growth },
    label: { top: -11 * (1 + growth) },
    input: { minHeight: 48 + 24 * growth },
  };
}

/** Phones report the caret with each change, though the types don't say so; the browser's input knows it. */
function caretOf(event: TextInputChangeEvent): number | undefined {
  const reported = (event.nativeEvent as { selection?: { end: number } }).selection?.end;
  return reported ?? (event.target as unknown as { selectionEnd?: number | null }).selectionEnd ?? undefined;
}

const useStyles = makeStyles((colors) => ({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 1,
    borderRadius: 8,
    paddingHorizontal: 10,
    backgroundColor: ThemePalette.backgroundDefault,
  },
  label: {
    position: 'absolute',
    left: 19,
    maxWidth: '90%',
    paddingHorizontal: 5,
    fontFamily: ThemePalette.nexaRegular,
    fontSize: 14,
    lineHeight: 22,
    backgroundColor: ThemePalette.backgroundDefault,
  },
  input: {
    flex: 1,
    minWidth: 0,
    marginTop: 4,
    paddingHorizontal: 10,
    paddingVertical: 0,
    fontFamily: ThemePalette.nexaRegular,
    // Safari on iPhones zooms into fields with a smaller text and stays there.
    fontSize: Platform.OS === 'web' ? 16 : 14,
    // The border shows the focus; browsers would draw a second frame inside it.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  inputColor: { color: colors.neutral[900] },
}));
