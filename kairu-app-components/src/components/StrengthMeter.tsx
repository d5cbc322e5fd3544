import { View } from 'react-native';
import { texts } from '../texts';
import { type Palette, usePalette } from '../tokens';
import { Line } from './Line';
import { Space } from './Space';
import { Text } from './Text';

/** Three bars that show how strong a new password is. */
export function StrengthMeter({ strength }: { strength: string }) {
  const palette = usePalette();
  const { bars, caption, color } = lookOf(strength, palette);
  return (
    <View>
      <Space size={12} />
      <View style={{ flexDirection: 'row', gap: 8 }}>
        {bars.map((bar, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the bars never change their order.
          <Line key={place} flex height={6} borderRadius={20} color={bar} />
        ))}
      </View>
      <Space size={8} />
      <Text typography="microCopy" aria-live="polite" color={color} label={caption} />
    </View>
  );
}

type Look = { bars: string[]; caption?: string; color?: string };

function lookOf(strength: string, { danger, warning, success, backgroundDisabled }: Palette): Look {
  const looks: Record<string, Look> = {
    weak: { bars: [danger[300], danger[200], danger[200]], caption: texts.weak, color: danger[300] },
    medium: { bars: [warning[300], warning[300], warning[200]], caption: texts.medium, color: warning[400] },
    strong: { bars: Array(3).fill(success[300]), caption: texts.strong, color: success[300] },
  };
  return looks[strength] ?? { bars: Array(3).fill(backgroundDisabled) };
}
