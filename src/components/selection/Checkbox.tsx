import { Tickable } from 'kairu-app-components/shared';
import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { makeStyles, ThemedSvgImage } from '@/core/theme';
import { Text } from '../text/Text';
import { Tick } from './Tick';

/**
 * A checkbox needs a text, children or a component beside it. The component is for a sentence with a link, which
 * can't be inside the checkbox.
 */
type Label =
  | { text: string; children?: ReactNode }
  | { text?: undefined; children: ReactNode }
  | { text?: undefined; children?: undefined; 'aria-label': string; rightComponent: ReactNode };

type Props = Label & {
  value: boolean;
  setValue: (value: boolean) => void;
  /** Removes the tick. It does not return when the checkbox is enabled again. */
  disabled?: boolean;
  /** Set to false to keep the value and ignore taps. */
  editable?: boolean;
  /** Shows the checkbox as a card. */
  box?: boolean;
  /** Shown beside the checkbox. A tap on it does not change the value. */
  rightComponent?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

export function Checkbox({
  value,
  setValue,
  text,
  children,
  disabled = false,
  editable = true,
  box = false,
  rightComponent,
  containerStyle,
  textStyle,
  ...aria
}: Props) {
  const styles = useStyles();
  const hasSentence = rightComponent !== undefined;
  const untick = useEffectEvent(() => setValue(false));
  useEffect(() => {
    if (disabled) untick();
  }, [disabled]);

  return (
    <View style={box ? [styles.card, value && styles.tickedCard] : hasSentence && styles.withSentence}>
      <Tickable
        {...aria}
        value={value}
        setValue={setValue}
        disabled={disabled || !editable}
        style={[styles.line, box ? styles.lineInCard : hasSentence && styles.lineBefore, containerStyle]}
      >
        <View style={[styles.square, value && styles.ticked]}>
          <ThemedSvgImage svg={<Tick />} />
        </View>
        {children ??
          (Boolean(text) && (
            <Text
              size="small"
              style={[styles.text, (disabled || !editable) && styles.quiet, !disabled && textStyle]}
            >
              {text}
            </Text>
          ))}
      </Tickable>
      {rightComponent}
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: 16,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.neutral[100],
    backgroundColor: colors.common.white,
  },
  tickedCard: { borderColor: colors.primary[300], backgroundColor: colors.primary[100] },
  line: { flexDirection: 'row', alignItems: 'center', width: '100%' },
  lineInCard: { flex: 1, width: 'auto', padding: 16 },
  withSentence: { flexDirection: 'row' },
  lineBefore: { width: 'auto', alignItems: 'flex-start', paddingTop: 3 },
  square: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 16,
    height: 16,
    marginRight: 8,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: '#c1c2c3',
    backgroundColor: colors.common.white,
  },
  ticked: { borderColor: colors.primary[300], backgroundColor: colors.primary[300] },
  text: { flex: 1, lineHeight: 24 },
  quiet: { color: colors.neutral[200] },
}));
