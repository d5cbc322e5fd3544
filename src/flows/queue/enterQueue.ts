import { type Answer, decided } from '@/core/api/answer';
import {
  type Entry,
  enterQueue,
  enterQueuePaid,
  type PaidEntry,
  reserveQueuePayment,
} from '@/core/api/queue';
import { reasonOf } from '@/core/api/reasonOf';
import type { Id, ImmediateQueueList } from '@/core/api/types';
import { AttendanceStatus } from '@/core/codes/attendance';
import { hasTriage, professionalTypesID } from '@/core/codes/professionals';
import { t } from '@/core/i18n';
import { shareWaitingFiles } from '@/flows/consultation-files/consultationFiles';
import { forPatient, type Overtaken } from '@/flows/loading/forPatient';
import { store } from '@/store';
import { logCustomEvent, slugify } from '@/store/analytics';
import { setAcceptedEntry } from '@/store/slices/acceptedEntry';
import { selectPatientId } from '@/store/slices/chosenClinic';
import { selectServiceOf } from '@/store/slices/clinicConfig';
import {
  selectImmediateQueue,
  setFirebaseImediateAppointments,
} from '@/store/slices/firebaseImediateAppointments';
import { selectIsFromMagicLink } from '@/store/slices/fromMagicLinks';
import { storeTriageType } from '@/store/slices/triage';
import { newsOfPlace, placeSince } from './newsOfPlace';

type Way = {
  /** How those who have come by a mailed link are counted; it depends on where they enter the queue. */
  linkOrigin: 'LOGIN_MAGICO' | 'LOGIN_MAGICO_APP';
  /** The screen opens the guide itself, and waits for no news. */
  opensGuide?: boolean;
};

type FreeWay = Omit<Parameters<typeof enterQueue>[0], 'origin'> & Way;
type PaidWay = Omit<PaidEntry, 'origin'> & Way;

/** `lost`: nobody has refused her, and she may try again. `reason`: why she is not in the queue, for the patient. */
export type Entrance = { kind: 'entered'; id?: Id | null } | { kind: 'refused' | 'lost'; reason: string };

/** An entry that was sent and never answered: it may have arrived all the same. `before`: what the queue said then. */
let unanswered: { patientId?: Id; before: ImmediateQueueList | null } | undefined;

/** Sends an entry once: one whose answer was lost is not repeated where the queue already has the patient. */
async function enter<Sent extends Omit<Entry, 'origin'> & Way>(
  { linkOrigin, opensGuide = false, ...entry }: Sent,
  send: (entry: Omit<Sent, keyof Way> & Entry, token: string) => Promise<Answer<Id>>,
): Promise<Entrance | Overtaken> {
  const patientId = selectPatientId(store.getState());
  if (unanswered?.patientId !== patientId) unanswered = undefined;
  // What has become of an entry without an answer is news for the next one, too.
  const before = unanswered ? unanswered.before : selectImmediateQueue(store.getState());

  const entrance = await forPatient(async (token): Promise<Entrance> => {
    const arrived = unanswered && placeSince(before);
    if (arrived) return { kind: 'entered', id: arrived.idProtocolo };
    const answer = decided(
      await send(
        {
          ...entry,
          origin: selectIsFromMagicLink(store.getState()) ? linkOrigin : 'APP',
          // A triage that was begun for a doctor is of no use to anybody else.
          triageToken: hasTriage(entry.professionalType) ? entry.triageToken : undefined,
        },
        token,
      ),
    );
    if (answer.kind === 'accepted') return { kind: 'entered', id: answer.object };
    if (answer.kind === 'unauthorized') return { kind: 'lost', reason: reasonOf(answer) };
    if (answer.kind === 'unanswered') unanswered ??= { patientId, before };
    // The refusal may mean that she is in already.
    const place = unanswered && (await newsOfPlace(before));
    if (place) return { kind: 'entered', id: place.idProtocolo };
    if (answer.kind === 'unanswered') return { kind: 'lost', reason: t('controls:maybeInQueue') };
    return { kind: 'refused', reason: answer.msg || t('components:bottomTab.errorMessage') };
  });
  if (entrance.kind !== 'entered') return entrance;

  unanswered = undefined;
  const { id } = entrance;
  if (id !== undefined && id !== null) shareWaitingFiles(id);
  // Her next consultation begins a triage of its own, even if the app never hears of the end of this one.
  if (hasTriage(entry.professionalType)) store.dispatch(storeTriageType(''));
  const takeForIn = () => {
    if (selectPatientId(store.getState()) === patientId) keepAccepted(id, entry);
  };
  if (!opensGuide) newsOfPlace(before).then((place) => place || takeForIn());
  else if (!placeSince(before)) takeForIn();
  return entrance;
}

/** The database is silent: what the platform has answered leads her on. */
function keepAccepted(id: Id | null | undefined, { professionalType, cardId }: Partial<PaidEntry>) {
  // What the database has told so far is her former attendance, whose end would be taken for this one's.
  store.dispatch(setFirebaseImediateAppointments(null));
  store.dispatch(
    setAcceptedEntry({
      status: AttendanceStatus.AGUARDANDO_ATEND,
      idProtocolo: id ?? undefined,
      idTipoProfissional: professionalType,
      tipoProfissional: selectServiceOf(store.getState(), professionalType)?.descricao,
      metodoPagamento: cardId ? 'CARTAO_CREDITO' : undefined,
    }),
  );
}

/** Puts the patient into the queue. */
export const getInQueueWithoutPayment = (entry: FreeWay) => enter(entry, enterQueue);

/** Puts the patient into the queue with a payment. */
export const getInQueue = (entry: PaidWay) => enter(entry, enterQueuePaid);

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
}: Pick<PaidWay, 'cardId' | 'professionalType' | 'linkOrigin'>): Promise<Entrance | Overtaken> {
  logCustomEvent('clique_confirma_atend_imediato_t');
  if (reported.includes(professionalType)) {
    logCustomEvent(`conf_atend_imediato_${slugify(professionalType)}_t`);
  }
  const reservation = await forPatient((token) => reserveQueuePayment({ professionalType, cardId }, token));
  if (reservation.kind === 'overtaken') return reservation;
  if (reservation.kind === 'unanswered' || reservation.kind === 'unauthorized') {
    return { kind: 'lost', reason: reasonOf(reservation) };
  }
  // Without a reservation the queue itself decides whether she gets in.
  return getInQueue({ cardId, transactionId: reservation.object as Id | null, linkOrigin });
}
