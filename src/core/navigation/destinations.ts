import { waysEnum } from '@/core/codes/attendance';
import { tabNames } from './tabNames';

// Places that several screens lead to, as the second argument of `navigate('Home', …)` or `navigate('Auth', …)`.

export const startTab = () => ({ screen: 'BottomTabs', params: { screen: tabNames.start() } }) as const;

export const finishedAppointments = () =>
  ({ screen: 'BottomTabs', params: { screen: tabNames.appointments(), params: { index: 1 } } }) as const;

/** The form in which the patient confirms her personal data. */
export const personalDataForm = {
  screen: 'PersonalInformation',
  params: { isFromBannerConfirmationData: true },
} as const;

/** `showModal`: going back asks whether to leave the app; otherwise it leads to the profile menu. */
export const profileChoice = (showModal: boolean) =>
  ({
    screen: 'Multiprofile',
    params: { previous_screen: 'Login', way: waysEnum.MULTIPROFILE, showModal, fromLogin: true },
  }) as const;
