import type { ComponentType } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** The devices that the app may use in a call. */
export type AllowedDevices = { camera: boolean; microphone: boolean };

export type CallDevices = {
  /** Asks the patient for camera and microphone, unless that is already decided. */
  requestCallDevices(): Promise<AllowedDevices>;
  /** The present permissions. Asks the patient only if the browser does not report them. */
  checkCallDevices(): Promise<AllowedDevices>;
  /** Opens the place where the patient can change a refusal. Resolves to the permissions after that. */
  reconsiderCallDevices(): Promise<AllowedDevices>;
  /** The live picture of the front camera, without sound. Needs the permission. */
  CameraPreview: ComponentType<{ label: string; style?: StyleProp<ViewStyle> }>;
};
