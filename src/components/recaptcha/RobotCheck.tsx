import { useTranslation } from 'react-i18next';
import { environment } from '@/core/environment';
import type { useRobotCheck } from '@/flows/robot-check/useRobotCheck';
import { Recaptcha } from './Recaptcha';

/** Runs the check against robots while one is needed. Invisible unless the patient has to solve a challenge. */
export function RobotCheck({ check }: { check: ReturnType<typeof useRobotCheck> }) {
  const { t } = useTranslation();
  if (check.step !== 'challenge') return null;
  return (
    <Recaptcha
      {...check.recaptcha}
      siteKey={environment.recaptchaSiteKey}
      baseUrl={environment.webAppUrl}
      languageCode="pt-BR"
      cancelButtonText={t('auth:forgotPassword.cancel')}
    />
  );
}
