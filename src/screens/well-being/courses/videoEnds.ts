import { reportVideoEnd } from '@/core/api/courses';
import type { Id } from '@/core/api/types';
import { store } from '@/store';
import { selectClinicToken, selectPatientId } from '@/store/slices/chosenClinic';

type End = { patientId: number | undefined; videoId: Id };

/** Watched videos that the platform has not confirmed yet. */
let untold: End[] = [];

const isSame = (one: End) => (other: End) =>
  one.patientId === other.patientId && one.videoId === other.videoId;

async function tell(end: End) {
  const isTold = await reportVideoEnd(end.videoId, selectClinicToken(store.getState()));
  if (isTold) untold = untold.filter((other) => !isSame(end)(other));
}

/** Reports to the platform that the patient in use has watched a video to its end. */
export function tellVideoEnd(videoId: Id) {
  const end = { patientId: selectPatientId(store.getState()), videoId };
  if (!untold.some(isSame(end))) untold.push(end);
  return tell(end);
}

/** Repeats the reports that failed. Resolves to the videos that the platform still lists as not watched. */
export async function tellMissedEnds(): Promise<Id[]> {
  const patientId = selectPatientId(store.getState());
  const ofPatient = () => untold.filter((end) => end.patientId === patientId);
  await Promise.all(ofPatient().map(tell));
  return ofPatient().map(({ videoId }) => videoId);
}
