import { entryOf, isSamePatient } from '@/core/api/isSamePatient';
import type { ProfileEntry } from '@/core/api/types';
import type { Call } from '@/flows/admission/types';
import { recordOf } from '@/flows/queue/recordOf';
import type { PushData } from '@/platform/push/types';
import type { RootState } from '@/store';
import { selectPatientId } from '@/store/slices/chosenClinic';
import { selectProfiles } from '@/store/slices/user';

/**
 * The call that a push message has announced. Details that are missing in the message come from the queue,
 * if it is loaded.
 */
export function ringingCall(data: PushData, state: RootState): Call {
  const { entry, isSchedule } = recordOf(data.idAtendimento, state);
  return {
    isSchedule,
    idAtendimento: data.idAtendimento,
    idProfissional: data.idProfissional,
    nomeProfissional: data.nomeProfissional,
    registroProfissional: data.registroProfissional,
    fotoProfissional: data.fotoProfissional ?? data.urlFoto,
    sexoProfissional: data.sexoProfissional,
    tipoMeeting: data.tipoMeeting,
    tokenChamada: data.tokenChamada,
    zoomMeetingUrl: data.zoomMeetingUrl,
    professionalTypeLabel: entry?.filaAtendimento?.tipoProfissional,
  };
}

/**
 * The profile of the patient who is called. The message also contains a profile and a session, but anybody may have
 * sent it. Therefore only the profiles from the sign-in are used.
 */
export function calledPatient({ dadosUsuario }: PushData, state: RootState): ProfileEntry | undefined {
  return entryOf(selectProfiles(state), patientIdIn(dadosUsuario) ?? selectPatientId(state));
}

/**
 * The session of the called patient. Undefined for the patient in use, whose current session may be newer than the
 * one from the sign-in.
 */
export function calledSession(data: PushData, state: RootState): string | undefined {
  const entry = calledPatient(data, state);
  return isSamePatient(entry?.usuario?.paciente?.id, selectPatientId(state)) ? undefined : entry?.token;
}

function patientIdIn(profile?: string): number | undefined {
  try {
    const { paciente, idDoPaciente } = JSON.parse(profile ?? '{}');
    return paciente?.id ?? idDoPaciente;
  } catch {
    return undefined;
  }
}
