import { PermissionsAndroid, Platform } from 'react-native';
import { t } from '@/core/i18n';
import type { PublicDownloads } from './types';

const version = Number(Platform.Version);

/**
 * Whether the patient has to allow the use of the shared download folder, as until Android 9. Android 10 never allows
 * it, Android 11 always does.
 */
const hasToAsk = version <= 28;

const texts = 'screens:oqPartnersContent.maternalOptionsContainer.supportOptions.template';

export const { hasPublicDownloads, askForPublicDownloads }: PublicDownloads = {
  hasPublicDownloads: version >= 30,
  async askForPublicDownloads() {
    if (!hasToAsk) return version >= 30;
    const answer = await PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS.WRITE_EXTERNAL_STORAGE, {
      title: t(`${texts}.permissionTitle`),
      message: t(`${texts}.permissionBody`),
      buttonNeutral: t(`${texts}.askLater`),
      buttonNegative: t(`${texts}.cancel`),
      buttonPositive: t(`${texts}.ok`),
    });
    return answer === PermissionsAndroid.RESULTS.GRANTED;
  },
};
