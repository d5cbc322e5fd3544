import type { ChosenProfile } from '@/core/api/types';

export type LoginParams = {
  /** Where in the home a link wants to lead. */
  path?: string;
};

export type MultiprofileParams = {
  /** Going back asks whether to leave the app. False: it leads to the profile menu. */
  showModal?: boolean;
  /** A sign-in has just brought the list. */
  fromLogin?: boolean;
  /** The list may be old: it is held back until a new sign-in could renew it. */
  refreshMultiprofile?: boolean;
  /** Set by the profile menu. */
  labelPerfis?: string;
  labelSubtitle?: string;
  previous_screen?: string;
  way?: string;
};

export type TermsOfUseParams = {
  /** Nothing but the login lies behind the terms. */
  backToLogin?: boolean;
  clinic?: ChosenProfile;
  /** The session that was picked from several; a link brings none. */
  clinicToken?: string;
};

export type MfaParams = LoginParams & {
  fromMultiprofile?: boolean;
  fromLogin?: boolean;
  fromUseTerms?: boolean;
};

export type ChangePasswordParams = {
  /** Set when a mailed link has led here, and with it the token that the link allows the change with. */
  URLType?: string;
  URLToken?: string;
  /** The login that the link is for. */
  email?: string;
};

/** Whose data a screen of the activation is about: a dependant by his place in the list, otherwise the holder. */
export type ActivationPersonParams = { dependentAt?: number };

export type PersonalInformationParams = {
  /** The clinic wants her data confirmed, and takes another CPF from her. */
  isFromBannerConfirmationData?: boolean;
  /** The form lies above a checkout that misses her address, and leads back there. */
  isAboveCheckout?: boolean;
};

/** Sign-up, activation, sign-in, and what the profile menu leads to. */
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
  /** `mayExist`: the platform has not answered, and may have created the account. */
  SignupFailure: { motive?: string; mayExist?: boolean } | undefined;
  Login: LoginParams | undefined;
  ForgotPassword: undefined;
  /** `modalConfirmation`: her record has just been changed. */
  Profile: { modalConfirmation?: boolean } | undefined;
  ChangePassword: ChangePasswordParams | undefined;
  PersonalInformation: PersonalInformationParams | undefined;
  Multiprofile: MultiprofileParams | undefined;
  MFA: MfaParams | undefined;
  TermsOfUse: TermsOfUseParams | undefined;
  VerifyEmail: { email: string };
  /** "credit", or else a debit card. */
  AddCard: { type?: string } | undefined;
  MyCards: undefined;
};
