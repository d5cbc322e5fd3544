import type { ChosenProfile } from '@/core/api/types';
import { ThemeAssets } from '@/core/brand';
import { t } from '@/core/i18n';

/** Patients of "orquilo" outside Brazil see the well-being programme under another name. */
export const isWhiteLabel = ({ isBrasil }: Pick<ChosenProfile, 'isBrasil'>) =>
  ThemeAssets.appType === 'orquilo' && isBrasil !== true;

/** The names of the home tabs are the translated texts below their icons. */
export const tabNames = {
  start: () => t('others:routeScreens.start'),
  appointments: () => t('others:routeScreens.queries'),
  plus: (profile: Pick<ChosenProfile, 'isBrasil'>) =>
    t(isWhiteLabel(profile) ? 'others:routeScreens.tiravoPlus' : 'others:routeScreens.velmoraPlus'),
  support: () => t('others:routeScreens.support'),
};
