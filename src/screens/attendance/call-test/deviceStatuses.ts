import type { AllowedDevices } from '@/platform/callDevices/types';

export type DeviceStatus = 'active' | 'disabled' | 'blocked';

/**
 * The status of camera and microphone. Depends on the system's permissions and on what the patient has switched on.
 */
export function deviceStatuses(
  { camera, microphone }: AllowedDevices,
  isOn: AllowedDevices,
): Record<keyof AllowedDevices, DeviceStatus> {
  const statusOf = (isAllowed: boolean, isSwitchedOn: boolean) => {
    if (!isAllowed) return 'blocked';
    return isSwitchedOn ? 'active' : 'disabled';
  };
  return {
    // A consultation needs sound. Without the microphone, the camera counts as blocked, too.
    camera: statusOf(camera && microphone, isOn.camera),
    microphone: statusOf(microphone, isOn.microphone),
  };
}
