import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Platform } from 'react-native';
import { SlideNotificationModal } from '@/components/slide-notification-modal/SlideNotificationModal';
import { ThemeAssets } from '@/core/brand';
import { askForDisplayOverOtherAppsPermission } from '@/platform/wakeUp';
import { useAppDispatch, useAppSelector } from '@/store';
import { selectOverlayPermission, storeOverlayPermission } from '@/store/slices/overlayPermission';

/** How long (ms) the login is shown before the question opens. */
const questionDelay = 3000;

/** Asks for the permission to show calls over other apps. Only Android has it, and only one brand asks for it. */
export const OverlayPermission =
  Platform.OS === 'android' && ThemeAssets.appType === 'velmora' ? PermissionQuestion : () => null;

function PermissionQuestion() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const isGranted = useAppSelector(selectOverlayPermission);
  const isInFront = useIsFocused();
  const [step, setStep] = useState<'waiting' | 'asking' | 'answered'>('waiting');

  useEffect(() => {
    if (isGranted || !isInFront || step !== 'waiting') return;
    const timer = setTimeout(() => setStep('asking'), questionDelay);
    return () => clearTimeout(timer);
  }, [isGranted, isInFront, step]);

  async function allow() {
    try {
      dispatch(storeOverlayPermission(await askForDisplayOverOtherAppsPermission()));
      setStep('answered');
    } catch {
      // The question stays open, so that the patient can try again.
      dispatch(storeOverlayPermission(false));
    }
  }

  return (
    <SlideNotificationModal
      visible={isInFront && step === 'asking'}
      titleButton1={t('auth:login.allow')}
      onPress2={allow}
      titleButton2={t('auth:login.notNow')}
      onPress1={() => setStep('answered')}
    />
  );
}
