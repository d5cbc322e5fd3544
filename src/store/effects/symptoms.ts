import { resultOf } from '@/core/api/answer';
import { listSymptoms } from '@/core/api/health';
import { t } from '@/core/i18n';
import { showAlert } from '@/platform/alert';
import { getSimptoms, selectSimptoms, storeSimptoms } from '../slices/simptoms';
import { type Run, takeLatest } from './runner';

async function getSimptomsData({ token }: { token?: string }, { dispatch, getState, pause }: Run) {
  const symptoms = resultOf(await pause(listSymptoms(token)));
  const isLoaded = Array.isArray(symptoms);
  if (!isLoaded) showAlert({ title: t('others:services.requestFailed') });
  // After a failure the old list is stored again, because only `storeSimptoms` ends the loading state. The patient can
  // go on without a list.
  dispatch(storeSimptoms(isLoaded ? symptoms : selectSimptoms(getState())));
}

export const watchSymptoms = () => takeLatest(getSimptoms, getSimptomsData);
