import type { ReactNode } from 'react';

/** One component in one state. */
export type Example = {
  /** Names the state, mostly by the properties that bring it about. */
  state: string;
  sample: ReactNode;
  /** Takes the whole line instead of standing beside the others. */
  isWide?: boolean;
  /** Drawings for dark ground. */
  isOnDark?: boolean;
};

export type Group = { name: string; about: string; examples: Example[] };

/** Components that come from one place. */
export type Section = { name: string; source: string; groups: Group[] };
