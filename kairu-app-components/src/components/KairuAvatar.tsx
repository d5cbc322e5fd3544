import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { Icon } from '../drawings/Icon';
import { Person } from '../drawings/Person';
import { Touchable } from '../shared';
import { texts } from '../texts';
import { usePalette } from '../tokens';
import { KairuSvgImage } from './KairuSvgImage';
import { Text } from './Text';

const sizes = {
  xs: { edge: 24, dot: 6, ring: 8, label: 'microCopy' },
  sm: { edge: 32, dot: 6, ring: 10, label: 'microCopy' },
  md: { edge: 40, dot: 8, ring: 12, label: 'microCopy' },
  lg: { edge: 56, dot: 10, ring: 16, label: 'paragraphLarge' },
  xl: { edge: 80, dot: 16, ring: 24, label: 'paragraphLarge' },
} as const;

type Props = {
  size?: keyof typeof sizes;
  color?: string;
  online?: boolean;
  offline?: boolean;
  label?: string;
  labelStyles?: StyleProp<TextStyle>;
  showChevron?: boolean;
  onPress?: () => void;
};

export function KairuAvatar({
  size = 'xl',
  color,
  online = false,
  offline = false,
  label,
  labelStyles,
  showChevron = false,
  onPress,
}: Props) {
  const { neutral, success, danger } = usePalette();
  const { edge, dot, ring, label: typography } = sizes[size];
  const Line = onPress ? Touchable : View;

  return (
    <Line {...(onPress && { onPress, reach: Math.max(0, (TOUCH_TARGET - edge) / 2) })} style={styles.line}>
      <View style={[styles.centred, round(edge), { backgroundColor: color ?? neutral[100] }]}>
        <KairuSvgImage svg={<Person width={edge / 2} height={edge / 2} />} />
        {(online || offline) && (
          <View
            role="img"
            aria-label={online ? texts.online : texts.offline}
            style={[styles.centred, styles.ring, round(ring), onRim(edge, ring)]}
          >
            <View style={[round(dot), { backgroundColor: online ? success[300] : danger[300] }]} />
          </View>
        )}
      </View>
      {label ? <Text typography={typography} label={label} textStyles={[labelStyles, styles.next]} /> : null}
      {showChevron && (
        <View style={styles.next}>
          <Icon name="expand-more" size={24} color={neutral[200]} />
        </View>
      )}
    </Line>
  );
}

/** Minimum size (in points) of a touch target. */
const TOUCH_TARGET = 44;

const round = (edge: number) => ({ width: edge, height: edge, borderRadius: edge / 2 });

/** Centres the ring on the edge of the circle, half-way between top and right. */
function onRim(edge: number, ring: number) {
  const toRim = (edge * Math.SQRT2) / 4;
  return { left: edge / 2 + toRim - ring / 2, top: edge / 2 - toRim - ring / 2 };
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center' },
  centred: { alignItems: 'center', justifyContent: 'center' },
  ring: { position: 'absolute', backgroundColor: '#fff' },
  next: { marginLeft: 8 },
});
