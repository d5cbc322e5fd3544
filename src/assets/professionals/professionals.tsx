/*
 * Offers one ready-made scene per profession, each with a fixed person between two objects. Every
 * component hands its props unchanged to `Scene` as `given`, and chooses only the person and the
 * objects. The looks are written out here and not read from `people`, so a change in that table
 * does not reach these drawings.
 */
import type { DrawingProps } from '@/assets/kit/Canvas';
import {
  Apple,
  Bottle,
  Dumbbell,
  Heart,
  Plaster,
  Shield,
  SoundWave,
  SunAndCloud,
  Thermometer,
  Tooth,
} from '@/assets/kit/care';
import { Stethoscope } from '@/assets/kit/clothes';
import { Clock, House, Paper, Plant, SpeechBubble } from '@/assets/kit/office';
import { Glasses, Person } from '@/assets/kit/Person';
import { BubbleWithHeart, Scene } from '@/assets/kit/Scene';

/**
 * The stethoscope follows the person so that it is painted over the coat. It gets no position, so
 * it relies on sharing the person's coordinates.
 */
export const Doctor = (props: DrawingProps) => (
  <Scene given={props} left={<Heart />} right={<Paper />}>
    <Person skin="brown" hair="curly" wears="coat" />
    <Stethoscope />
  </Scene>
);

export const Nurse = (props: DrawingProps) => (
  <Scene given={props} left={<Plaster />} right={<Thermometer />}>
    <Person skin="tan" hair="bun" hairColour="brown" wears="scrubs" />
  </Scene>
);

export const Psychologist = (props: DrawingProps) => (
  <Scene given={props} left={<Plant />} right={<BubbleWithHeart />}>
    <Person skin="light" hair="bob" hairColour="brown" wears="jumper" />
  </Scene>
);

/**
 * Has the same objects and looks as the woman of `partnerPsychologist` in the tables, so a change
 * to one has to be repeated in the other to keep them alike.
 */
export const BrandPsychologist = (props: DrawingProps) => (
  <Scene given={props} left={<SunAndCloud />} right={<BubbleWithHeart />}>
    <Person skin="deep" hair="long" wears="shirt" />
  </Scene>
);

/**
 * The glasses are passed as a child of `Person`, not beside it like the doctor's stethoscope,
 * which leaves it to `Person` where they are drawn.
 */
export const Psychiatrist = (props: DrawingProps) => (
  <Scene given={props} left={<SunAndCloud />} right={<Paper />}>
    <Person skin="light" hair="short" hairColour="grey" wears="coat">
      <Glasses />
    </Person>
  </Scene>
);

export const Nutritionist = (props: DrawingProps) => (
  <Scene given={props} left={<Apple />} right={<Bottle />}>
    <Person skin="light" hair="long" hairColour="chestnut" wears="coat" />
  </Scene>
);

export const Dentist = (props: DrawingProps) => (
  <Scene given={props} left={<Tooth />} right={<Shield />}>
    <Person skin="tan" hair="short" wears="scrubs" hasBeard />
  </Scene>
);

export const Physiotherapist = (props: DrawingProps) => (
  <Scene given={props} left={<Dumbbell />} right={<Clock />}>
    <Person skin="deep" hair="short" wears="scrubs" />
  </Scene>
);

/**
 * The sound wave is drawn in the bubble's own coordinates, so it moves along with the bubble
 * wherever the scene puts it.
 */
export const SpeechTherapist = (props: DrawingProps) => (
  <Scene
    given={props}
    left={<Paper />}
    right={
      <SpeechBubble>
        <SoundWave />
      </SpeechBubble>
    }
  >
    <Person skin="tan" hair="bob" wears="shirt" />
  </Scene>
);

export const SocialWorker = (props: DrawingProps) => (
  <Scene given={props} left={<House />} right={<BubbleWithHeart />}>
    <Person skin="brown" hair="bun" wears="jumper">
      <Glasses />
    </Person>
  </Scene>
);

export const HealthCoach = (props: DrawingProps) => (
  <Scene given={props} left={<Bottle />} right={<Dumbbell />}>
    <Person skin="light" hair="short" hairColour="chestnut" wears="jumper" />
  </Scene>
);
