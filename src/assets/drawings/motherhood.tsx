import type { ReactNode } from 'react';
import type { DrawingProps } from '@/assets/kit/Canvas';
import { Bottle, Heart } from '@/assets/kit/care';
import { Mug } from '@/assets/kit/household';
import { Calendar, Clock, Dots, Paper, Plant, QuestionMark, SpeechBubble } from '@/assets/kit/office';
import { Person, type PersonProps } from '@/assets/kit/Person';
import { At } from '@/assets/kit/place';
import { OnHill, Scene } from '@/assets/kit/Scene';
import { Badge } from '@/assets/kit/signs';

const mother: PersonProps = { skin: 'brown', hair: 'long', wears: 'shirt' };
const child: PersonProps = { skin: 'brown', hair: 'curly', wears: 'jumper' };

/** Two mothers who share their experience. */
export const MotherhoodTalk = (props: DrawingProps) => (
  <OnHill given={props}>
    <At x={4} y={34} size={0.63}>
      <Person {...mother} />
    </At>
    <At x={74} y={82} size={0.35}>
      <Person {...child} />
    </At>
    <At x={118} y={38} size={0.6}>
      <Person skin="light" hair="bun" hairColour="chestnut" wears="scrubs" />
    </At>
    <At x={88} y={6} size={0.9}>
      <SpeechBubble>
        <Dots />
      </SpeechBubble>
    </At>
  </OnHill>
);

export const MotherAtWork = (props: DrawingProps) => (
  <Scene given={props} left={<Paper />} right={<Bottle />}>
    <Person {...mother} />
  </Scene>
);

export const TiredMother = (props: DrawingProps) => (
  <Scene given={props} left={<Clock />} right={<Mug />}>
    <Person {...mother} hair="bun" />
  </Scene>
);

const Doubting = ({ given, beside }: { given: DrawingProps; beside: ReactNode }) => (
  <Scene
    given={given}
    left={beside}
    right={
      <SpeechBubble>
        <QuestionMark />
      </SpeechBubble>
    }
  >
    <Person {...mother} />
  </Scene>
);

/** A mother who asks herself whether to go back to work. */
export const MotherInDoubt = (props: DrawingProps) => <Doubting given={props} beside={<Calendar />} />;

export const ReadyForWork = (props: DrawingProps) => (
  <Scene given={props} left={<Calendar />} right={<Badge verdict="yes" />}>
    <Person {...mother} />
  </Scene>
);

export const HalfReadyForWork = (props: DrawingProps) => <Doubting given={props} beside={<Plant />} />;

/** A mother who stays with her child a little longer. */
export const NotYetAtWork = (props: DrawingProps) => (
  <OnHill given={props}>
    <At x={16} y={70} size={0.9}>
      <Mug />
    </At>
    <At x={42} y={10} size={0.78}>
      <Person {...mother} />
    </At>
    <At x={112} y={68} size={0.43}>
      <Person {...child} />
    </At>
    <At x={170} y={30} size={0.7}>
      <Heart />
    </At>
  </OnHill>
);
