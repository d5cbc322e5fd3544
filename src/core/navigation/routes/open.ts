/** Any parameters. The screen does not rely on them. */
export type Open = Record<string, unknown> | undefined;
