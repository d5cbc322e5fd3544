import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { AllowedDevices } from '@/platform/callDevices/types';
import { Banner } from './Banner';
import type { ConnectionStatus } from './useConnectionTest';

type Props = {
  connection: ConnectionStatus;
  /** Undefined while the patient is being asked. */
  allowed?: AllowedDevices;
  openSettings: () => void;
};

const texts = 'home:chooseAttendance.callTest';
const warnings = {
  instable: `${texts}.instableSignal`,
  noConnection: `${texts}.noConnectionTyAgain`,
} as const;

/** What the patient should know before she goes on. */
export function Banners({ connection, allowed, openSettings }: Props) {
  const { t } = useTranslation();
  const [read, setRead] = useState<ConnectionStatus>();
  // Whoever loses the connection a second time is told a second time.
  if (read && read !== connection) setRead(undefined);
  const close = () => setRead(connection);
  const warning =
    connection === 'instable' || connection === 'noConnection' ? warnings[connection] : undefined;

  return (
    <>
      {warning && !read && (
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
