import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { store, useAppSelector } from '@/store';
import { logCustomEvent } from '@/store/analytics';
import { clearAttachments, clearAttachmentsOfSchedule } from '@/store/slices/attachments';
import { selectClinicToken, selectPatientId } from '@/store/slices/chosenClinic';
import { getClinicConfig, selectIsClinicConfigLoading } from '@/store/slices/clinicConfig';
import { creditCardListRequest } from '@/store/slices/creditCardList';
import { cleanMedicine } from '@/store/slices/medicines';
import { getUserDetails } from '@/store/slices/userDetails';

/**
 * Reloads the data of the home screen on each return, and clears the medicines and files of an unfinished
 * consultation or booking.
 */
export function useRefresh() {
  const isInFront = useIsFocused();
  const patientId = useAppSelector(selectPatientId);
  const isConfigLoading = useAppSelector(selectIsClinicConfigLoading);
  // Until the first load has started, an empty home screen is loading, not failed.
  const [hasStarted, setHasStarted] = useState(false);

  const refresh = useEffectEvent(() => {
    logCustomEvent('home_start_t');
    load();
    clearUnfinished();
    setHasStarted(true);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: also reloads when the patient in use changes.
  useEffect(() => {
    if (isInFront) refresh();
  }, [isInFront, patientId]);

  return { isLoading: isConfigLoading || !hasStarted, retry: load };
}

function load() {
  const state = store.getState();
  const token = selectClinicToken(state);
  store.dispatch(getClinicConfig(token));
  store.dispatch(creditCardListRequest());
  store.dispatch(getUserDetails(selectPatientId(state), token));
}

function clearUnfinished() {
  store.dispatch(cleanMedicine());
  store.dispatch(clearAttachments());
  store.dispatch(clearAttachmentsOfSchedule());
}
