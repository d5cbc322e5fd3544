export type Settings = Readonly<Record<string, string | undefined>>;

/** Only web pages provide settings. Phones use the compiled ones. */
export const pageSettings: Settings = {};
