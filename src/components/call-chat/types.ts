export type ChatRecord = {
  text: string;
  id: string;
  /** Set if the message announces a file. Its value has no meaning. */
  file?: string;
};

/** A message as the messaging service stores it. */
export type ChatMessage = {
  /** Time of publication in units of 100 ns since 1970. A string, because a number can't hold that many digits. */
  timetoken: string;
  /** Identity of the sender. */
  uuid: string;
  message: ChatRecord;
};

/** The part of the messaging client that the chat needs. */
export type ChatClient = { publish(message: { channel: string; message: ChatRecord }): unknown };
