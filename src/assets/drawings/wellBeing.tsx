/*
 * Builds pictures about well-being from shared shapes and people. Scene offers three fixed places:
 * small things left and right at 0.9, and the children in the middle at 48, 10 with a size of
 * 0.78. Pictures that need other places use OnHill, and those with a field of their own use
 * Canvas. The props go on unchanged as `given`, so colours set by the caller reach the shapes
 * through the context of Canvas.
 */
import { Path } from 'react-native-svg';
import { Canvas, type DrawingProps } from '@/assets/kit/Canvas';
import { Bottle, Dumbbell, Heart, Shield, SoundWave, SunAndCloud } from '@/assets/kit/care';
import { Clock, House, Paper, Phone, Plant, SpeechBubble } from '@/assets/kit/office';
import { Person } from '@/assets/kit/Person';
import { Clipboard } from '@/assets/kit/papers';
import { At } from '@/assets/kit/place';
import { BubbleWithHeart, OnHill, Scene } from '@/assets/kit/Scene';
import { Badge, Star } from '@/assets/kit/signs';
import { Coins, Meditating, Moon, Scales } from '@/assets/kit/wellBeing';

/** The logo of the well-being programme: a flower that opens. */
export const PlusSign = (props: DrawingProps) => (
  <Canvas size={[52, 40]} given={props}>
    {({ primary200, primary300, primary400, secondary300 }) => (
      <>
        <Path
          d="M26 37C12 38 3 30 1 17c12-1 21 6 25 20zM26 37c14 1 23-7 25-20-12-1-21 6-25 20z"
          fill={primary200}
        />
        <Path
          d="M26 37C14 30 10 18 14 7c10 6 14 17 12 30zM26 37c12-7 16-19 12-30-10 6-14 17-12 30z"
          fill={primary300}
        />
        <Path d="M26 37c-8-9-8-24 0-35 8 11 8 26 0 35z" fill={primary400} />
        <Path d="M26 21v.1" stroke={secondary300} strokeWidth={6} strokeLinecap="round" />
      </>
    )}
  </Canvas>
);

/**
 * The offset and size apply inside the middle of Scene, which is itself scaled by 0.78. The shield
 * therefore starts near 66, 49 (48 + 23 × 0.78 and 10 + 50 × 0.78), and its 48 units become about
 * 90 (48 × 2.4 × 0.78).
 */
export const LifeInsurance = (props: DrawingProps) => (
  <Scene given={props} left={<House />} right={<Heart />}>
    <At x={23} y={50} size={2.4}>
      <Shield />
    </At>
  </Scene>
);

/**
 * The person needs no At, because the middle of Scene fits one: 10 + 170 × 0.78 is about 143, just
 * past the lower edge of 140, so the flat cut of the body stays hidden.
 */
export const FinancialHelp = (props: DrawingProps) => (
  <Scene given={props} left={<Coins />} right={<Paper />}>
    <Person skin="deep" hair="short" wears="shirt" hasGlasses />
  </Scene>
);

/**
 * Scene would shrink the figure to 0.78 and tilt the things beside it. On the plain hill each
 * keeps the size given here.
 */
export const YogaClass = (props: DrawingProps) => (
  <OnHill given={props}>
    <At x={14} y={70} size={0.9}>
      <Plant />
    </At>
    <At x={50} y={22}>
      <Meditating />
    </At>
    <At x={164} y={52} size={0.8}>
      <SunAndCloud />
    </At>
  </OnHill>
);

/** A class that the patient watches on a phone. */
export const OnlineClass = (props: DrawingProps) => (
  <OnHill given={props}>
    <At x={16} y={76} size={0.85}>
      <Bottle />
    </At>
    <At x={76} y={10} size={2.1}>
      <Phone>
        <At x={4} y={18} size={0.2}>
          <Meditating />
        </At>
      </Phone>
    </At>
    <At x={158} y={70} size={0.9}>
      <Plant />
    </At>
  </OnHill>
);

/**
 * Scene doesn't turn its middle, so the tilt of the dumbbell comes from this At alone.
 */
export const DigitalAcademy = (props: DrawingProps) => (
  <Scene given={props} left={<Bottle />} right={<Phone />}>
    <At x={20} y={46} size={2.4} turn={-8}>
      <Dumbbell />
    </At>
  </Scene>
);

/**
 * Within the scaled middle of Scene, the moon starts near 64, 37 and its size comes to about 1.87
 * (2.4 × 0.78).
 */
export const GoodNight = (props: DrawingProps) => (
  <Scene given={props} left={<Plant />} right={<Clock />}>
    <At x={20} y={34} size={2.4}>
      <Moon />
    </At>
  </Scene>
);

/**
 * Both bodies have to reach the lower edge at 140, or their flat cut would show: 10 + 170 × 0.78
 * is about 143, and 68 + 170 × 0.43 about 141. Whoever changes a size must move y too. The smaller
 * person comes last and so stands in front.
 */
export const MotherAndChild = (props: DrawingProps) => (
  <OnHill given={props}>
    <At x={12} y={64} size={0.9}>
      <Plant />
    </At>
    <At x={42} y={10} size={0.78}>
      <Person skin="brown" hair="long" wears="shirt" />
    </At>
    <At x={112} y={68} size={0.43}>
      <Person skin="brown" hair="curly" wears="jumper" />
    </At>
  </OnHill>
);

/** Two people who listen to each other. */
export const GoodTalk = (props: DrawingProps) => (
  <OnHill given={props}>
    <At x={4} y={38} size={0.6}>
      <Person skin="light" hair="short" hairColour="chestnut" wears="shirt" />
    </At>
    <At x={120} y={38} size={0.6}>
      <Person skin="deep" hair="bun" wears="jumper" />
    </At>
    <At x={86} y={50}>
      <BubbleWithHeart />
    </At>
  </OnHill>
);

/**
 * The hair colour is given because Person would otherwise use black.
 */
export const LegalHelp = (props: DrawingProps) => (
  <Scene given={props} left={<Scales />} right={<Paper />}>
    <Person skin="light" hair="bun" hairColour="grey" wears="shirt" hasGlasses />
  </Scene>
);

/**
 * The sound wave is a child of the bubble, so Scene scales and tilts the two together.
 */
export const GuidedMeditation = (props: DrawingProps) => (
  <Scene
    given={props}
    left={<Plant />}
    right={
      <SpeechBubble>
        <SoundWave />
      </SpeechBubble>
    }
  >
    <Person skin="tan" hair="bun" wears="jumper" hasHeadset />
  </Scene>
);

/** A finished development plan. */
export const PlanDone = (props: DrawingProps) => (
  <Canvas size={[242, 200]} given={props}>
    {({ primary100 }) => (
      <>
        <Path d="M4 200v-50C4 76 40 40 121 40s117 36 117 110v50z" fill={primary100} />
        <At x={73} y={18} size={1.5}>
          <Clipboard />
        </At>
        <At x={150} y={110} size={1.1}>
          <Badge verdict="yes" />
        </At>
        <At x={22} y={62} size={0.9} turn={-10}>
          <Star />
        </At>
        <At x={186} y={48} size={0.7} turn={12}>
          <Star />
        </At>
      </>
    )}
  </Canvas>
);
