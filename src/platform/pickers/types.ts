export type PickedFile = {
  uri: string;
  name: string;
  mimeType: string;
  /** In bytes. */
  size: number;
};

/** Each picker resolves to null if the patient has chosen nothing. */
export type Pickers = {
  /** Picks a picture, a PDF or an office document. */
  pickDocument(): Promise<PickedFile | null>;
  /** Picks a photo from the library, and shrinks it to what a consultation needs. Rejects if it is no image. */
  pickPhoto(): Promise<PickedFile | null>;
  /** Takes a photo with the camera, and shrinks it in the same way. */
  takePhoto(): Promise<PickedFile | null>;
  /** Resolves to the content of a picked file in Base64. Rejects if the file cannot be read. */
  readFile(uri: string): Promise<string>;
};
