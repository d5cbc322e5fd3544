import { resultOf } from '@/core/api/answer';
import { listSymptoms } from '@/core/api/symptoms';
import { t } from '@/core/i18n';
import { showAlert } from '@/platform/alert';
import { getSimptoms, storeSimptoms } from '../slices/simptoms';
import { newestWins, type Run } from './runner';

async function getSimptomsData({ token }: { token?: string }, { dispatch, pause }: Run) {
  const symptoms = resultOf(await pause(listSymptoms(token)));
  if (symptoms === undefined) showAlert({ title: t('others:services.requestFailed') });
  else dispatch(storeSimptoms(symptoms));
}

export const watchSymptoms = () => newestWins(getSimptoms, getSimptomsData);
