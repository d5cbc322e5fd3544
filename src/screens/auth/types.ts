import type { ChosenProfile } from '@/core/api/types';

/** What the screens between the sign-in and the home are opened with. */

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
