import { callMetrics } from '@/core/api/calls';
import type { Id } from '@/core/api/types';
import { resetToTarget } from '@/core/navigation';
import { device } from '@/platform/device';
import { readPosition } from '@/platform/position';
import { store } from '@/store';
import { selectClinicToken } from '@/store/slices/chosenClinic';
import type { Call } from './types';

/** How the call has reached the patient. */
export type Ringing = { ringCount: number; status?: string };

/** Opens the call's screen in place of all others. Without a provider there is none, and nothing happens. */
export function goToCall(call: Call, ringing?: Ringing) {
  if (ringing && call.idAtendimento) report(call.idAtendimento, ringing);

  const params = {
    idProfissional: call.idProfissional,
    id_chamada: call.tokenChamada,
    idAtendimento: call.idAtendimento,
    nomeProfissional: call.nomeProfissional,
    professionalTypeLabel: call.professionalTypeLabel,
  };
  switch (call.tipoMeeting) {
    case 'VONAGE':
    case 'VONAGE_EXPRESS': {
      const { isSchedule, registroProfissional } = call;
      return resetToTarget({ name: 'Vonage', params: { ...params, isSchedule, registroProfissional } });
    }
    case 'TORVIX': {
      const { fotoProfissional, sexoProfissional, zoomMeetingUrl } = call;
      return resetToTarget({
        name: 'Torvix',
        params: { ...params, fotoProfissional, sexoProfissional, zoomMeetingUrl },
      });
    }
  }
}

async function report(id: Id, ringing: Ringing) {
  const token = selectClinicToken(store.getState());
  const position = await readPosition();
  callMetrics({ ...ringing, id, device: device.model, position }, token);
}
