/** Which version of the app a store page offers; undefined where that can't be read. */
export type ReadStoreVersion = (page: string) => Promise<string | undefined>;
