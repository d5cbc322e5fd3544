import type { Id } from '@/core/api/types';
import { store } from '@/store';
import { selectPatientId } from '@/store/slices/chosenClinic';

const senders = new Set<Id | undefined>();

/** The platform has taken the health survey of the patient in use. */
export const noteSurveySent = () => void senders.add(selectPatientId(store.getState()));

/** True from then on, whether the platform can be asked or not. */
export const hasSentSurvey = () => senders.has(selectPatientId(store.getState()));
