import { Touchable, useGlide } from 'kairu-app-components/shared';
import { useState } from 'react';
import { Animated, type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { makeStyles } from '@/core/theme';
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
  const [chosen, setChosen] = useState(initial - 1);

  const choose = (option: Option<V>, index: number) => {
    if (index === chosen) return;
    setChosen(index);
    onChosen(option);
  };

  return (
    <View role="radiogroup" aria-label={label} style={[isRow && styles.row, style]}>
      {data.map((option, index) => (
        <Touchable
          key={option.value}
          role="radio"
          aria-checked={index === chosen}
          onPress={() => choose(option, index)}
          reach={{ top: 10, bottom: 10 }}
          style={[styles.option, optionStyle]}
        >
          <Ring isChosen={index === chosen} />
          <Text size="small" style={[styles.label, textStyle ?? styles.padded]}>
            {option.label}
          </Text>
        </Touchable>
      ))}
    </View>
  );
}

function Ring({ isChosen }: { isChosen: boolean }) {
  const styles = useStyles();
  const scale = useGlide(isChosen ? 1 : 0, { ms: 200 });
  return (
    <View style={styles.ring}>
      <Animated.View style={[styles.dot, { transform: [{ scale }] }]} />
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 16, width: '100%' },
  option: { flexDirection: 'row', alignItems: 'center', backgroundColor: colors.common.white },
  ring: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 18,
    height: 18,
    borderWidth: 1,
    borderRadius: 9,
    borderColor: colors.primary[300],
    backgroundColor: colors.common.white,
  },
  dot: { width: 9, height: 9, borderRadius: 4.5, backgroundColor: colors.primary[300] },
  label: { flexShrink: 1, marginLeft: 8, lineHeight: 24 },
  padded: { paddingLeft: 8 },
}));
