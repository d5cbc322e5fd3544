export type PickedFile = {
  uri: string;
  name: string;
  mimeType: string;
  /** In bytes. */
  size: number;
};

/** Each answers null when the patient has chosen nothing. */
export type Pickers = {
  /** A picture, a PDF, or a document of an office program. */
  pickDocument(): Promise<PickedFile | null>;
  /** From the photo library, shrunk to what a consultation needs. Rejects if the file can't be drawn. */
  pickPhoto(): Promise<PickedFile | null>;
  /** With the camera, shrunk as well. */
  takePhoto(): Promise<PickedFile | null>;
  /** The content of a picked file, in Base64. Rejects when it can't be read. */
  readFile(uri: string): Promise<string>;
};
