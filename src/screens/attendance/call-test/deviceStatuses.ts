import type { AllowedDevices } from '@/platform/callDevices/types';

export type DeviceStatus = 'active' | 'disabled' | 'blocked';

/** How camera and microphone stand, by what the system allows and what the patient has switched on. */
export function deviceStatuses(
  { camera, microphone }: AllowedDevices,
  isOn: AllowedDevices,
): Record<keyof AllowedDevices, DeviceStatus> {
  const statusOf = (isAllowed: boolean, isSwitchedOn: boolean) => {
    if (!isAllowed) return 'blocked';
    return isSwitchedOn ? 'active' : 'disabled';
  };
  return {
    // Nobody can consult without being heard, so a picture alone is of no use.
    camera: statusOf(camera && microphone, isOn.camera),
    microphone: statusOf(microphone, isOn.microphone),
  };
}
