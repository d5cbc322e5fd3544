/*
 * Draws each hairstyle in two parts, because the head lies between them: Person paints `Back`
 * before the neck and clothes, and `Front` over the face. Both use the units of the head before
 * Person enlarges it, and both get the hair colour as a prop.
 */
import type { ComponentType } from 'react';
import { Circle, Path } from 'react-native-svg';

type HairProps = { colour: string };
/**
 * Person renders both parts without a check, so a style with no back hair uses `nothing`. If
 * `coversEars` is left out, the ears are drawn.
 */
type Hairstyle = { Back: ComponentType<HairProps>; Front: ComponentType<HairProps>; coversEars?: boolean };

const nothing = () => null;

const short: Hairstyle = {
  Back: nothing,
  Front: ({ colour }) => (
    <Path
      d="M55 61c-7-14-4-26 5-31 5-8 16-11 26-8 15 3 23 16 20 29-.5 4-1 7-2 10-2-2-3-6-3-11-9 1-19-1-27-8-4 5-9 8-15 9-1 4-1 8-4 10z"
      fill={colour}
    />
  ),
};

const long: Hairstyle = {
  coversEars: true,
  // The ends reach y = 114, which becomes about 120 on the body. The shoulders are painted later,
  // so the hair falls behind them.
  Back: ({ colour }) => (
    <Path
      d="M80 21c-24 0-33 17-33 39 0 24-3 40-9 54 10 8 74 8 84 0-6-14-9-30-9-54 0-22-9-39-33-39z"
      fill={colour}
    />
  ),
  Front: ({ colour }) => (
    <Path
      d="M54 66c-4-28 6-44 26-44s30 16 26 44c-4-6-6-13-7-20-11-1-20-5-25-11-2 9-9 14-16 17 0 5-1 10-4 14z"
      fill={colour}
    />
  ),
};

const bun: Hairstyle = {
  // The knot starts at y = 17 − 13 = 4, which the head transform turns into about −12. The drawing
  // needs that much room above the person.
  Back: ({ colour }) => (
    <>
      <Circle cx={80} cy={17} r={13} fill={colour} />
      <Path d="M80 24c-20 0-27 14-27 34l4 10h46l4-10c0-20-7-34-27-34z" fill={colour} />
    </>
  ),
  Front: ({ colour }) => (
    <Path
      d="M54 64c-5-26 6-41 26-41s31 15 26 41c-3-5-4-10-5-16-8-3-17-8-21-15-4 7-13 12-21 15-1 6-2 11-5 16z"
      fill={colour}
    />
  ),
};

const curly: Hairstyle = {
  // Each entry holds x, y and radius. Nine curls form a ring, and the large last circle fills the
  // space between them. The keys come from x and y, so no two circles may share a centre.
  Back: ({ colour }) => (
    <>
      {[
        [52, 74, 13],
        [46, 56, 14],
        [51, 38, 14],
        [65, 25, 14],
        [82, 20, 14],
        [98, 27, 14],
        [109, 40, 14],
        [114, 57, 14],
        [108, 74, 13],
        [80, 45, 32],
      ].map(([x, y, r]) => (
        <Circle key={`${x} ${y}`} cx={x} cy={y} r={r} fill={colour} />
      ))}
    </>
  ),
  Front: ({ colour }) => (
    <Path
      d="M54 60c0-22 10-34 26-34s26 12 26 34c-3-4-4-7-5-11-4 1-7-1-9-4-4 3-9 2-12-1-3 3-8 4-12 1-2 3-5 5-9 4-1 4-2 7-5 11z"
      fill={colour}
    />
  ),
};

const bob: Hairstyle = {
  coversEars: true,
  // The hair ends at about y = 90 on the body, above the shoulders, unlike the long style.
  Back: ({ colour }) => (
    <Path
      d="M80 21c-24 0-33 16-33 38 0 14-1 22-3 30 8 6 64 6 72 0-2-8-3-16-3-30 0-22-9-38-33-38z"
      fill={colour}
    />
  ),
  Front: ({ colour }) => (
    <Path
      d="M53 74c-5-33 6-52 27-52s32 19 27 52c-4-6-5-15-5-23-14 2-30 2-44 0 0 8-1 17-5 23z"
      fill={colour}
    />
  ),
};

/**
 * The whole style lies in `Front`, and the ears stay visible.
 */
const cropped: Hairstyle = {
  Back: nothing,
  Front: ({ colour }) => (
    <Path
      d="M55 60c-4-8-3-16 1-21 0-6 5-11 11-12 4-4 11-5 15-2 5-2 11 0 14 4 6 1 10 6 10 12 3 6 2 13-1 19-2-3-3-7-3-11-2-1-4-4-4-6-5 1-9 0-12-2-5 3-10 3-14 0-3 3-8 4-11 3 0 3-1 5-3 6 0 4-1 7-3 10z"
      fill={colour}
    />
  ),
};

const parted: Hairstyle = {
  Back: nothing,
  Front: ({ colour }) => (
    <Path
      d="M55 62c-6-12-5-26 4-33 4-7 14-10 25-7 16 0 25 14 21 30 0 4-1 7-3 10-1-4-2-8-2-12-12-1-25-6-31-15-4 6-8 10-11 14-1 5-2 9-3 13z"
      fill={colour}
    />
  ),
};

/**
 * The keys are the values that Person accepts as `hair`, so renaming one affects its callers.
 */
export const hairstyles = { short, cropped, parted, long, bun, curly, bob };

export type Hair = keyof typeof hairstyles;
