import type { ReactNode } from 'react';

export type LogoColours = { first: string; second: string; accent: string; name: string; line: string };

/** A brand's logo, 44 high. The mark fills the first 42 of its width. */
export type LogoArt = {
  width: number;
  colours: LogoColours;
  mark: (colours: LogoColours) => ReactNode;
  /** The name of the brand and the small word below it. Both are outlines, so a logo never waits for a font. */
  name: string;
  line: { portuguese: string; other: string };
};
