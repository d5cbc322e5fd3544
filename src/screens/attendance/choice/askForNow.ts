import { readOpeningHours, readQueueWait } from '@/core/api/intake';
import { t } from '@/core/i18n';
import type { ChooseAttendanceParams } from '@/core/navigation/routes/attendance';
import { forPatient, type Overtaken } from '@/flows/loading/forPatient';

type NowAnswer =
  | { kind: 'soon' }
  /** Long enough to be asked whether she wants to wait: from and to, in minutes. */
  | { kind: 'later'; minTime: number; maxTime: number }
  | { kind: 'notPossible'; message: string };

/** Waits from here on are announced. */
const longWait = 15;

/** Whether the patient can speak with somebody now, and how long that takes. */
export const askForNow = ({ clinicId, professionalTypeId = '' }: ChooseAttendanceParams) =>
  forPatient(async (token): Promise<NowAnswer | Overtaken> => {
    const hours = await readOpeningHours(clinicId, token);
    if (hours.kind === 'unreachable') return notPossible(t('home:chooseAttendance.error'));
    if (hours.kind === 'closed') {
      return notPossible(hours.msg || t('home:chooseAttendance.outOfExpedient'));
    }
    const wait = await readQueueWait(professionalTypeId, token);
    if (wait.kind !== 'accepted') {
      return notPossible((wait.kind === 'refused' && wait.msg) || t('home:chooseAttendance.error'));
    }
    const { tempoEspera = 0, tempoMinimoEspera = 0, tempoMaximoEspera = 0 } = wait.object ?? {};
    return tempoEspera >= longWait
      ? { kind: 'later', minTime: tempoMinimoEspera, maxTime: tempoMaximoEspera }
      : { kind: 'soon' };
  });

const notPossible = (message: string): NowAnswer => ({ kind: 'notPossible', message });
