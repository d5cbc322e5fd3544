import { portraits } from '@/assets/professionals/Portrait';
import { type Brand, environment } from '@/core/environment';

const names: Record<Brand, { appName: string; appWhitelabel: string }> = {
  velmora: { appName: 'Velmora', appWhitelabel: 'Velmora' },
  orquilo: { appName: 'Orquilo', appWhitelabel: 'Tiravo' },
  sanlo: { appName: 'Sanlo', appWhitelabel: 'Sanlo' },
};

/** What distinguishes this build's brand from the others. `appType` is the switch that code asks. */
export const ThemeAssets = {
  appType: environment.brand,
  ...names[environment.brand],
  termsOfUse: environment.termsOfUseUrl,
  privacyPolicy: environment.privacyPolicyUrl,

  // Drawn while a professional has no photo.
  doctorImgWaitingRoom: portraits.doctor.man,
  doctorFemaleImgWaitingRoom: portraits.doctor.woman,
  doctorImgCallScreen: portraits.doctor.man,
  doctorFemaleCallScreen: portraits.doctor.woman,
};

export { brandColors } from './brandColors';
export { LogoImg, LogoImgWhite } from './logos';
export { ThemePalette } from './palette';
export type { Brand };
