export type FileToDownload = {
  url: string;
  /** What the patient knows the file as. */
  filename?: string;
  extension: string;
  key?: string | number;
  idAtendimento?: string | number;
};

export type Files = {
  /**
   * Saves a file where the patient finds it again, and opens it. Rejects when that fails twice. A long
   * download may go on after this has resolved.
   */
  downloadFile(file: FileToDownload): Promise<void>;
};
