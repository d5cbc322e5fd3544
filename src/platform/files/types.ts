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
  /** Saved under `filename` itself, with nothing added that makes it unique. */
  isNamed?: boolean;
};

type PageToSave = Pick<FileToDownload, 'isWanted'> & { name: string; html: string };

export type Files = {
  /**
   * Saves a file where the patient finds it again, and opens it. Rejects when that fails twice, and at once
   * for an address that is neither https nor the platform's own.
   */
  downloadFile(file: FileToDownload): Promise<void>;
  /**
   * Makes a PDF of a page, saves it where the patient finds it again, and opens it. A browser opens the page itself,
   * with its print dialog. Rejects when the PDF can't be written or opened.
   */
  saveAsPdf(page: PageToSave): Promise<void>;
  /** Private files go with the session of the patient, and so do the copies of documents that were read. */
  deletePrivateFiles(): Promise<void>;
};

/** The folder of downloads that all apps of a phone share. */
export type PublicDownloads = {
  hasPublicDownloads: boolean;
  /** Asks the patient where she has to allow it. */
  askForPublicDownloads(): Promise<boolean>;
};
