import { Radio } from 'kairu-app-components/shared';
import { useState } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { makeStyles, useColors } from '@/core/theme';
import { Text } from '../text/Text';
import type { Option } from './types';

type Props<V extends Option['value']> = {
  data: readonly Option<V>[];
  label?: string;
  initial: number;
  onChosen: (option: Option<V>) => void;
  isRow: boolean;
  style?: StyleProp<ViewStyle>;
  optionStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

export function RadioList<V extends Option['value']>({
  data,
  label,
  initial,
  onChosen,
  isRow,
  style,
  optionStyle,
  textStyle,
}: Props<V>) {
  const styles = useStyles();
  const colors = useColors();
  const [chosen, setChosen] = useState(initial - 1);

  const choose = (option: Option<V>, index: number) => {
    setChosen(index);
    onChosen(option);
  };

  return (
    <View role="radiogroup" aria-label={label} style={[isRow && styles.row, style]}>
      {data.map((option, index) => (
        <Radio
          key={option.value}
          isChosen={index === chosen}
          onChoose={() => choose(option, index)}
          mark={{ sizes: [18, 9], color: colors.primary[300], background: colors.common.white, ms: 200 }}
          reach={{ top: 10, bottom: 10 }}
          style={[styles.option, optionStyle]}
        >
          <Text size="small" style={[styles.label, textStyle ?? styles.padded]}>
            {option.label}
          </Text>
        </Radio>
      ))}
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 16, width: '100%' },
  option: { flexDirection: 'row', alignItems: 'center', backgroundColor: colors.common.white },
  label: { flexShrink: 1, marginLeft: 8, lineHeight: 24 },
  padded: { paddingLeft: 8 },
}));
