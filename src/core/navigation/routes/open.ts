/** The parameters of a screen that is still to come. */
export type Open = Record<string, unknown> | undefined;
