/** The data of the platform's messages. All values are texts. */
export type PushData = {
  /** "CHAMADA_ATIVA": a professional is calling. */
  status?: string;
  /** Set if the message reports the end of a call. */
  chamadaEncerrada?: string;
  action?: string;
  idChamada?: string;
  idAtendimento?: string;
  idProfissional?: string;
  nomeProfissional?: string;
  registroProfissional?: string;
  sexoProfissional?: string;
  fotoProfissional?: string;
  urlFoto?: string;
  tokenChamada?: string;
  tipoMeeting?: string;
  zoomMeetingUrl?: string;
  /** Secrets: the patient's profile as JSON, and the session token that belongs to it. */
  dadosUsuario?: string;
  tokenPaciente?: string;
  [field: string]: unknown;
};

export type PushNotice = { title?: string; body?: string; data?: PushData };

export type PushMessage = { data?: PushData; notification?: PushNotice };

type Watch<Value> = (listener: (value: Value) => void) => () => void;

/** The `watch…` functions subscribe to changes. They return the unsubscribe function. */
export type Push = {
  /** Registers the app for push messages. */
  registerDevice(): Promise<void>;
  /** The push token, which messages for this device need. Empty if there is none. */
  getToken(): Promise<string>;
  /** Deletes the token. The next `getToken` creates a new one. */
  deleteToken(): Promise<void>;
  watchToken: Watch<string>;
  /** Messages that arrive while the app is in front. */
  watchMessages: Watch<PushMessage>;
  /** Messages whose notice the patient has tapped, including the one that started the app. */
  watchOpened: Watch<PushMessage>;
  /**
   * Handles messages that arrive while the app is in the background or closed. Has to be called while the entry file
   * loads, otherwise the messages are lost.
   */
  handleInBackground(handler: (message: PushMessage) => Promise<void>): void;
};
