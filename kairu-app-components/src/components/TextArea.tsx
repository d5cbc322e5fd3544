import { useRef, useState } from 'react';
import { Pressable, TextInput, View } from 'react-native';
import { useFontScale } from '../shared';
import { makePaletteStyles, type Palette, usePalette } from '../tokens';
import { Text } from './Text';

type Props = {
  value?: string;
  onChangeValue?: (text: string) => void;
  /** Shown inside the field, and as the label on its border. */
  placeholder: string;
  /** Hides the label on the border, despite the name. */
  showLabel?: boolean;
  labelBackgroundColor?: string;
  maxLength?: number;
  numberOfLines?: number;
  /** One line without a counter. */
  small?: boolean;
  error?: boolean;
  errorMessage?: string;
  /** Changes only the colours: the field still accepts text. */
  disabled?: boolean;
};

export function TextArea({
  value = '',
  onChangeValue,
  placeholder,
  showLabel = false,
  labelBackgroundColor,
  maxLength = 200,
  numberOfLines = 4,
  small = false,
  error = false,
  errorMessage,
  disabled = false,
}: Props) {
  const input = useRef<TextInput>(null);
  const [isFocused, setFocused] = useState(false);
  const styles = useStyles();
  const palette = usePalette();
  const scale = useFontScale();
  const hint = isFocused ? palette.neutral[300] : palette.fontDisabled;
  const { text, border } = colorsOf({ palette, disabled, error, isFocused, isFilled: value !== '' });

  return (
    <View style={{ marginTop: LABEL_RISE * (scale - 1) }}>
      {!showLabel && (
        <View
          style={[
            styles.label,
            { top: -LABEL_RISE * scale, backgroundColor: labelBackgroundColor ?? palette.backgroundWhite },
          ]}
        >
          <Text aria-hidden typography="paragraphSmall" color={hint} label={placeholder} />
        </View>
      )}
      <Pressable
        accessible={false}
        tabIndex={-1}
        android_disableSound
        onPress={() => input.current?.focus()}
        style={[
          styles.field,
          { borderColor: border },
          small
            ? { height: 48 * scale }
            : { height: 24 * numberOfLines * scale, paddingTop: 4 + LABEL_RISE * scale, paddingBottom: 8 },
        ]}
      >
        <TextInput
          ref={input}
          aria-label={placeholder}
          value={value}
          onChangeText={onChangeValue}
          onFocus={() => setFocused(true)}
          onBlur={() => setFocused(false)}
          placeholder={placeholder}
          placeholderTextColor={hint}
          maxLength={maxLength}
          multiline={!small}
          style={[styles.input, { color: text, textAlignVertical: small ? 'center' : 'top' }]}
        />
        {!small && (
          <Text
            typography="microCopy"
            textAlign="right"
            color={palette.fontDisabled}
            label={`${value.length}/${maxLength}`}
          />
        )}
      </Pressable>
      {error && <Text typography="microCopy" type="danger" aria-live="polite" label={errorMessage} />}
    </View>
  );
}

/** How far the label rises above the border: half of its line height. */
const LABEL_RISE = 12;

type State = { palette: Palette; disabled: boolean; error: boolean; isFocused: boolean; isFilled: boolean };

function colorsOf({ palette, disabled, error, isFocused, isFilled }: State) {
  const { fontDisabled, danger, neutral, primary } = palette;
  if (disabled) return { text: fontDisabled, border: fontDisabled };
  if (error) return { text: danger[300], border: danger[300] };
  return {
    text: neutral[400],
    border: isFocused ? primary[300] : isFilled ? neutral[300] : fontDisabled,
  };
}

const useStyles = makePaletteStyles((_, { nexaRegular }) => ({
  label: { position: 'absolute', left: 12, zIndex: 1, paddingHorizontal: 4 },
  field: { paddingHorizontal: 16, borderWidth: 1, borderRadius: 8 },
  input: {
    flex: 1,
    padding: 0,
    fontFamily: nexaRegular,
    fontSize: 14,
    // The border shows the focus. Browsers would draw a second frame inside it.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
}));
