import { portraits } from '@/assets/professionals/Portrait';
import { type Brand, environment } from '@/core/environment';

const names: Record<Brand, { appName: string; appWhitelabel: string }> = {
  velmora: { appName: 'Velmora', appWhitelabel: 'Velmora' },
  orquilo: { appName: 'Orquilo', appWhitelabel: 'Tiravo' },
  sanlo: { appName: 'Sanlo', appWhitelabel: 'Sanlo' },
};

/** The names, documents and pictures of this build's brand. Code checks `appType` to distinguish the brands. */
export const ThemeAssets = {
  appType: environment.brand,
  ...names[environment.brand],
  termsOfUse: environment.termsOfUseUrl,
  privacyPolicy: environment.privacyPolicyUrl,

  // Shown if a professional has no photo.
  doctorImgWaitingRoom: portraits.doctor.man,
  doctorFemaleImgWaitingRoom: portraits.doctor.woman,
  doctorImgCallScreen: portraits.doctor.man,
  doctorFemaleCallScreen: portraits.doctor.woman,
};

export { brandColors } from './brandColors';
export { LogoImg, LogoImgWhite } from './logos';
export { ThemePalette } from './palette';
export type { Brand };
