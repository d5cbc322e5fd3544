import type { DrawingProps } from '@/assets/kit/Canvas';
import { Bottle, Heart, Thermometer } from '@/assets/kit/care';
import { Mug } from '@/assets/kit/household';
import { Paper } from '@/assets/kit/office';
import { Clipboard, PaperClip, Pen, Photo } from '@/assets/kit/papers';
import { At } from '@/assets/kit/place';
import { OnHill } from '@/assets/kit/Scene';

/** The questions before a consultation. */
export const TriageClipboard = (props: DrawingProps) => (
  <OnHill given={props}>
    <At x={24} y={72}>
      <Heart />
    </At>
    <At x={74} y={16} size={1.35}>
      <Clipboard />
    </At>
    <At x={184} y={66} size={1.05}>
      <Pen />
    </At>
  </OnHill>
);

export const AttachedFiles = (props: DrawingProps) => (
  <OnHill given={props}>
    <At x={38} y={72} size={1.2} turn={-9}>
      <Photo />
    </At>
    <At x={108} y={46} size={1.75} turn={5}>
      <Paper />
    </At>
    <At x={148} y={36} size={0.9} turn={12}>
      <PaperClip />
    </At>
  </OnHill>
);

/** A thermometer, for the question about how the patient feels. */
export const FeverCheck = (props: DrawingProps) => (
  <OnHill given={props}>
    <At x={40} y={66} size={1.45}>
      <Mug />
    </At>
    <At x={106} y={46} size={1.75}>
      <Thermometer />
    </At>
  </OnHill>
);

/** For the questions about health problems and medicines. */
export const DailyMedicine = (props: DrawingProps) => (
  <OnHill given={props}>
    <At x={42} y={74} size={1.25}>
      <Heart />
    </At>
    <At x={96} y={48} size={1.75}>
      <Bottle />
    </At>
  </OnHill>
);
