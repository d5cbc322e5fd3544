/*
 * Turns whole modules of drawings into gallery groups. A namespace import makes the exports of a
 * module an object, which `groupOf` walks, so a new drawing exported there appears without a
 * change here. The pictures of people are built separately, from the keys of `people`. Both paths
 * wrap each picture in `ThemedSvgImage` and end in the one exported array.
 */
import * as app from '@/assets/drawings/app';
import * as appointments from '@/assets/drawings/appointments';
import * as cards from '@/assets/drawings/cards';
import * as careTeam from '@/assets/drawings/careTeam';
import * as connection from '@/assets/drawings/connection';
import * as guide from '@/assets/drawings/guide';
import * as home from '@/assets/drawings/home';
import * as motherhood from '@/assets/drawings/motherhood';
import * as rating from '@/assets/drawings/rating';
import * as signUp from '@/assets/drawings/signUp';
import * as support from '@/assets/drawings/support';
import * as triage from '@/assets/drawings/triage';
import * as waiting from '@/assets/drawings/waiting';
import * as wellBeing from '@/assets/drawings/wellBeing';
import type { Drawing } from '@/assets/kit/Canvas';
import { Portrait } from '@/assets/professionals/Portrait';
import { Professional } from '@/assets/professionals/Professional';
import { type Profession, people } from '@/assets/professionals/people';
import { ThemedSvgImage } from '@/core/theme';
import type { Example, Group } from '../types';

/**
 * The name of the export becomes the caption. `Art` needs its capital letter, since JSX takes a
 * lower-case tag for a built-in element. Where a caller spreads two modules into one object, an
 * export name that occurs in both keeps only the drawing of the later module.
 */
const groupOf = (name: string, drawings: Record<string, Drawing>): Group => ({
  name,
  about: 'Each drawing is as high as in a card or a sheet.',
  examples: Object.entries(drawings).map(([state, Art]) => ({
    state,
    sample: <ThemedSvgImage svg={<Art height={140} />} />,
  })),
});

/**
 * `Object.keys` returns plain strings, so the cast restores the type. It holds only while the keys
 * of `people` are exactly professions.
 */
const professions = Object.keys(people) as Profession[];

/**
 * The two `flatMap` calls flatten the nested lists into one: each profession gives a woman and a
 * man, and each of these a full figure and a portrait. Three professions would give 3 × 2 × 2 = 12
 * examples.
 */
const professionals: Group = {
  name: 'Professional, Portrait',
  about: 'The same two people represent a profession on all screens.',
  examples: professions.flatMap((profession) =>
    (['woman', 'man'] as const).flatMap((sex): Example[] => {
      // Shared by both pictures, so the portrait always stands next to the same person at the same
      // height.
      const who = { profession, sex, height: 120 };
      return [
        { state: `${profession}, ${sex}`, sample: <ThemedSvgImage svg={<Professional {...who} />} /> },
        { state: 'Portrait', sample: <ThemedSvgImage svg={<Portrait {...who} />} /> },
      ];
    }),
  ),
};

/**
 * The section of drawings takes this array as its complete list of groups, so a group that is
 * missing here does not appear there.
 */
export const illustrations: Group[] = [
  groupOf('Drawings of appointments', appointments),
  groupOf('Drawings of waiting', { ...waiting, ...connection }),
  groupOf('Drawings of triage', triage),
  groupOf('Drawings of the guide', guide),
  groupOf('Drawings of a new account', signUp),
  groupOf('Drawings of cards', cards),
  groupOf('Drawings of support and rating', { ...rating, ...support }),
  groupOf('Drawings of the home', { ...home, ...app, ...careTeam }),
  groupOf('Drawings of well-being', { ...wellBeing, ...motherhood }),
  professionals,
];
