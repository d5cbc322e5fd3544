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
   * Saves a file where the patient finds it again, and opens it. Rejects when that fails twice, and at once
   * for an address that is neither https nor the platform's own.
   */
  downloadFile(file: FileToDownload): Promise<void>;
};
