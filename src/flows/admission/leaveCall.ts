import { store } from '@/store';
import { setAcceptedEntry } from '@/store/slices/acceptedEntry';
import { resetTriage } from '@/store/slices/triage';
import { openRating } from '../rating/openRating';
import type { CallRouteParams } from './types';

/** Leads from a call that is over to its rating. What she told for this consultation is of no use to the next. */
export function leaveCall({ idAtendimento, nomeProfissional, professionalTypeLabel }: CallRouteParams) {
  store.dispatch(resetTriage());
  store.dispatch(setAcceptedEntry(null));
  openRating({ idAtendimento, nomeProfissional, professionalTypeLabel });
}
