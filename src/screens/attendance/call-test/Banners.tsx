import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { AllowedDevices } from '@/platform/callDevices/types';
import { Banner } from './Banner';
import type { ConnectionStatus } from './useConnectionTest';

type Props = {
  connection: ConnectionStatus;
  /** Undefined until the patient has answered the permission requests. */
  allowed?: AllowedDevices;
  openSettings: () => void;
};

const texts = 'home:chooseAttendance.callTest';
const warnings = {
  instable: `${texts}.instableSignal`,
  noConnection: `${texts}.noConnectionTyAgain`,
} as const;

/** Warnings about the connection and about blocked devices. */
export function Banners({ connection, allowed, openSettings }: Props) {
  const { t } = useTranslation();
  const [closedFor, setClosedFor] = useState<ConnectionStatus>();
  // A new status makes a closed warning visible again, so that a second connection loss is reported, too.
  if (closedFor && closedFor !== connection) setClosedFor(undefined);
  const close = () => setClosedFor(connection);
  const warning =
    connection === 'instable' || connection === 'noConnection' ? warnings[connection] : undefined;

  return (
    <>
      {warning && !closedFor && (
        <Banner
          message={t(warning)}
          action={{ label: t(`${texts}.okUnderstand`), onPress: close }}
          onClose={close}
        />
      )}
      {allowed && !(allowed.camera && allowed.microphone) && (
        <Banner
          message={t(allowed.microphone ? `${texts}.cameraOff` : `${texts}.cameraAndMicrophone`)}
          action={{ label: t(`${texts}.config`), onPress: openSettings }}
        />
      )}
    </>
  );
}
