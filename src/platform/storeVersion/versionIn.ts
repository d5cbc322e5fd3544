/**
 * The stores have no API for this. One store shows the version after a word, the other has it in the
 * data of a script.
 */
const places = [/Vers(?:ão|ion|ión)\s+(\d+(?:\.\d+)+)/, /\[\[\["(\d+(?:\.\d+)+)"\]\]/];

export const versionIn = (page: string): string | undefined =>
  places.map((place) => place.exec(page)?.[1]).find((version) => version !== undefined);
