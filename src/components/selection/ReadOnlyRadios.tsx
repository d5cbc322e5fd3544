import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { makeStyles, useColors } from '@/core/theme';
import { Text } from '../text/Text';
import type { Option } from './types';

type Props = {
  data: readonly Option[];
  label?: string;
  initial: number;
  color?: string;
  containerStyle?: StyleProp<ViewStyle>;
  innerContainerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** Shows an earlier answer, which can't be changed. */
export function ReadOnlyRadios({
  data,
  label,
  initial,
  color,
  containerStyle,
  innerContainerStyle,
  textStyle,
}: Props) {
  const styles = useStyles();
  const colors = useColors();
  return (
    <View role="radiogroup" aria-label={label} style={[styles.line, containerStyle]}>
      {data.map((option, index) => {
        const isChosen = index === initial - 1;
        return (
          <View
            key={option.value}
            accessible
            role="radio"
            aria-checked={isChosen}
            aria-disabled
            // Keyboards skip the options, because nothing can be changed.
            tabIndex={-1}
            style={[styles.option, innerContainerStyle]}
          >
            <View style={[styles.ring, isChosen && color !== undefined && { borderColor: color }]}>
              {isChosen && <View style={[styles.dot, { backgroundColor: color ?? colors.neutral[200] }]} />}
            </View>
            <Text size="small" style={[styles.label, textStyle]}>
              {option.label}
            </Text>
          </View>
        );
      })}
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  line: { flexDirection: 'row', maxWidth: '90%', marginTop: 10 },
  option: { flex: 1, alignItems: 'center', marginVertical: 10 },
  ring: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 18,
    height: 18,
    borderWidth: 1,
    borderRadius: 8.5,
    borderColor: colors.neutral[200],
    backgroundColor: colors.common.white,
  },
  dot: { width: 6, height: 6, borderRadius: 3 },
  label: { minHeight: 50, maxWidth: '89%', lineHeight: 24 },
}));
