import type { DrawingProps } from '@/assets/kit/Canvas';
import { Heart } from '@/assets/kit/care';
import { Microphone, PhoneWithPerson, VideoCamera } from '@/assets/kit/devices';
import { Router } from '@/assets/kit/household';
import { Plant } from '@/assets/kit/office';
import { Person } from '@/assets/kit/Person';
import { Certificate, Pen } from '@/assets/kit/papers';
import { At } from '@/assets/kit/place';
import { OnHill, Scene } from '@/assets/kit/Scene';
import { Waves } from '@/assets/kit/signs';
import { people } from '@/assets/professionals/people';

// The tips of the guide before a consultation by video.

export const GoodConnection = (props: DrawingProps) => (
  <OnHill given={props}>
    <At x={20} y={80}>
      <Plant />
    </At>
    <At x={82} y={44} size={1.1}>
      <Waves />
    </At>
    <At x={67} y={84} size={1.1}>
      <Router />
    </At>
    <At x={170} y={78}>
      <PhoneWithPerson {...people.doctor.woman} />
    </At>
  </OnHill>
);

export const Kindness = (props: DrawingProps) => (
  <OnHill given={props}>
    <At x={20} y={36} size={0.61}>
      <Person {...people.doctor.woman} />
    </At>
    <At x={102} y={36} size={0.61}>
      <Person skin="tan" hair="short" hairColour="brown" wears="shirt" />
    </At>
    <At x={97} y={22} size={0.55}>
      <Heart />
    </At>
  </OnHill>
);

export const CameraAndMicrophone = (props: DrawingProps) => (
  <Scene given={props} left={<VideoCamera />} right={<Microphone />}>
    <Person skin="deep" hair="bun" wears="shirt" hasHeadset />
  </Scene>
);

export const Certificates = (props: DrawingProps) => (
  <OnHill given={props}>
    <At x={74} y={50} size={1.75} turn={-4}>
      <Certificate />
    </At>
    <At x={182} y={68}>
      <Pen />
    </At>
  </OnHill>
);
