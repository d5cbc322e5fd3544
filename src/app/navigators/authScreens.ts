import type { AuthRoutes } from '@/core/navigation';
import Login from '@/screens/auth/login/Login';
import { onFirstOpening } from './onFirstOpening';
import type { ScreensOf } from './screensOf';

/** The screens before the home screen, and those of the profile menu. */
export const authScreens: ScreensOf<AuthRoutes> = {
  UserActivation: onFirstOpening(() => import('@/screens/activation/entry/UserActivation')),
  SelectClinic: onFirstOpening(() => import('@/screens/activation/clinic-choice/SelectClinic')),
  DataConfirmation: onFirstOpening(() => import('@/screens/activation/data-review/DataConfirmation')),
  RegisterPassword: onFirstOpening(() => import('@/screens/activation/password/RegisterPassword')),
  CodeConfirmation: onFirstOpening(() => import('@/screens/activation/contact-code/CodeConfirmation')),
  DataConfirmationForm: onFirstOpening(
    () => import('@/screens/activation/data-correction/DataConfirmationForm'),
  ),
  BirthdayConfirmation: onFirstOpening(() => import('@/screens/activation/birth-date/BirthdayConfirmation')),
  SelectDependents: onFirstOpening(() => import('@/screens/activation/dependents/SelectDependents')),
  SelectDependentAccount: onFirstOpening(
    () => import('@/screens/activation/dependents/SelectDependentAccount'),
  ),
  TermsConfirmation: onFirstOpening(() => import('@/screens/activation/terms/TermsConfirmation')),
  ActivationSuccess: onFirstOpening(() => import('@/screens/activation/success/ActivationSuccess')),
  NewSignup: onFirstOpening(() => import('@/screens/sign-up/introduction/NewSignup')),
  NewSignupFlow: onFirstOpening(() => import('@/screens/sign-up/shell/NewSignupFlow')),
  UpdateSignupData: onFirstOpening(() => import('@/screens/sign-up/review/UpdateSignupData')),
  SignupSuccess: onFirstOpening(() => import('@/screens/sign-up/result/SignupSuccess')),
  SignupFailure: onFirstOpening(() => import('@/screens/sign-up/result/SignupFailure')),
  // Part of the main script, because it must open after a sign-out without a connection.
  Login: Login,
  ForgotPassword: onFirstOpening(() => import('@/screens/auth/forgot-password/ForgotPassword')),
  Profile: onFirstOpening(() => import('@/screens/profile/menu/ProfileMenu')),
  ChangePassword: onFirstOpening(() => import('@/screens/auth/change-password/ChangePassword')),
  PersonalInformation: onFirstOpening(() => import('@/screens/profile/record/PersonalInformation')),
  Multiprofile: onFirstOpening(() => import('@/screens/auth/profile-choice/Multiprofile')),
  MFA: onFirstOpening(() => import('@/screens/auth/second-factor/MFA')),
  TermsOfUse: onFirstOpening(() => import('@/screens/auth/terms/TermsOfUse')),
  VerifyEmail: onFirstOpening(() => import('@/screens/auth/forgot-password/VerifyEmail')),
  AddCard: onFirstOpening(() => import('@/screens/profile/new-card/AddCardScreen')),
  MyCards: onFirstOpening(() => import('@/screens/profile/cards/MyCards')),
};
