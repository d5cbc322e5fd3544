export type FileToDownload = {
  url: string;
  /** What the patient knows the file as. */
  filename?: string;
  extension: string;
  key?: string | number;
  idAtendimento?: string | number;
  /** Kept within the app, and only until the patient signs out. */
  isPrivate?: boolean;
  /** Asked once it is saved: a phone does not open it for whoever does something else by then. */
  isWanted?: () => boolean;
};

export type Files = {
  /**
   * Saves a file where the patient finds it again, and opens it. Rejects when that fails twice, and at once
   * for an address that is neither https nor the platform's own.
   */
  downloadFile(file: FileToDownload): Promise<void>;
  /** Private files go with the session of the patient, and so do the copies of documents that were read. */
  deletePrivateFiles(): Promise<void>;
};
