import { useKeyboardLayer } from 'kairu-app-components/shared';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Platform, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Unreachable } from '@/components/page/Unreachable';
import { useIsInFront } from '@/components/page/useIsInFront';
import type { PartnerVideo } from '@/core/api/types';
import { useBackGuard } from '@/core/navigation';
import { makeStyles } from '@/core/theme';
import { followDevice, lockLandscape, lockPortrait } from '@/platform/orientation';
import { pictureInPicture } from '@/platform/pictureInPicture';
import { useVideo, VideoPicture } from '@/platform/video';
import { bringToFront } from '@/platform/wakeUp';
import { handleVideoName } from './getStatus';
import { CloseButton, PlayerControls } from './PlayerControls';
import { useClosedWindow } from './useClosedWindow';

type Props = { video: PartnerVideo; onEnd: (video: PartnerVideo) => void; onClose: () => void };

const hasSystemControls = Platform.OS === 'ios';

/** Without a size, browsers show a video in its original size. */
const fullSize = { width: '100%', height: '100%' } as const;

/** Plays a video over the whole screen. */
export function Player({ video, onEnd, onClose }: Props) {
  const styles = useStyles();
  const [attempt, setAttempt] = useState(0);
  const [hasFailed, setHasFailed] = useState(false);
  useBackGuard(onClose);
  useKeyboardLayer(true, onClose);
  useCloseWhenCovered(onClose);

  return (
    <View role="dialog" aria-modal aria-label={handleVideoName(video.name)} style={styles.screen}>
      {hasFailed ? (
        <View style={styles.failure}>
          <Unreachable
            onRetry={() => {
              setHasFailed(false);
              setAttempt(attempt + 1);
            }}
          />
          <CloseButton onPress={onClose} color="#000" />
        </View>
      ) : (
        <VideoPlayback
          key={attempt}
          address={video.url}
          onEnd={() => onEnd(video)}
          onClose={onClose}
          onFailure={() => setHasFailed(true)}
        />
      )}
    </View>
  );
}

/** Closes the player when another screen comes to the front, so that no video goes on playing behind a call. */
function useCloseWhenCovered(close: () => void) {
  const isInFront = useIsInFront();
  const closePlayer = useEffectEvent(close);
  useEffect(() => {
    if (!isInFront) closePlayer();
  }, [isInFront]);
}

type VideoPlaybackProps = { address: string; onEnd: () => void; onClose: () => void; onFailure: () => void };

function VideoPlayback({ address, onEnd, onClose, onFailure }: VideoPlaybackProps) {
  const hasEnded = useRef(false);
  const isSmall = pictureInPicture.useIsSmall();
  const orientation = useOrientation();
  const pip = usePip();
  const video = useVideo(address, () => {
    if (hasEnded.current) return;
    hasEnded.current = true;
    if (isSmall) bringToFront();
    onEnd();
  });
  useClosedWindow(isSmall, video, onClose);
  const reportFailure = useEffectEvent(onFailure);
  useEffect(() => {
    if (video.step === 'failed') reportFailure();
  }, [video.step]);

  return (
    <>
      <VideoPicture video={video} hasControls={hasSystemControls} style={fullSize} />
      {hasSystemControls ? (
        <CloseButton isCentred onPress={onClose} />
      ) : (
        !isSmall && <PlayerControls video={video} {...orientation} pip={pip} onClose={onClose} />
      )}
    </>
  );
}

/** Turns the screen for the video, and back to portrait when the player closes in any way. */
function useOrientation() {
  const [isLandscape, setIsLandscape] = useState(false);
  useEffect(() => {
    if (hasSystemControls) followDevice();
    else if (isLandscape) lockLandscape();
    else lockPortrait();
  }, [isLandscape]);
  useEffect(() => () => void lockPortrait(), []);
  return { isLandscape, toggleOrientation: () => setIsLandscape(!isLandscape) };
}

/**
 * Returns a function that shrinks the app to a small window. The window is as large in landscape as in portrait. Its
 * width and height are shares of the screen in portrait.
 */
function usePip() {
  const { width, height } = useWindowDimensions();
  if (!pictureInPicture.isSupported) return undefined;
  return () =>
    pictureInPicture.enter({ width: 0.45 * Math.min(width, height), height: 0.12 * Math.max(width, height) });
}

const useStyles = makeStyles((colors) => ({
  screen: { ...StyleSheet.absoluteFill, backgroundColor: '#000' },
  failure: { flex: 1, paddingHorizontal: 16, backgroundColor: colors.common.white },
}));
