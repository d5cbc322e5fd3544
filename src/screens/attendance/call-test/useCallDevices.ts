import { useEffect, useState } from 'react';
import { watchAppState } from '@/platform/appState';
import { checkCallDevices, reconsiderCallDevices, requestCallDevices } from '@/platform/callDevices';
import type { AllowedDevices } from '@/platform/callDevices/types';
import { useAppSelector } from '@/store';
import { selectCallTest } from '@/store/slices/callTest';
import { deviceStatuses } from './deviceStatuses';

const noDevices: AllowedDevices = { camera: false, microphone: false };

/** The system's permissions for camera and microphone, and whether both are switched on for the call. */
export function useCallDevices() {
  const { activeCamera = true, activeMicrophone = true } = useAppSelector(selectCallTest);
  const [isOn, setIsOn] = useState({ camera: activeCamera, microphone: activeMicrophone });
  const [allowed, setAllowed] = useState<AllowedDevices>();
  const isRefused = allowed !== undefined && !(allowed.camera && allowed.microphone);

  useEffect(() => {
    requestCallDevices().then(setAllowed);
  }, []);

  // When the patient returns to the app, the permissions may have changed in the system's settings.
  useEffect(() => {
    if (!isRefused) return;
    return watchAppState((phase) => {
      if (phase === 'active') checkCallDevices().then(setAllowed);
    });
  }, [isRefused]);

  return {
    isOn,
    hasAnswered: allowed !== undefined,
    allowed: allowed ?? noDevices,
    ...deviceStatuses(allowed ?? noDevices, isOn),
    handleCamera: () => setIsOn((before) => ({ ...before, camera: !before.camera })),
    handleMicrophone: () => setIsOn((before) => ({ ...before, microphone: !before.microphone })),
    openSettings: () => reconsiderCallDevices().then(setAllowed),
  };
}
