import type { Id } from '@/core/api/types';
import { store } from '@/store';
import { selectPatientId } from '@/store/slices/chosenClinic';

const senders = new Set<Id | undefined>();

/** Remembers that the platform has accepted the health survey of the patient in use. */
export const rememberSurveySent = () => void senders.add(selectPatientId(store.getState()));

/** Whether the patient in use has sent the survey since the app started. Needs no answer from the platform. */
export const hasSentSurvey = () => senders.has(selectPatientId(store.getState()));
