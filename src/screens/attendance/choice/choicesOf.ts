import { professionalTypesID } from '@/core/codes/professionals';
import type { ChooseAttendanceParams } from '@/core/navigation/routes/attendance';

type Choices = {
  now: boolean;
  later: boolean;
  /** There are two ways to tell apart. */
  or: boolean;
  /** A doctor who comes at once is a general practitioner; one who is booked can be a specialist. */
  nowNote: boolean;
  laterNote: boolean;
};

/** What the patient can choose from, by what her clinic offers for the professional type. */
export function choicesOf({
  professionalTypeId,
  atendimentoImediato = false,
  atendimentoAgendado = false,
  manual = false,
  automatic = false,
}: Partial<ChooseAttendanceParams>): Choices {
  const isDoctor = professionalTypeId === professionalTypesID.MED;
  const isBookable = atendimentoAgendado && (manual || automatic);
  return {
    now: atendimentoImediato,
    later: atendimentoAgendado && (manual || (automatic && atendimentoImediato)),
    or: isBookable && atendimentoImediato,
    nowNote: isDoctor && atendimentoImediato,
    laterNote: isDoctor && isBookable,
  };
}
