import type { AuthRoutes } from '@/core/navigation';
import Login from '@/screens/auth/login/Login';
import { lazyScreen } from './lazyScreen';
import type { ScreensOf } from './screensOf';

/** The screens before the home screen, and those of the profile menu. */
export const authScreens: ScreensOf<AuthRoutes> = {
  UserActivation: lazyScreen(() => import('@/screens/activation/entry/UserActivation')),
  SelectClinic: lazyScreen(() => import('@/screens/activation/clinic-choice/SelectClinic')),
  DataConfirmation: lazyScreen(() => import('@/screens/activation/data-review/DataConfirmation')),
  RegisterPassword: lazyScreen(() => import('@/screens/activation/password/RegisterPassword')),
  CodeConfirmation: lazyScreen(() => import('@/screens/activation/contact-code/CodeConfirmation')),
  DataConfirmationForm: lazyScreen(() => import('@/screens/activation/data-correction/DataConfirmationForm')),
  BirthdayConfirmation: lazyScreen(() => import('@/screens/activation/birth-date/BirthdayConfirmation')),
  SelectDependents: lazyScreen(() => import('@/screens/activation/dependents/SelectDependents')),
  SelectDependentAccount: lazyScreen(() => import('@/screens/activation/dependents/SelectDependentAccount')),
  TermsConfirmation: lazyScreen(() => import('@/screens/activation/terms/TermsConfirmation')),
  ActivationSuccess: lazyScreen(() => import('@/screens/activation/success/ActivationSuccess')),
  NewSignup: lazyScreen(() => import('@/screens/sign-up/introduction/NewSignup')),
  NewSignupFlow: lazyScreen(() => import('@/screens/sign-up/shell/NewSignupFlow')),
  UpdateSignupData: lazyScreen(() => import('@/screens/sign-up/review/UpdateSignupData')),
  SignupSuccess: lazyScreen(() => import('@/screens/sign-up/result/SignupSuccess')),
  SignupFailure: lazyScreen(() => import('@/screens/sign-up/result/SignupFailure')),
  // Part of the main script, because it must open after a sign-out without a connection.
  Login: Login,
  ForgotPassword: lazyScreen(() => import('@/screens/auth/forgot-password/ForgotPassword')),
  Profile: lazyScreen(() => import('@/screens/profile/menu/ProfileMenu')),
  ChangePassword: lazyScreen(() => import('@/screens/auth/change-password/ChangePassword')),
  PersonalInformation: lazyScreen(() => import('@/screens/profile/record/PersonalInformation')),
  Multiprofile: lazyScreen(() => import('@/screens/auth/profile-choice/Multiprofile')),
  MFA: lazyScreen(() => import('@/screens/auth/second-factor/MFA')),
  TermsOfUse: lazyScreen(() => import('@/screens/auth/terms/TermsOfUse')),
  VerifyEmail: lazyScreen(() => import('@/screens/auth/forgot-password/VerifyEmail')),
  AddCard: lazyScreen(() => import('@/screens/profile/new-card/AddCardScreen')),
  MyCards: lazyScreen(() => import('@/screens/profile/cards/MyCards')),
};
