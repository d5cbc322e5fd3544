import { createTriage } from '@/core/api/triage';
import { forPatient } from '@/flows/loading/forPatient';
import { store } from '@/store';
import { selectPatientId } from '@/store/slices/chosenClinic';
import {
  selectScheduled,
  storeAttachments,
  storeAttachmentsUploaded,
  storeTriageToken,
} from '@/store/slices/scheduled';
import {
  selectTriage,
  storeTriageAttachments,
  storeTriageAttachmentsUploaded,
  storeTriageFlowToken,
} from '@/store/slices/triage';

/** Files are collected for a consultation that begins now, or for a booking: the names of their slices. */
export type RecordName = 'triage' | 'scheduled';

export const records = {
  triage: {
    select: selectTriage,
    storeToken: storeTriageFlowToken,
    storeFiles: storeTriageAttachments,
    storeSent: storeTriageAttachmentsUploaded,
  },
  scheduled: {
    select: selectScheduled,
    storeToken: storeTriageToken,
    storeFiles: storeAttachments,
    storeSent: storeAttachmentsUploaded,
  },
};

export const recordOf = (name: RecordName) => records[name].select(store.getState());

const beingMade = new Map<string, Promise<void>>();

/** The token under which the platform keeps the record. It is made when first asked for; empty when that failed. */
export async function tokenOf(name: RecordName): Promise<string> {
  const { triageToken, attendanceData } = recordOf(name);
  const type = attendanceData.professionalTypeId;
  if (triageToken || !type) return triageToken;
  const key = [name, selectPatientId(store.getState()), type].join('/');
  const making = beingMade.get(key) ?? make(name, type).finally(() => beingMade.delete(key));
  beingMade.set(key, making);
  await making;
  return recordOf(name).triageToken;
}

async function make(name: RecordName, type: string) {
  const answer = await forPatient((token) => createTriage(type, token));
  const { triageToken, attendanceData } = recordOf(name);
  // Meanwhile she may have begun something else.
  if (triageToken || attendanceData.professionalTypeId !== type) return;
  if (answer.kind === 'accepted' && answer.object?.id) {
    store.dispatch(records[name].storeToken(String(answer.object.id)));
  }
}
