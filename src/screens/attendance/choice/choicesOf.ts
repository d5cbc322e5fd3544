import { professionalTypesID } from '@/core/codes/professionals';
import type { ChooseAttendanceParams } from '@/core/navigation/routes/attendance';

type Choices = {
  now: boolean;
  later: boolean;
  /** Whether the word "or" is shown between the two choices. */
  or: boolean;
  /** Explains that an immediate doctor is a general practitioner, while a booked one can be a specialist. */
  nowNote: boolean;
  laterNote: boolean;
};

/** The choices on the screen. They depend on what the clinic offers for the professional type. */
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
