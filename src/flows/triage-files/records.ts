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

/** The slice that keeps the files: "triage" for a consultation that begins now, "scheduled" for an appointment. */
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

/**
 * Returns a function that says whether the patient is still preparing the same consultation. Files belong to it even
 * if the patient has gone on to the next screen.
 */
export function watchRecord(name: RecordName) {
  const { triageToken, attendanceData } = recordOf(name);
  return () => {
    const now = recordOf(name);
    // Without a token, the record was still being created.
    const isSameRecord = triageToken === '' || triageToken === now.triageToken;
    return isSameRecord && attendanceData.professionalTypeId === now.attendanceData.professionalTypeId;
  };
}

const runningCreations = new Map<string, Promise<void>>();

/**
 * The token of the record on the platform. The record is created when it is first needed. Resolves to an empty
 * text if that fails.
 */
export async function tokenOf(name: RecordName): Promise<string> {
  const { triageToken, attendanceData } = recordOf(name);
  const type = attendanceData.professionalTypeId;
  if (triageToken || !type) return triageToken;
  const key = [name, selectPatientId(store.getState()), type].join('/');
  const creation =
    runningCreations.get(key) ?? createRecord(name, type).finally(() => runningCreations.delete(key));
  runningCreations.set(key, creation);
  await creation;
  return recordOf(name).triageToken;
}

async function createRecord(name: RecordName, type: string) {
  const answer = await forPatient((token) => createTriage(type, token));
  const { triageToken, attendanceData } = recordOf(name);
  // The patient may have begun something else meanwhile.
  if (triageToken || attendanceData.professionalTypeId !== type) return;
  if (answer.kind === 'accepted' && answer.object?.id) {
    store.dispatch(records[name].storeToken(String(answer.object.id)));
  }
}
