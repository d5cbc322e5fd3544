import { Touchable } from 'kairu-app-components/shared';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Platform, Pressable, StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '@/assets/kit/Icon';
import { BusySign } from '@/components/loader/BusySign';
import { Text } from '@/components/text/Text';
import type { TextKey } from '@/core/i18n';
import type { Video } from '@/platform/video/types';
import { SeekBar } from './SeekBar';

type Props = {
  video: Video;
  isLandscape: boolean;
  toggleOrientation: () => void;
  /** Shrinks the app to a small window. Undefined if the device has no such window. */
  pip?: () => void;
  onClose: () => void;
};

/** How long (ms) the controls show after the last touch. */
const showingMs = 5000;

/** The controls of the video. They hide after some seconds. A tap on the picture shows them again. */
export function PlayerControls({ video, isLandscape, toggleOrientation, pip, onClose }: Props) {
  const { t } = useTranslation();
  /** 0 while the controls are hidden. Each touch increases it, which restarts the timer that hides them. */
  const [touchCount, setTouchCount] = useState(1);
  const isShown = touchCount > 0;
  const hide = () => setTouchCount(0);
  useEffect(() => {
    if (!touchCount) return;
    const timer = setTimeout(() => setTouchCount(0), showingMs);
    return () => clearTimeout(timer);
  }, [touchCount]);

  return (
    <View style={StyleSheet.absoluteFill} onTouchStart={() => isShown && setTouchCount(touchCount + 1)}>
      <Pressable
        role="button"
        aria-label={t('controls:showControls')}
        aria-expanded={isShown}
        android_disableSound
        onPress={() => (isShown ? hide() : setTouchCount(1))}
        style={StyleSheet.absoluteFill}
      />
      {video.step === 'loading' && (
        <View pointerEvents="none" style={[StyleSheet.absoluteFill, styles.middle]}>
          <BusySign />
        </View>
      )}
      {isShown && (
        <View pointerEvents="box-none" style={[StyleSheet.absoluteFill, styles.controls]}>
          <View pointerEvents="box-none" style={styles.line}>
            <Control isOnPicture icon="back" label="controls:back" onPress={onClose} />
            <View pointerEvents="none" style={styles.fill} />
            {pip && (
              <Control
                isOnPicture
                icon="smallWindow"
                label="controls:smallWindow"
                onPress={() => {
                  hide();
                  pip();
                }}
              />
            )}
          </View>
          <View style={styles.footer}>
            <SeekBar video={video} />
            <View style={styles.line}>
              {video.isPlaying ? (
                <Control icon="pause" label="controls:pause" onPress={video.pause} />
              ) : (
                <Control icon="play" label="controls:play" onPress={video.play} />
              )}
              <Text size="small" style={[styles.fill, styles.time]}>
                {`${formatTime(video.time)} / ${formatTime(video.length)}`}
              </Text>
              <Control
                icon={video.isMuted ? 'soundOff' : 'sound'}
                label={video.isMuted ? 'controls:unmute' : 'controls:mute'}
                onPress={() => video.mute(!video.isMuted)}
              />
              {/* A page in a browser can't turn the screen. */}
              {Platform.OS !== 'web' && (
                <Control
                  icon={isLandscape ? 'shrink' : 'enlarge'}
                  label={isLandscape ? 'controls:leaveWholeScreen' : 'controls:wholeScreen'}
                  onPress={() => {
                    hide();
                    toggleOrientation();
                  }}
                />
              )}
            </View>
          </View>
        </View>
      )}
    </View>
  );
}

const formatTime = (seconds: number) =>
  `${Math.floor(seconds / 60)}:${String(Math.floor(seconds % 60)).padStart(2, '0')}`;

type ControlProps = {
  icon: IconName;
  label: TextKey;
  color?: string;
  /** Gives the button a dark background, because it lies directly on the video. */
  isOnPicture?: boolean;
  onPress: () => void;
};

function Control({ icon, label, color = '#fff', isOnPicture, onPress }: ControlProps) {
  const { t } = useTranslation();
  return (
    <Touchable
      aria-label={t(label)}
      onPress={onPress}
      style={[styles.control, isOnPicture && styles.onPicture]}
    >
      <Icon name={icon} color={color} size={28} />
    </Touchable>
  );
}

type CloseButtonProps = { isCentred?: boolean; color?: string; onPress: () => void };

/** Closes the player while `PlayerControls`, which has its own back button, does not show. */
export const CloseButton = ({ isCentred, ...rest }: CloseButtonProps) => (
  <View pointerEvents="box-none" style={[styles.close, isCentred && styles.centred]}>
    <Control isOnPicture={isCentred} icon="close" label="controls:close" {...rest} />
  </View>
);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  middle: { alignItems: 'center', justifyContent: 'center' },
  controls: { justifyContent: 'space-between', padding: 8 },
  line: { flexDirection: 'row', alignItems: 'center' },
  footer: { paddingHorizontal: 8, borderRadius: 8, backgroundColor: '#000000aa' },
  time: { color: '#fff' },
  control: { alignItems: 'center', justifyContent: 'center', width: 48, height: 48 },
  onPicture: { borderRadius: 24, backgroundColor: '#000000aa' },
  close: { position: 'absolute', top: 8, left: 8, right: 8, alignItems: 'flex-start' },
  centred: { alignItems: 'center' },
});
