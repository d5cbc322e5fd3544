import type { VideoPlayer } from 'expo-video';
import type { ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type VideoState = {
  /** "failed": the video cannot be loaded or played. */
  step: 'loading' | 'ready' | 'failed';
  isPlaying: boolean;
  isMuted: boolean;
  /** In seconds. `length` is 0 until it is known. */
  time: number;
  length: number;
};

/** A video that starts playing as soon as it is opened. */
export type Video = VideoState & {
  play(): void;
  pause(): void;
  mute(isMuted: boolean): void;
  moveTo(time: number): void;
  player: VideoPlayer;
};

type PictureProps = {
  video: Video;
  /** Shows the system's own controls. */
  hasControls?: boolean;
  style?: StyleProp<ViewStyle>;
};

export type VideoPlatform = {
  useVideo(address: string, onEnd: () => void): Video;
  VideoPicture(props: PictureProps): ReactElement;
};
