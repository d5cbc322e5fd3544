import { useState } from 'react';
import { TextInput, type TextStyle, View } from 'react-native';
import { makePaletteStyles, type Palette, usePalette } from '../tokens';
import { Text } from './Text';

type Props = {
  value?: string;
  onChangeValue?: (text: string) => void;
  /** Hint inside the field and label on its border. */
  placeholder: string;
  /** Leaves the label on the border out. */
  showLabel?: boolean;
  labelBackgroundColor?: string;
  maxLength?: number;
  numberOfLines?: number;
  /** One line, no counter. */
  small?: boolean;
  error?: boolean;
  errorMessage?: string;
  /** Changes the colours only: the field still takes text. */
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
  const [isFocused, setFocused] = useState(false);
  const styles = useStyles();
  const palette = usePalette();
  const hint = isFocused ? palette.neutral[300] : palette.fontDisabled;

  return (
    <View>
      {!showLabel && (
        <View style={[styles.label, { backgroundColor: labelBackgroundColor ?? palette.backgroundWhite }]}>
          <Text aria-hidden typography="paragraphSmall" color={hint} label={placeholder} />
        </View>
      )}
      <View>
        <TextInput
          aria-label={placeholder}
          value={value}
          onChangeText={onChangeValue}
          onFocus={() => setFocused(true)}
          onBlur={() => setFocused(false)}
          placeholder={placeholder}
          placeholderTextColor={hint}
          maxLength={maxLength}
          multiline={!small}
          style={[
            styles.field,
            small ? styles.small : { height: 24 * numberOfLines },
            colorsOf({ palette, disabled, error, isFocused, isFilled: value !== '' }),
          ]}
        />
        {!small && (
          <Text
            typography="microCopy"
            color={palette.fontDisabled}
            textStyles={styles.counter}
            label={`${value.length}/${maxLength}`}
          />
        )}
      </View>
      {error && <Text typography="microCopy" type="danger" aria-live="polite" label={errorMessage} />}
    </View>
  );
}

type State = { palette: Palette; disabled: boolean; error: boolean; isFocused: boolean; isFilled: boolean };

function colorsOf({ palette, disabled, error, isFocused, isFilled }: State): TextStyle {
  const { fontDisabled, danger, neutral, primary } = palette;
  if (disabled) return { color: fontDisabled, borderColor: fontDisabled };
  if (error) return { color: danger[300], borderColor: danger[300] };
  const border = isFocused ? primary[300] : isFilled ? neutral[300] : fontDisabled;
  return { color: neutral[400], borderColor: border };
}

const useStyles = makePaletteStyles((_, { nexaRegular }) => ({
  label: { position: 'absolute', top: -12, left: 12, zIndex: 1, paddingHorizontal: 4 },
  counter: { position: 'absolute', right: 16, bottom: 8, pointerEvents: 'none' },
  field: {
    padding: 16,
    borderWidth: 1,
    borderRadius: 8,
    fontFamily: nexaRegular,
    fontSize: 14,
    textAlignVertical: 'top',
    // The border tells the focus.
    outlineWidth: 0,
  },
  // One line of 24 would leave no room for its text between the paddings.
  small: { height: 48, paddingVertical: 0, textAlignVertical: 'center' },
}));
