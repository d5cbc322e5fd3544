import { type Answer, decided } from '@/core/api/answer';
import {
  type Entry,
  enterQueue,
  enterQueuePaid,
  type PaidEntry,
  reserveQueuePayment,
} from '@/core/api/queue';
import type { Id, QueueEntry } from '@/core/api/types';
import { AttendanceStatus } from '@/core/codes/attendance';
import { hasTriage, professionalTypesID } from '@/core/codes/professionals';
import { t } from '@/core/i18n';
import { shareWaitingFiles } from '@/flows/consultation-files/consultationFiles';
import { forPatient, type Overtaken } from '@/flows/loading/forPatient';
import { showAlert } from '@/platform/alert';
import { store } from '@/store';
import { logCustomEvent, slugify } from '@/store/analytics';
import { selectPatientId } from '@/store/slices/chosenClinic';
import { selectImmediateQueue } from '@/store/slices/firebaseImediateAppointments';
import { selectIsFromMagicLink } from '@/store/slices/fromMagicLinks';
import { storeTriageType } from '@/store/slices/triage';
import { immediateEntryOf } from './queueEntry';

/** How those who have come by a mailed link are counted; it depends on where they enter the queue. */
type Way = { linkOrigin: 'LOGIN_MAGICO' | 'LOGIN_MAGICO_APP' };

type FreeWay = Omit<Parameters<typeof enterQueue>[0], 'origin'> & Way;
type PaidWay = Omit<PaidEntry, 'origin'> & Way;

/** The patient whose entry was sent and never answered: it may have arrived all the same. */
let unansweredFor: Id | undefined;

const waiting: (string | undefined)[] = [AttendanceStatus.AGUARDANDO_ATEND, AttendanceStatus.ATENDI_INI];

/** Her place in the queue, as the realtime database knows it. */
function placeInQueue(): QueueEntry | undefined {
  const { filaAtendimento } = immediateEntryOf(selectImmediateQueue(store.getState()));
  return waiting.includes(filaAtendimento?.status) ? filaAtendimento : undefined;
}

/** Sends an entry once: one whose answer was lost is not repeated where the queue already has the patient. */
async function enter<Sent extends Omit<Entry, 'origin'> & Way>(
  { linkOrigin, ...entry }: Sent,
  send: (entry: Omit<Sent, 'linkOrigin'> & Entry, token: string) => Promise<Answer<Id>>,
): Promise<Answer<Id> | Overtaken> {
  const patientId = selectPatientId(store.getState());
  const arrived = (): Answer<Id> | undefined => {
    const place = unansweredFor === patientId && placeInQueue();
    return place ? { kind: 'accepted', httpStatus: 200, object: place.idProtocolo ?? null } : undefined;
  };

  const answer = await forPatient(
    async (token) =>
      arrived() ??
      decided(
        await send(
          {
            ...entry,
            origin: selectIsFromMagicLink(store.getState()) ? linkOrigin : 'APP',
            // A triage that was begun for a doctor is of no use to anybody else.
            triageToken: hasTriage(entry.professionalType) ? entry.triageToken : undefined,
          },
          token,
        ),
      ),
  );
  unansweredFor = answer.kind === 'unanswered' ? patientId : undefined;
  const outcome = arrived() ?? answer;
  if (outcome.kind === 'accepted' && outcome.object !== null) shareWaitingFiles(outcome.object);
  // Her next consultation begins a triage of its own, even if the app never hears of the end of this one.
  if (outcome.kind === 'accepted' && hasTriage(entry.professionalType)) store.dispatch(storeTriageType(''));
  return outcome;
}

/** Puts the patient into the queue. */
export const getInQueueWithoutPayment = (entry: FreeWay) => enter(entry, enterQueue);

/** Puts the patient into the queue with a payment. Where that fails, she has been told why. */
export async function getInQueue(entry: PaidWay): Promise<boolean> {
  const answer = await enter(entry, enterQueuePaid);
  if (answer.kind === 'refused') showAlert({ title: t('others:services.ops'), message: answer.msg });
  if (answer.kind === 'unanswered' || answer.kind === 'unauthorized') tellFailure();
  return answer.kind === 'accepted';
}

const reported: (string | undefined)[] = [
  professionalTypesID.MED,
  professionalTypesID.NUTRI,
  professionalTypesID.PSICO,
];

/** Brings a patient back into the queue whose payment has to be reserved anew. */
export async function reservePaymentImmediate({
  cardId,
  professionalType,
  linkOrigin,
}: Pick<PaidWay, 'cardId' | 'professionalType' | 'linkOrigin'>): Promise<boolean> {
  logCustomEvent('clique_confirma_atend_imediato_t');
  if (reported.includes(professionalType)) {
    logCustomEvent(`conf_atend_imediato_${slugify(professionalType)}_t`);
  }
  const reservation = await forPatient((token) => reserveQueuePayment({ professionalType, cardId }, token));
  if (reservation.kind === 'overtaken') return false;
  if (reservation.kind === 'unanswered' || reservation.kind === 'unauthorized') {
    tellFailure();
    return false;
  }
  // Without a reservation the queue itself decides whether she gets in.
  return getInQueue({ cardId, transactionId: reservation.object as Id | null, linkOrigin });
}

const tellFailure = () => showAlert({ title: t('others:services.ops'), message: t('others:services.error') });
