/** Any parameters. The screen does not rely on them. */
export type AnyParams = Record<string, unknown> | undefined;
