import { useState } from 'react';
import { t } from '@/core/i18n';

export type AppAlert = { title: string; msg: string };

export const noConnection = (): AppAlert => ({
  title: t('others:app.attention'),
  msg: t('others:app.noConnection'),
});
export const allowPermission = (): AppAlert => ({
  title: t('others:app.attention'),
  msg: t('others:app.allowPermission'),
});

/** The one alert that lies over the whole app; the latest reason takes the place of an earlier one. */
export function useAppAlert() {
  const [alert, setAlert] = useState<AppAlert>();
  return { alert, showAlert: setAlert, hideAlert: () => setAlert(undefined) };
}
