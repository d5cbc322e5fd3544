import { resultOf } from '@/core/api/answer';
import { listCancellationReasons } from '@/core/api/cancellation';
import type { Id } from '@/core/api/types';
import { store } from '@/store';
import { selectClinicToken, selectPatientId } from '@/store/slices/chosenClinic';

export type Reason = { value: Id; label: string; key: string };

let lastRequest: { patientId?: number; reasons: Promise<Reason[] | undefined> } | undefined;

/**
 * The reasons that a patient can choose from. They are requested once for the patient in use, and again only
 * after a failure.
 */
export function cancellationReasons(): Promise<Reason[] | undefined> {
  const state = store.getState();
  const patientId = selectPatientId(state);
  if (lastRequest && lastRequest.patientId === patientId) return lastRequest.reasons;

  const request = { patientId, reasons: requestReasons(selectClinicToken(state)) };
  lastRequest = request;
  request.reasons.then((reasons) => {
    if (!reasons && lastRequest === request) lastRequest = undefined;
  });
  return request.reasons;
}

async function requestReasons(token: string) {
  const list = resultOf(await listCancellationReasons(token));
  if (!Array.isArray(list) || list.length === 0) return undefined;
  // A reason without a text can't be chosen.
  return list
    .filter(({ descricao }) => descricao)
    .map(({ id, descricao = '' }, place) => ({ value: id, label: descricao, key: String(place) }));
}
