import { isPatient } from '@/core/api/isPatient';
import { readPatientDetails } from '@/core/api/patient';
import { ThemeAssets } from '@/core/brand';
import { store, useAppSelector } from '@/store';
import { selectPatientId } from '@/store/slices/chosenClinic';
import { selectUserDetails, storeUserDetails } from '@/store/slices/userDetails';
import { forPatient } from '../loading/forPatient';
import { type PatientAnswer, usePatientAnswer } from '../loading/usePatientAnswer';

/** Whether the store contains the record of the patient in use. If it does not, the record is loaded. */
export function useOwnRecord(): PatientAnswer<unknown> {
  const isThere = useAppSelector(
    (state) =>
      // This brand never gets a record, so its form starts empty.
      ThemeAssets.appType === 'orquilo' || isPatient(selectUserDetails(state).id, selectPatientId(state)),
  );
  const loading = usePatientAnswer({
    name: 'ownRecord',
    isAsked: !isThere,
    isRemembered: false,
    async ask() {
      const patientId = selectPatientId(store.getState());
      if (patientId === undefined) return;
      const answer = await forPatient((token) => readPatientDetails(patientId, token));
      if (answer.kind !== 'accepted' || !isPatient(answer.object?.id, patientId)) return;
      store.dispatch(storeUserDetails(answer.object));
      return true;
    },
  });
  if (isThere) return { step: 'here', value: true, ask: loading.ask };
  return loading.step === 'here' ? { step: 'asking', ask: loading.ask } : loading;
}
