export type ChatRecord = {
  text: string;
  id: string;
  /** Marks the notice of a file; its value says nothing. */
  file?: string;
};

/** A message as the messaging service has kept it. */
export type ChatMessage = {
  /** When it was published, in units of 100 ns since 1970: more digits than a number holds. */
  timetoken: string;
  /** Who has published it. */
  uuid: string;
  message: ChatRecord;
};

/** The part of the messaging client that the chat needs. */
export type ChatClient = { publish(message: { channel: string; message: ChatRecord }): unknown };
