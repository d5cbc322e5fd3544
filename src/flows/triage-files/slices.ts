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
export type SliceName = 'triage' | 'scheduled';

export const slices = {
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

export const sliceOf = (name: SliceName) => slices[name].select(store.getState());

/**
 * Returns a function that says whether the patient is still preparing the same consultation. Files belong to it even
 * if the patient has gone on to the next screen.
 */
export function watchTriage(name: SliceName) {
  const { triageToken, attendanceData } = sliceOf(name);
  return () => {
    const now = sliceOf(name);
    // Without a token, the triage was still being created.
    const isSameTriage = triageToken === '' || triageToken === now.triageToken;
    return isSameTriage && attendanceData.professionalTypeId === now.attendanceData.professionalTypeId;
  };
}

/**
 * The token of the triage on the platform, which also holds the files of an appointment. The triage is created when it
 * is first needed. Resolves to an empty text if that fails.
 */
export async function triageTokenOf(name: SliceName): Promise<string> {
  const { triageToken, attendanceData } = sliceOf(name);
  const type = attendanceData.professionalTypeId;
  if (triageToken || !type) return triageToken;
  await createTriageOnce(name, type);
  return sliceOf(name).triageToken;
}

const runningCreations = new Map<string, Promise<void>>();

/** Waits for the same request if it is already in flight, because the platform must not get two. */
function createTriageOnce(name: SliceName, type: string): Promise<void> {
  const key = [name, selectPatientId(store.getState()), type].join('/');
  const creation =
    runningCreations.get(key) ?? createAndStore(name, type).finally(() => runningCreations.delete(key));
  runningCreations.set(key, creation);
  return creation;
}

async function createAndStore(name: SliceName, type: string) {
  const answer = await forPatient((token) => createTriage(type, token));
  const { triageToken, attendanceData } = sliceOf(name);
  // The patient may have begun something else meanwhile.
  if (triageToken || attendanceData.professionalTypeId !== type) return;
  if (answer.kind === 'accepted' && answer.object?.id) {
    store.dispatch(slices[name].storeToken(String(answer.object.id)));
  }
}
