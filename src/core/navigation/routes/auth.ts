import type { ChosenProfile } from '@/core/api/types';

export type LoginParams = {
  /** The part of the home screen that a link leads to. */
  path?: string;
};

export type MultiprofileParams = {
  /** Whether going back asks to leave the app. If false, it leads to the profile menu. */
  showModal?: boolean;
  /** Whether a sign-in has just returned the list of profiles. */
  fromLogin?: boolean;
  /** Whether the list may be outdated. Then it is shown only after a new sign-in has tried to renew it. */
  refreshMultiprofile?: boolean;
  /** Set by the profile menu. */
  labelPerfis?: string;
  labelSubtitle?: string;
  previous_screen?: string;
  way?: string;
};

export type TermsOfUseParams = {
  /** Whether only the login is below the terms. */
  backToLogin?: boolean;
  clinic?: ChosenProfile;
  /** The session of the profile that the patient has chosen from several. Missing after a link. */
  clinicToken?: string;
};

export type MfaParams = LoginParams & {
  fromMultiprofile?: boolean;
  fromLogin?: boolean;
  fromUseTerms?: boolean;
};

export type ChangePasswordParams = {
  /** Both are set if a mailed link has opened the screen. The token authorises the change. */
  URLType?: string;
  URLToken?: string;
  /** The login that the link was sent for. */
  email?: string;
};

/** The person that an activation screen is about: a dependant by their index in the list, otherwise the holder. */
export type ActivationPersonParams = { dependentAt?: number };

export type PersonalInformationParams = {
  /** Whether the patient confirms the data because the clinic wants it. Only then the CPF can be changed. */
  isFromBannerConfirmationData?: boolean;
  /** Whether the form was opened from a checkout that needs the patient's address. Then it leads back there. */
  isAboveCheckout?: boolean;
};

/** The screens of the sign-up, the activation, the sign-in and the profile menu. */
export type AuthRoutes = {
  UserActivation: undefined;
  SelectClinic: undefined;
  DataConfirmation: ActivationPersonParams | undefined;
  RegisterPassword: ActivationPersonParams | undefined;
  CodeConfirmation: ActivationPersonParams | undefined;
  DataConfirmationForm: ActivationPersonParams | undefined;
  BirthdayConfirmation: undefined;
  SelectDependents: undefined;
  SelectDependentAccount: { dependentAt: number };
  TermsConfirmation: undefined;
  ActivationSuccess: undefined;
  NewSignup: undefined;
  NewSignupFlow: undefined;
  UpdateSignupData: undefined;
  SignupSuccess: undefined;
  /** `mayExist`: the platform has not answered, so it may have created the account. */
  SignupFailure: { motive?: string; mayExist?: boolean } | undefined;
  Login: LoginParams | undefined;
  ForgotPassword: undefined;
  /** `modalConfirmation`: the patient's record has just been changed. */
  Profile: { modalConfirmation?: boolean } | undefined;
  ChangePassword: ChangePasswordParams | undefined;
  PersonalInformation: PersonalInformationParams | undefined;
  Multiprofile: MultiprofileParams | undefined;
  MFA: MfaParams | undefined;
  TermsOfUse: TermsOfUseParams | undefined;
  VerifyEmail: { email: string };
  /** `type`: "credit" for a credit card, anything else for a debit card. */
  AddCard: { type?: string } | undefined;
  MyCards: undefined;
};
