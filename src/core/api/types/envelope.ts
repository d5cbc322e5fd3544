/** The platform sends ids as numbers in some answers and as texts in others. */
export type Id = number | string;

export type ApiEnvelope<T = unknown> = {
  /** The platform's verdict. 200 means success, whatever the HTTP status is. */
  status: number;
  msg?: string;
  object?: T | null;
};

export type TokenRefreshAnswer = { accessToken?: string };
