import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect, useEffectEvent, useState } from 'react';
import { Platform } from 'react-native';
import type { VideoPlatform, VideoState } from './types';

/** How often (ms) the player's time is read. */
const tickMs = 250;

const start: VideoState = { step: 'loading', isPlaying: false, isMuted: false, time: 0, length: 0 };

export const { useVideo, VideoPicture }: VideoPlatform = {
  useVideo(address, onEnd) {
    const player = useVideoPlayer(address, (fresh) => {
      // On Android, picture-in-picture counts as the background.
      fresh.staysActiveInBackground = Platform.OS === 'android';
    });
    const [now, setNow] = useState(start);
    const reportEnd = useEffectEvent(onEnd);

    useEffect(() => {
      const read = () =>
        setNow((before) => ({
          ...before,
          isPlaying: player.playing,
          time: player.currentTime || 0,
          length: Number.isFinite(player.duration) ? player.duration : 0,
        }));
      const subscriptions = [
        player.addListener('statusChange', ({ status }) => {
          const step = status === 'error' ? 'failed' : status === 'readyToPlay' ? 'ready' : 'loading';
          setNow((before) => ({ ...before, step }));
        }),
        player.addListener('playingChange', ({ isPlaying }) =>
          setNow((before) => ({ ...before, isPlaying })),
        ),
        player.addListener('playToEnd', () => reportEnd()),
      ];
      const clock = setInterval(read, tickMs);
      player.play();
      return () => {
        clearInterval(clock);
        for (const listener of subscriptions) listener.remove();
      };
    }, [player]);

    return {
      ...now,
      player,
      play: () => player.play(),
      pause: () => player.pause(),
      mute(isMuted) {
        player.muted = isMuted;
        setNow((before) => ({ ...before, isMuted }));
      },
      moveTo(time) {
        player.currentTime = time;
        setNow((before) => ({ ...before, time }));
      },
    };
  },

  VideoPicture: ({ video, hasControls = false, style }) => (
    <VideoView
      player={video.player}
      nativeControls={hasControls}
      contentFit="contain"
      // A video with its own surface could cover the elements above it.
      surfaceType="textureView"
      // On Android the whole app becomes the small window instead.
      allowsPictureInPicture={Platform.OS === 'ios'}
      // The video fills the screen already, and the system's own full-screen mode would stay open after the video.
      fullscreenOptions={{ enable: false }}
      playsInline
      style={style}
    />
  ),
};
