import { createElement, useEffect, useRef } from 'react';
import { View } from 'react-native';
import type { AllowedDevices, CallDevices } from './types';

/** Whether the page may use these devices. To ask the patient, the page has to open them for a moment. */
async function canUse(wanted: MediaStreamConstraints): Promise<boolean> {
  try {
    const stream = await navigator.mediaDevices.getUserMedia(wanted);
    for (const track of stream.getTracks()) track.stop();
    return true;
  } catch {
    return false;
  }
}

async function request(): Promise<AllowedDevices> {
  // Asks for both at once. If that fails, tries each device, because only one may be refused or missing.
  if (await canUse({ video: true, audio: true })) return { camera: true, microphone: true };
  return { camera: await canUse({ video: true }), microphone: await canUse({ audio: true }) };
}

/**
 * Undefined if the browser does not say. Some browsers remember a permission for one visit, but report
 * it as undecided.
 */
async function isGranted(name: 'camera' | 'microphone'): Promise<boolean | undefined> {
  try {
    const { state } = await navigator.permissions.query({ name: name as PermissionName });
    return state === 'prompt' ? undefined : state === 'granted';
  } catch {
    return undefined;
  }
}

async function check(): Promise<AllowedDevices> {
  const [camera, microphone] = await Promise.all([isGranted('camera'), isGranted('microphone')]);
  return camera === undefined || microphone === undefined ? request() : { camera, microphone };
}

export const { requestCallDevices, checkCallDevices, reconsiderCallDevices, CameraPreview }: CallDevices = {
  requestCallDevices: request,

  checkCallDevices: check,

  // A page cannot open the browser's settings. It can only ask again.
  reconsiderCallDevices: request,

  CameraPreview({ label, style }) {
    const picture = useRef<HTMLVideoElement>(null);
    useEffect(() => {
      let isShown = true;
      let tracks: MediaStreamTrack[] = [];
      const stop = () => {
        for (const track of tracks) track.stop();
      };
      navigator.mediaDevices.getUserMedia({ video: { facingMode: 'user' } }).then(
        (stream) => {
          tracks = stream.getTracks();
          if (isShown && picture.current) picture.current.srcObject = stream;
          else stop();
        },
        // Without a picture the preview stays empty. The camera's own card shows the state.
        () => {},
      );
      return () => {
        isShown = false;
        stop();
      };
    }, []);

    return (
      <View style={style}>
        {createElement('video', {
          ref: picture,
          'aria-label': label,
          autoPlay: true,
          muted: true,
          playsInline: true,
          // Mirrored, because people know their own face from mirrors.
          style: {
            position: 'absolute',
            width: '100%',
            height: '100%',
            objectFit: 'cover',
            transform: 'scaleX(-1)',
          },
        })}
      </View>
    );
  },
};
