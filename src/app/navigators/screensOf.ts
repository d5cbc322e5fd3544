import type { ComponentType } from 'react';

/** A table with a screen for every route of a stack. */
// biome-ignore lint/suspicious/noExplicitAny: each screen has props of its own type, so one type can't fit all of them.
export type ScreensOf<Routes> = { [Name in keyof Routes]-?: ComponentType<any> };

/** The routes of a stack with their screens, in the order of the table. */
export const entriesOf = <Routes extends object>(screens: ScreensOf<Routes>) =>
  Object.entries(screens) as [keyof Routes & string, ScreensOf<Routes>[keyof Routes]][];
