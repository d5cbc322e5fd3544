import { reportVideoEnd } from '@/core/api/courses';
import type { Id } from '@/core/api/types';
import { store } from '@/store';
import { selectClinicToken, selectPatientId } from '@/store/slices/chosenClinic';

type End = { patientId: number | undefined; videoId: Id };

/** Watched videos that the platform has not confirmed yet. */
let unreported: End[] = [];

const isSame = (one: End) => (other: End) =>
  one.patientId === other.patientId && one.videoId === other.videoId;

async function send(end: End) {
  const isReported = await reportVideoEnd(end.videoId, selectClinicToken(store.getState()));
  if (isReported) unreported = unreported.filter((other) => !isSame(end)(other));
}

/** Reports to the platform that the patient in use has watched a video to its end. */
export function reportWatchedVideo(videoId: Id) {
  const end = { patientId: selectPatientId(store.getState()), videoId };
  if (!unreported.some(isSame(end))) unreported.push(end);
  return send(end);
}

/** Repeats the reports that failed. Resolves to the ids of the videos whose report has failed again. */
export async function repeatFailedReports(): Promise<Id[]> {
  const patientId = selectPatientId(store.getState());
  const ofPatient = () => unreported.filter((end) => end.patientId === patientId);
  await Promise.all(ofPatient().map(send));
  return ofPatient().map(({ videoId }) => videoId);
}
