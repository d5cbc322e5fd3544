/** What the platform's messages carry. All values are texts. */
export type PushData = {
  /** "CHAMADA_ATIVA": a professional is calling. */
  status?: string;
  /** Set on the message that says that a call has ended. */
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
  /** The patient's profile as JSON, and the session that belongs to it: secrets. */
  dadosUsuario?: string;
  tokenPaciente?: string;
  [field: string]: unknown;
};

export type PushNotice = { title?: string; body?: string; data?: PushData };

export type PushMessage = { data?: PushData; notification?: PushNotice };

type Watch<Value> = (listener: (value: Value) => void) => () => void;

/** Whoever watches gets back what ends the watch. */
export type Push = {
  /** Tells the system that this app takes messages. */
  registerDevice(): Promise<void>;
  /** The push token, under which messages reach this device. Empty when it has none. */
  getToken(): Promise<string>;
  /** The next `getToken` makes a new one. */
  deleteToken(): Promise<void>;
  watchToken: Watch<string>;
  /** Messages that come while the app is in front. */
  watchMessages: Watch<PushMessage>;
  /** Messages whose notice the patient has tapped, the one that started the app included. */
  watchOpened: Watch<PushMessage>;
  /** Messages that come while the app is behind others or closed. Set while the entry loads, or they are lost. */
  handleInBackground(handler: (message: PushMessage) => Promise<void>): void;
};
