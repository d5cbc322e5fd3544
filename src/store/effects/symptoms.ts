import { broughtBy } from '@/core/api/answer';
import { listSymptoms } from '@/core/api/symptoms';
import { getSimptoms, storeSimptoms } from '../slices/simptoms';
import { newestWins, type Run } from './runner';

async function getSimptomsData({ token }: { token?: string }, { dispatch, pause }: Run) {
  const symptoms = broughtBy(await pause(listSymptoms(token)));
  if (symptoms !== undefined) dispatch(storeSimptoms(symptoms));
}

export const watchSymptoms = () => newestWins(getSimptoms, getSimptomsData);
