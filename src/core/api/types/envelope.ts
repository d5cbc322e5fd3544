/** The platform sends the same id as a number here and as its text there. */
export type Id = number | string;

export type ApiEnvelope<T = unknown> = {
  /** The platform's verdict; 200 means success, whatever the HTTP status was. */
  status: number;
  msg?: string;
  object?: T | null;
};

export type TokenRefreshAnswer = { accessToken?: string };
