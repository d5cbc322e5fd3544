import { Touchable } from 'kairu-app-components/shared';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/assets/kit/Icon';
import { Text } from '@/components/text/Text';
import { capitalizeWords } from '@/core/format/capitalizeWords';
import { makeStyles } from '@/core/theme';
import { videoSession } from '@/platform/videoSession';
import type { StreamInfo } from '@/platform/videoSession/types';

type Props = {
  /** `videoSession.Subscribers` needs this prop on each of its children. */
  streamId: string;
  stream: StreamInfo;
  height: number;
  /** How many tiles share the screen. */
  count: number;
  /** Whether the app is in picture-in-picture mode. */
  isSmall: boolean;
  isFocused: boolean;
  /** Called with the stream to show alone, or without one to show all of them again. */
  onFocus: (streamId?: string) => void;
};

/** The video of another participant. Hidden tiles stay mounted, because without them there would be no sound. */
export function Tile({ streamId, stream, height, count, isSmall, isFocused, onFocus }: Props) {
  const { t } = useTranslation();
  // The platform sends some names in capital letters. A guest's name is shown as typed.
  const isInCapitals = stream.name === stream.name.toUpperCase();
  const name = isInCapitals ? capitalizeWords(stream.name) : stream.name;
  const styles = useStyles();
  const circleSize = isSmall ? 70 : 160 / count;
  return (
    <View style={[styles.tile, { height }]} aria-hidden={height === 0} aria-label={name} role="group">
      <videoSession.SubscriberView streamId={streamId} />
      {!stream.hasVideo && (
        <View style={styles.dark}>
          <View
            style={[styles.circle, { width: circleSize, height: circleSize, borderRadius: circleSize / 2 }]}
          >
            <Icon name="user" color="#fff" size={isSmall ? 50 : 128 / count} />
          </View>
          <Text face="bold" size="title" style={[styles.name, isSmall && styles.smallName]}>
            {name}
          </Text>
        </View>
      )}
      {count > 1 && !isSmall && (
        <Touchable
          aria-label={isFocused ? t('controls:showAll') : `${t('controls:enlarge')} ${name}`}
          onPress={() => onFocus(isFocused ? undefined : streamId)}
          style={styles.focus}
        >
          <Icon name={isFocused ? 'shrink' : 'enlarge'} color="#fff" />
        </Touchable>
      )}
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  tile: { width: '100%', overflow: 'hidden', backgroundColor: '#000' },
  dark: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    backgroundColor: '#000',
  },
  circle: { alignItems: 'center', justifyContent: 'center', backgroundColor: '#27272E' },
  name: { paddingHorizontal: 24, textAlign: 'center', color: '#fff' },
  smallName: { fontSize: 8, lineHeight: 10 },
  focus: {
    position: 'absolute',
    top: 64,
    left: 16,
    alignItems: 'center',
    justifyContent: 'center',
    width: 45,
    height: 45,
    borderRadius: 25,
    backgroundColor: colors.neutral[300],
  },
}));
