import { useFontScale } from 'kairu-app-components/shared';
import { useState } from 'react';
import { TextInput, type TextInputProps, View } from 'react-native';
import { ThemePalette } from '@/core/brand';
import { makeStyles } from '@/core/theme';
import { Text } from '../text/Text';

type Props = Omit<TextInputProps, 'value' | 'multiline' | 'style' | 'onChangeText'> & {
  placeholder: string;
  onChangeValue: (text: string) => void;
  /** One line, no counter. */
  small?: boolean;
};

/** Room for a comment, with a count of what was written. */
export function Textbox({
  placeholder,
  onChangeValue,
  maxLength = 200,
  numberOfLines = 4,
  small = false,
  ...rest
}: Props) {
  const styles = useStyles();
  const scale = useFontScale();
  const [text, setText] = useState('');

  function change(newText: string) {
    setText(newText);
    onChangeValue(newText);
  }

  return (
    <View>
      <TextInput
        aria-label={placeholder}
        {...rest}
        // The text stays with the input: set from here, it would lag behind quick typing on a slow phone.
        onChangeText={change}
        maxLength={maxLength}
        multiline={!small}
        style={[styles.input, { height: 24 * (small ? 1 : numberOfLines) * scale }, small && styles.small]}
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
    </View>
  );
}

const text = { fontFamily: ThemePalette.nexaRegular, fontSize: 14, lineHeight: 19, color: '#8a909b' };

const useStyles = makeStyles((colors) => ({
  text,
  input: {
    ...text,
    padding: 15,
    borderWidth: 1,
    borderColor: '#abb0b8',
    borderRadius: 8,
    textAlignVertical: 'top',
    // Of the frame that browsers draw around the field in use.
    outlineColor: colors.primary[300],
  },
  small: { paddingVertical: 0, textAlignVertical: 'center' },
  placeholder: { position: 'absolute', top: 12, left: 16, right: 16, pointerEvents: 'none' },
  smallPlaceholder: { top: 5 },
  // Written lines scroll past below it.
  counter: {
    position: 'absolute',
    right: 16,
    bottom: 8,
    color: '#656a76',
    backgroundColor: colors.common.white,
    pointerEvents: 'none',
  },
}));
