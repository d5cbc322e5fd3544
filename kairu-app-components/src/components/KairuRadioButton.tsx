import { Easing, View } from 'react-native';
import { Radio } from '../shared';
import { makePaletteStyles, usePalette } from '../tokens';
import { Text } from './Text';

type RadioOption<Value> = { label: string; value: Value };

type Props<Value> = {
  data: readonly RadioOption<Value>[];
  selectedRadio?: RadioOption<Value>;
  setSelectedRadio?: (option: RadioOption<Value>) => void;
  /** The question, for screen readers. */
  'aria-label'?: string;
  disabled?: boolean;
  /** Places the options side by side, on several lines if necessary. */
  row?: boolean;
  /** Gap between the options. */
  space?: number;
};

/** A group of radio buttons. The parent keeps the selected option. */
export function KairuRadioButton<Value>({
  data,
  selectedRadio,
  setSelectedRadio,
  'aria-label': label,
  disabled = false,
  row = false,
  space = 12,
}: Props<Value>) {
  const styles = useStyles();
  const { primary, fontDisabled } = usePalette();
  const color = disabled ? fontDisabled : primary[300];
  return (
    <View
      role="radiogroup"
      aria-label={label}
      aria-disabled={disabled}
      style={[row ? styles.row : styles.column, { gap: space }]}
    >
      {data.map((option, index) => (
        <Radio
          // biome-ignore lint/suspicious/noArrayIndexKey: options have no id, and a value may be an object.
          key={index}
          isChosen={selectedRadio !== undefined && option.value === selectedRadio.value}
          onChoose={() => setSelectedRadio?.(option)}
          disabled={disabled}
          mark={{ sizes: [20, 10], color, ms: 150, easing: Easing.linear }}
          // The touch areas of neighbours meet in the middle of the gap.
          reach={Math.min(10, space / 2)}
          pressedStyle={null}
          style={styles.option}
        >
          <Text
            typography="label"
            color={disabled ? fontDisabled : undefined}
            textStyles={styles.label}
            label={option.label}
          />
        </Radio>
      ))}
    </View>
  );
}

const useStyles = makePaletteStyles(() => ({
  column: { alignItems: 'flex-start' },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  option: { flexDirection: 'row', alignItems: 'center', maxWidth: '100%' },
  label: { flexShrink: 1, marginLeft: 10 },
}));
