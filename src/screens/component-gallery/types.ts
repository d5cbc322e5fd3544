import type { ReactNode } from 'react';

/** One component in one state. */
export type Example = {
  /** The name of the state, mostly the props that cause it. */
  state: string;
  sample: ReactNode;
  /** Whether the example takes the full width instead of sharing a line with others. */
  isWide?: boolean;
  /** Whether the example needs a dark background. */
  isOnDark?: boolean;
};

export type Group = { name: string; about: string; examples: Example[] };

/** The components from one source folder. */
export type Section = { name: string; source: string; groups: Group[] };
