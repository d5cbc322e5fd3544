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
  usually: Sex;
};

const surroundings: Record<Profession, Surroundings> = {
  doctor: { left: <Heart />, right: <Paper />, usually: 'woman' },
  nurse: { left: <Plaster />, right: <Thermometer />, usually: 'woman' },
  psychologist: { left: <Plant />, right: <BubbleWithHeart />, usually: 'woman' },
  partnerPsychologist: { left: <SunAndCloud />, right: <BubbleWithHeart />, usually: 'woman' },
  psychiatrist: { left: <SunAndCloud />, right: <Paper />, usually: 'man' },
  nutritionist: { left: <Apple />, right: <Bottle />, usually: 'woman' },
  dentist: { left: <Tooth />, right: <Shield />, usually: 'man' },
  physiotherapist: { left: <Dumbbell />, right: <Clock />, usually: 'man' },
  speechTherapist: {
    left: <Paper />,
    right: (
      <SpeechBubble>
        <SoundWave />
      </SpeechBubble>
    ),
    usually: 'woman',
  },
  socialWorker: { left: <House />, right: <BubbleWithHeart />, usually: 'woman' },
  healthCoach: { left: <Bottle />, right: <Dumbbell />, usually: 'man' },
};

/** The sex of the person that the larger drawing shows by default, for a portrait with the same face. */
export const usualSex = (profession: Profession) => surroundings[profession].usually;

type Props = DrawingProps & { profession: Profession; sex?: Sex };

/** A professional between two typical things of the profession. */
export function Professional({ profession, sex, ...given }: Props) {
  const { left, right, usually } = surroundings[profession];
  return (
    <Scene given={given} left={left} right={right}>
      <Person {...people[profession][sex ?? usually]} />
    </Scene>
  );
}
