import { type ReactNode, use } from 'react';
import { useTranslation } from 'react-i18next';
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Icon } from '@/assets/kit/Icon';
import { NetworkQuality } from './NetworkQuality';
import { useDrag } from './useDrag';

type Props = {
  isShown: boolean;
  hasAudio: boolean;
  hasVideo: boolean;
  /**
   * The publisher, which sends picture and sound. It stays mounted even while it is hidden: without it, the others
   * could neither see nor hear the patient.
   */
  children: ReactNode;
};

const margin = 16;
/** Distance from the upper edge of the screen. Leaves space for the `InfoBar`. */
const top = 64;
/** Height of the sheet with the controls at its lowest stage. */
const sheetHeight = 90;

/** The patient's own picture, as the others see it. The patient can drag it to another place. */
export function SelfView({ isShown, hasAudio, hasVideo, children }: Props) {
  const { t } = useTranslation();
  const window = useWindowDimensions();
  const { top: above, bottom: below } = use(SafeAreaInsetsContext) ?? { top: 0, bottom: 0 };
  const width = 0.25 * window.width;
  const height = 0.34 * window.width;
  const { handlers, style } = useDrag({
    left: width + 2 * margin - window.width,
    right: 0,
    top: 0,
    bottom: window.height - above - below - top - height - sheetHeight - margin,
  });

  return (
    <Animated.View
      {...handlers}
      role="img"
      aria-label={t('controls:you')}
      aria-hidden={!isShown}
      style={[styles.box, isShown ? [styles.edge, { width, height }] : styles.unseen, style]}
    >
      <View style={[StyleSheet.absoluteFill, !hasVideo && styles.unseen]}>{children}</View>
      {isShown && (
        <>
          {!hasVideo && (
            <View style={styles.cameraOff}>
              <Icon name="cameraOff" color="#fff" />
            </View>
          )}
          <View style={[styles.microphone, { backgroundColor: hasAudio ? '#555567' : '#fff' }]}>
            <Icon
              name={hasAudio ? 'microphone' : 'microphoneOff'}
              color={hasAudio ? '#fff' : '#27272E'}
              size={14}
            />
          </View>
          <NetworkQuality />
        </>
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    top,
    right: margin,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: '#000',
  },
  edge: { borderWidth: 1, borderColor: '#ffffff80' },
  unseen: { width: 0, height: 0 },
  cameraOff: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 40,
    height: 40,
    borderRadius: 20,
    backgroundColor: '#27272E',
  },
  microphone: {
    position: 'absolute',
    top: 4,
    right: 4,
    alignItems: 'center',
    justifyContent: 'center',
    width: 22,
    height: 22,
    borderRadius: 11,
  },
});
