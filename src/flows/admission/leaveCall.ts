import { store } from '@/store';
import { setAcceptedEntry } from '@/store/slices/acceptedEntry';
import { resetTriage } from '@/store/slices/triage';
import { openRating } from '../rating/openRating';
import type { CallRouteParams } from './types';

/**
 * Opens the rating of a call that is over. Clears the triage, because its answers were only for this consultation.
 */
export function leaveCall({ idAtendimento, nomeProfissional, professionalTypeLabel }: CallRouteParams) {
  store.dispatch(resetTriage());
  store.dispatch(setAcceptedEntry(null));
  openRating({ idAtendimento, nomeProfissional, professionalTypeLabel });
}
