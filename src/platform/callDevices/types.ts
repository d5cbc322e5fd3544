import type { ComponentType } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** What the app may use in a call. */
export type AllowedDevices = { camera: boolean; microphone: boolean };

export type CallDevices = {
  /** Asks the patient for camera and microphone, unless that is decided. */
  requestCallDevices(): Promise<AllowedDevices>;
  /** The same without a question, wherever the system tells what was decided. */
  checkCallDevices(): Promise<AllowedDevices>;
  /** Leads to where a refusal can be taken back, and answers what holds by then. */
  reconsiderCallDevices(): Promise<AllowedDevices>;
  /** The live picture of the camera that looks at the patient, without sound. It needs the permission. */
  CameraPreview: ComponentType<{ label: string; style?: StyleProp<ViewStyle> }>;
};
