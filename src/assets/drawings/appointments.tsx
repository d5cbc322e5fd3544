import type { DrawingProps } from '@/assets/kit/Canvas';
import { Mug } from '@/assets/kit/household';
import { Calendar, Clock, Plant } from '@/assets/kit/office';
import { Person } from '@/assets/kit/Person';
import { At } from '@/assets/kit/place';
import { BubbleWithHeart, OnHill, Scene } from '@/assets/kit/Scene';
import { Badge } from '@/assets/kit/signs';
import { people } from '@/assets/professionals/people';

export const AppointmentConfirmed = (props: DrawingProps) => (
  <OnHill given={props}>
    <At x={18} y={78}>
      <Plant />
    </At>
    <At x={66} y={36} size={1.85}>
      <Calendar />
    </At>
    <At x={130} y={88} size={0.95}>
      <Badge verdict="yes" />
    </At>
  </OnHill>
);

export const AppointmentCancelled = (props: DrawingProps) => (
  <OnHill given={props}>
    <At x={66} y={40} size={1.85} turn={-4}>
      <Calendar />
    </At>
    <At x={130} y={86} size={0.95}>
      <Badge verdict="no" />
    </At>
  </OnHill>
);

/** An empty calendar beside a cup of tea. */
export const NoAppointments = (props: DrawingProps) => (
  <OnHill given={props}>
    <At x={20} y={76}>
      <Plant />
    </At>
    <At x={68} y={38} size={1.75}>
      <Calendar isEmpty />
    </At>
    <At x={160} y={84}>
      <Mug />
    </At>
  </OnHill>
);

export const AppointmentAhead = (props: DrawingProps) => (
  <OnHill given={props}>
    <At x={18} y={78}>
      <Plant />
    </At>
    <At x={66} y={36} size={1.85}>
      <Calendar />
    </At>
    <At x={144} y={84}>
      <Clock />
    </At>
  </OnHill>
);

/** A calendar with a clock, for an appointment that was missed or moved. */
export const AppointmentMoved = (props: DrawingProps) => (
  <OnHill given={props}>
    <At x={66} y={40} size={1.85} turn={-4}>
      <Calendar />
    </At>
    <At x={130} y={84} size={1.05}>
      <Badge verdict="late" />
    </At>
  </OnHill>
);

/** For an appointment that the professional has cancelled. */
export const CancelledByProfessional = (props: DrawingProps) => (
  <Scene given={props} left={<Calendar />} right={<BubbleWithHeart />}>
    <Person {...people.doctor.woman} />
  </Scene>
);
