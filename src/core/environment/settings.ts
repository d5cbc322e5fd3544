export type Settings = Readonly<Record<string, string | undefined>>;

/** Only a web page brings settings of its own; a phone has those that were compiled in. */
export const pageSettings: Settings = {};
