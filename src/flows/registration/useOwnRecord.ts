import { isSamePatient } from '@/core/api/isSamePatient';
import { ThemeAssets } from '@/core/brand';
import { useAppSelector } from '@/store';
import { selectPatientId } from '@/store/slices/chosenClinic';
import { selectUserDetails } from '@/store/slices/userDetails';
import { type PatientAnswer, usePatientAnswer } from '../loading/usePatientAnswer';
import { loadPatientRecord } from './loadPatientRecord';

/** Whether the store contains the record of the patient in use. If it does not, the record is loaded. */
export function useOwnRecord(): PatientAnswer<unknown> {
  const isThere = useAppSelector(
    (state) =>
      // This brand never gets a record, so its form starts empty.
      ThemeAssets.appType === 'orquilo' || isSamePatient(selectUserDetails(state).id, selectPatientId(state)),
  );
  const loading = usePatientAnswer({
    name: 'ownRecord',
    isEnabled: !isThere,
    isRemembered: false,
    request: async () => (await loadPatientRecord({ checksOwner: true })) || undefined,
  });
  if (isThere) return { step: 'loaded', value: true, reload: loading.reload };
  // The record was loaded, but is no longer in the store. It is being loaded again.
  return loading.step === 'loaded' ? { step: 'loading', reload: loading.reload } : loading;
}
