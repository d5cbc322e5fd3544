import { counted, IsSendingContext, useFontScale } from 'kairu-app-components/shared';
import { use, useRef, useState } from 'react';
import { Pressable, TextInput, type TextInputProps } from 'react-native';
import { ThemePalette } from '@/core/brand';
import { makeStyles } from '@/core/theme';
import { Text } from '../text/Text';

type Props = Omit<TextInputProps, 'value' | 'multiline' | 'style' | 'onChangeText'> & {
  placeholder: string;
  onChangeValue: (text: string) => void;
  /** One line, no counter. */
  small?: boolean;
};

/** A field for a comment, with a character counter. */
export function Textbox({
  placeholder,
  onChangeValue,
  maxLength = 200,
  numberOfLines = 4,
  small = false,
  onFocus,
  onBlur,
  ...rest
}: Props) {
  const styles = useStyles();
  const scale = useFontScale();
  const input = useRef<TextInput>(null);
  const isSending = use(IsSendingContext);
  const [text, setText] = useState('');
  const [isFocused, setIsFocused] = useState(false);

  function change(newText: string) {
    setText(newText);
    onChangeValue(newText);
  }

  return (
    <Pressable
      accessible={false}
      tabIndex={-1}
      android_disableSound
      onPress={() => input.current?.focus()}
      style={[
        styles.box,
        { height: 24 * (small ? 1 : numberOfLines) * scale },
        isFocused && styles.focusedBox,
      ]}
    >
      <TextInput
        aria-label={placeholder}
        editable={!isSending}
        {...rest}
        ref={input}
        // The input has no `value`, because a text set from here would lag behind quick typing on a slow phone.
        onChangeText={counted(change)}
        onFocus={(event) => {
          setIsFocused(true);
          onFocus?.(event);
        }}
        onBlur={(event) => {
          setIsFocused(false);
          onBlur?.(event);
        }}
        maxLength={maxLength}
        multiline={!small}
        style={[styles.input, small && styles.small]}
      />
      {text === '' && (
        <Text aria-hidden style={[styles.text, styles.placeholder, small && styles.smallPlaceholder]}>
          {placeholder}
        </Text>
      )}
      {!small && (
        <Text size="caption" style={styles.counter}>
          {`${text.length}/${maxLength}`}
        </Text>
      )}
    </Pressable>
  );
}

const text = { fontFamily: ThemePalette.nexaRegular, fontSize: 14, lineHeight: 19, color: '#8a909b' };

const useStyles = makeStyles((colors) => ({
  text,
  box: { borderWidth: 1, borderColor: '#abb0b8', borderRadius: 8, backgroundColor: colors.common.white },
  focusedBox: { borderColor: colors.primary[300] },
  input: {
    ...text,
    flex: 1,
    padding: 15,
    // The line of the counter already keeps the text away from the bottom edge.
    paddingBottom: 0,
    textAlignVertical: 'top',
    // The border shows the focus. Browsers would draw a second frame inside it.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  small: { paddingVertical: 0, textAlignVertical: 'center' },
  placeholder: { position: 'absolute', top: 11, left: 15, right: 15, pointerEvents: 'none' },
  smallPlaceholder: { top: 4 },
  counter: { paddingRight: 15, paddingBottom: 7, textAlign: 'right', color: '#656a76' },
}));
