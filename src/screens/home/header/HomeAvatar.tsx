/*
 * Draws a round photo or silhouette, with an optional dot for notifications, an arrow and a label
 * beside it. The size name picks the measures from one table, and the only state is the address of
 * the last photo that failed to load.
 */
import { useState } from 'react';
import { Image, type ImageProps, View } from 'react-native';
import { Icon } from '@/assets/kit/Icon';
import { Silhouette } from '@/components/photo/Silhouette';
import { Text } from '@/components/text/Text';
import { makeStyles, useColors } from '@/core/theme';

/**
 * Measures in layout units: `edge` is the side of the photo, `dot` the diameter of the
 * notification dot and `border` the width of its white rim.
 */
const sizes = {
  xs: { edge: 24, dot: 8, border: 1 },
  sm: { edge: 32, dot: 10, border: 1 },
  md: { edge: 40, dot: 12, border: 1.2 },
  lg: { edge: 48, dot: 12, border: 1.4 },
  xl: { edge: 56, dot: 14, border: 1.5 },
};

type Props = {
  src?: string;
  label?: string;
  alt?: string;
  hasNotifications?: boolean;
  arrow?: boolean;
  size?: keyof typeof sizes;
  /**
   * Spread before the avatar's own props, so it can't replace the source, label, error handler or
   * style. The silhouette ignores it.
   */
  imageProps?: Partial<ImageProps>;
};

/** A round photo. Falls back to a silhouette if there is none or it fails to load. */
export function HomeAvatar({ src, label, alt, hasNotifications, arrow, size = 'xl', imageProps }: Props) {
  const styles = useStyles();
  const colors = useColors();
  // Holds the address instead of a flag, so a new `src` gets its own attempt without a reset,
  // while the failed one isn't requested again on the next render.
  const [failed, setFailed] = useState<string>();
  const { edge, dot, border } = sizes[size];
  // Half the edge as radius makes a circle: "sm" gives 32 by 32 with a radius of 16.
  const round = { width: edge, height: edge, borderRadius: edge / 2 };

  return (
    <View style={styles.line}>
      <View>
        {src && src !== failed ? (
          <Image
            {...imageProps}
            testID="kairu-avatar"
            source={{ uri: src }}
            aria-label={alt}
            onError={() => setFailed(src)}
            style={[round, styles.background]}
          />
        ) : (
          <View testID="kairu-avatar" aria-label={alt} style={[round, styles.background]}>
            <Silhouette side={edge} />
          </View>
        )}
        {hasNotifications && (
          <View
            style={[styles.dot, { width: dot, height: dot, borderRadius: dot / 2, borderWidth: border }]}
          />
        )}
      </View>
      {arrow && <Icon name="chevronDown" color={colors.neutral[300]} />}
      {label ? <Text style={styles.label}>{label}</Text> : null}
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  line: { flexDirection: 'row', alignItems: 'center' },
  background: { overflow: 'hidden', backgroundColor: colors.primary[100] },
  dot: {
    position: 'absolute',
    top: 0,
    right: 0,
    borderColor: colors.common.white,
    backgroundColor: colors.success[300],
  },
  label: { marginLeft: 16, lineHeight: 22 },
}));
