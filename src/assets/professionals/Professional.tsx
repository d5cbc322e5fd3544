/*
 * Draws a professional in a scene, with everything looked up by profession. `surroundings` gives
 * the objects on both sides and the default sex, and `people` gives the looks of the person. Both
 * tables have the same keys, so a profession added to `people` does not compile until it has an
 * entry here too.
 */
import type { ReactElement } from 'react';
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
import { Clock, House, Paper, Plant, SpeechBubble } from '@/assets/kit/office';
import { Person } from '@/assets/kit/Person';
import { BubbleWithHeart, Scene } from '@/assets/kit/Scene';
import { type Profession, people, type Sex } from './people';

type Surroundings = {
  left: ReactElement;
  right: ReactElement;
  /** The person to draw while it is not known which professional will come. */
  defaultSex: Sex;
};

/**
 * These elements are created once, when the module loads, and are shared by all renderings. That
 * works because an element is only a description: the components in it run, and read their tints,
 * when they are rendered.
 */
const surroundings: Record<Profession, Surroundings> = {
  doctor: { left: <Heart />, right: <Paper />, defaultSex: 'woman' },
  nurse: { left: <Plaster />, right: <Thermometer />, defaultSex: 'woman' },
  psychologist: { left: <Plant />, right: <BubbleWithHeart />, defaultSex: 'woman' },
  partnerPsychologist: { left: <SunAndCloud />, right: <BubbleWithHeart />, defaultSex: 'woman' },
  psychiatrist: { left: <SunAndCloud />, right: <Paper />, defaultSex: 'man' },
  nutritionist: { left: <Apple />, right: <Bottle />, defaultSex: 'woman' },
  dentist: { left: <Tooth />, right: <Shield />, defaultSex: 'man' },
  physiotherapist: { left: <Dumbbell />, right: <Clock />, defaultSex: 'man' },
  speechTherapist: {
    left: <Paper />,
    right: (
      <SpeechBubble>
        <SoundWave />
      </SpeechBubble>
    ),
    defaultSex: 'woman',
  },
  socialWorker: { left: <House />, right: <BubbleWithHeart />, defaultSex: 'woman' },
  healthCoach: { left: <Bottle />, right: <Dumbbell />, defaultSex: 'man' },
};

/** The sex of the person that `Professional` draws by default. Used for a portrait that shows the same person. */
export const defaultSexOf = (profession: Profession) => surroundings[profession].defaultSex;

type Props = DrawingProps & { profession: Profession; sex?: Sex };

/** A professional between two typical things of the profession. */
export function Professional({ profession, sex, ...given }: Props) {
  const { left, right, defaultSex } = surroundings[profession];
  // A given `sex` wins over the default: a doctor without one is drawn as the woman with curly
  // hair, and with `man` as the man with short hair. The objects at the sides stay the same.
  return (
    <Scene given={given} left={left} right={right}>
      <Person {...people[profession][sex ?? defaultSex]} />
    </Scene>
  );
}
