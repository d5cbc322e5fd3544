/** Whatever a caller hands over: the screen does not rely on it. */
export type Open = Record<string, unknown> | undefined;
