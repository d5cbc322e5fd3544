import { Tickable } from 'kairu-app-components/shared';
import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { makeStyles, ThemedSvgImage } from '@/core/theme';
import { Text } from '../text/Text';
import { Tick } from './Tick';

/** Its label is its name: one of them is needed. The last stands beside it, as a sentence with a link in it has to. */
type Label =
  | { text: string; children?: ReactNode }
  | { text?: undefined; children: ReactNode }
  | { text?: undefined; children?: undefined; 'aria-label': string; rightComponent: ReactNode };

type Props = Label & {
  value: boolean;
  setValue: (value: boolean) => void;
  /** Takes the tick away for good. */
  disabled?: boolean;
  /** False: keeps its value and answers no tap. */
  editable?: boolean;
  /** Draws it as a card. */
  box?: boolean;
  /** Stands beside what can be pressed. */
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
  const isBeside = rightComponent !== undefined;
  const untick = useEffectEvent(() => setValue(false));
  useEffect(() => {
    if (disabled) untick();
  }, [disabled]);

  return (
    <View style={box ? [styles.card, value && styles.tickedCard] : isBeside && styles.withSentence}>
      <Tickable
        {...aria}
        value={value}
        setValue={setValue}
        disabled={disabled || !editable}
        style={[styles.line, box ? styles.lineInCard : isBeside && styles.lineBefore, containerStyle]}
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
