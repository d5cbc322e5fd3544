import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useInTurn } from '@/components/page/useInTurn';
import { ModalNoShow } from '@/components/shell-notices/ModalNoShow';
import { UpdateModal } from '@/components/shell-notices/UpdateModal';
import { hasNewVersion } from '@/flows/app-store/hasNewVersion';
import { selectIsWaiting } from '@/flows/queue/isWaiting';
import { initZendesk } from '@/flows/support/initZendesk';
import { useAppSelector } from '@/store';
import { selectIsSigningIn } from '@/store/slices/auth';
import { AppointmentNotices } from './AppointmentNotices';
import { useNoShow } from './useNoShow';

const texts = 'components:bottomTab';

const wordings = {
  recent: { title: `${texts}.areYouThere`, text: `${texts}.goToWaitingRoom`, action: `${texts}.goBack` },
  earlier: {
    title: `${texts}.maDeYourQuery`,
    text: `${texts}.goToWaitingRoom`,
    action: `${texts}.maDeYourQueryNow`,
  },
  repeated: { title: `${texts}.queryNow`, text: `${texts}.weSeeYouTry`, action: `${texts}.goBack` },
} as const;

/** The notices of the home screen, one at a time: a missed call, a new version, then changed appointments. */
export function ShellNotices() {
  const { t } = useTranslation();
  const isInFront = useIsFocused();
  const isSigningIn = useAppSelector(selectIsSigningIn);
  const isWaiting = useAppSelector(selectIsWaiting);
  const { kind, isEntering, goBackIntoQueue, close } = useNoShow();
  const [isUpdateOffered, setIsUpdateOffered] = useState(false);
  useEffect(() => void hasNewVersion().then(setIsUpdateOffered), []);

  const wanted = kind && !isWaiting ? 'noShow' : isUpdateOffered ? 'update' : undefined;
  const shown = useInTurn(isInFront && !isSigningIn ? wanted : undefined);
  const { title, text, action } = wordings[kind ?? 'recent'];
  const closeUpdate = () => setIsUpdateOffered(false);

  return (
    <>
      <ModalNoShow
        isVisible={shown === 'noShow'}
        title={t(title)}
        text={t(text)}
        firstButtonText={t(action)}
        firstButtonCallback={goBackIntoQueue}
        isFirstButtonBusy={isEntering}
        secondButtonText={kind === 'repeated' ? t('others:routeScreens.support') : undefined}
        secondButtonCallback={() => initZendesk()}
        closeButtonCallback={close}
      />
      <UpdateModal showUpdateModal={shown === 'update'} notNow={closeUpdate} closeModal={closeUpdate} />
      <AppointmentNotices isBlocked={wanted !== undefined || shown !== undefined} />
    </>
  );
}
