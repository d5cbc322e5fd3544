/** The version of the app that a store page offers. Undefined if it cannot be read. */
export type ReadStoreVersion = (page: string) => Promise<string | undefined>;
