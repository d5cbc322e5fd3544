import type { DrawingProps } from '@/assets/kit/Canvas';
import { PhoneWithPerson, VideoCamera } from '@/assets/kit/devices';
import { Mug } from '@/assets/kit/household';
import { Clock, Plant, QuestionMark, SpeechBubble } from '@/assets/kit/office';
import { Person } from '@/assets/kit/Person';
import { At } from '@/assets/kit/place';
import { OnHill } from '@/assets/kit/Scene';
import { Waves } from '@/assets/kit/signs';
import { people } from '@/assets/professionals/people';

export const WaitingTime = (props: DrawingProps) => (
  <OnHill given={props}>
    <At x={18} y={78}>
      <Plant />
    </At>
    <At x={66} y={42} size={1.85}>
      <Clock />
    </At>
    <At x={162} y={84}>
      <Mug />
    </At>
  </OnHill>
);

/** Picture and network are tried before the call. */
export const ConnectionTest = (props: DrawingProps) => (
  <OnHill given={props}>
    <At x={22} y={72}>
      <VideoCamera />
    </At>
    <At x={80} y={12} size={1.95}>
      <PhoneWithPerson skin="tan" hair="long" hairColour="brown" wears="jumper" />
    </At>
    <At x={154} y={68} size={1.05}>
      <Waves />
    </At>
  </OnHill>
);

/** Asks whether the patient still waits. */
export const StillThere = (props: DrawingProps) => (
  <OnHill given={props}>
    <At x={16} y={62} size={1.05} turn={-4}>
      <SpeechBubble>
        <QuestionMark />
      </SpeechBubble>
    </At>
    <At x={48} y={10} size={0.78}>
      <Person {...people.nurse.woman} isWaving />
    </At>
  </OnHill>
);
