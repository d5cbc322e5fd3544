import type { Id } from '@/core/api/types';

/** A call that the patient can enter, whichever way it has reached her. */
export type Call = {
  idAtendimento?: Id;
  idChamada?: Id;
  status?: string;
  /** The provider; without one there is no room to enter yet. */
  tipoMeeting?: string;
  tokenChamada?: string;
  /** Address of the provider's room, where that is a web page. */
  zoomMeetingUrl?: string;
  idProfissional?: Id;
  nomeProfissional?: string;
  fotoProfissional?: string;
  sexoProfissional?: string;
  registroProfissional?: string;
  professionalTypeId?: string;
  professionalTypeLabel?: string;
  /** Booked, not from the immediate queue. */
  isSchedule: boolean;
};

/** What the call screens are opened with. */
export type CallRouteParams = Pick<
  Call,
  'idProfissional' | 'idAtendimento' | 'nomeProfissional' | 'professionalTypeLabel'
> & { id_chamada?: string };

export type VonageParams = CallRouteParams & Pick<Call, 'isSchedule' | 'registroProfissional'>;
export type TorvixParams = CallRouteParams &
  Pick<Call, 'fotoProfissional' | 'sexoProfissional' | 'zoomMeetingUrl'>;
