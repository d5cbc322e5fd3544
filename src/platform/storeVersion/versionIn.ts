/** The stores have no interface for this: one writes it behind a word, the other into the data of its script. */
const places = [/Vers(?:ão|ion|ión)\s+(\d+(?:\.\d+)+)/, /\[\[\["(\d+(?:\.\d+)+)"\]\]/];

export const versionIn = (page: string): string | undefined =>
  places.map((place) => place.exec(page)?.[1]).find((version) => version !== undefined);
