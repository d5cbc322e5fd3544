import type { Id } from '@/core/api/types';

/** A call that the patient can enter, from the queue, an appointment or a push message. */
export type Call = {
  idAtendimento?: Id;
  idChamada?: Id;
  status?: string;
  /** The provider of the video call. Undefined until the call can be entered. */
  tipoMeeting?: string;
  tokenChamada?: string;
  /** The address of the call, if the provider's calls are web pages. */
  zoomMeetingUrl?: string;
  idProfissional?: Id;
  nomeProfissional?: string;
  fotoProfissional?: string;
  sexoProfissional?: string;
  registroProfissional?: string;
  professionalTypeId?: string;
  professionalTypeLabel?: string;
  /** Whether the call belongs to an appointment. Otherwise it comes from the immediate queue. */
  isSchedule: boolean;
};

/** The parameters that all call screens have in common. */
export type CallRouteParams = Pick<
  Call,
  'idProfissional' | 'idAtendimento' | 'nomeProfissional' | 'professionalTypeLabel'
> & { id_chamada?: string };

export type VonageParams = CallRouteParams & Pick<Call, 'isSchedule' | 'registroProfissional'>;
export type TorvixParams = CallRouteParams &
  Pick<Call, 'fotoProfissional' | 'sexoProfissional' | 'zoomMeetingUrl'>;
