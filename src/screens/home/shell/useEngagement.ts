import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { engagement } from '@/platform/telemetry';
import { store, useAppSelector } from '@/store';
import { selectPatientId } from '@/store/slices/chosenClinic';
import { selectClinicData } from '@/store/slices/clinicConfig';

/** The service takes one thing after the other. */
const stepTime = 5000;

/** Lets the clinic's messages reach the patient, where the clinic sends any. */
export function useEngagement() {
  const isInFront = useIsFocused();
  const patientId = useAppSelector(selectPatientId);
  const clinic = useAppSelector(selectClinicData);
  useEffect(() => {
    if (!isInFront || patientId === undefined) return;
    const isWanted = Boolean(clinic?.flagPermiteEnvioBraze);
    engagement.setEnabled(isWanted);
    if (isWanted) introduce(patientId);
  }, [isInFront, patientId, clinic]);
}

/** Goes on while she is elsewhere in the app, but not for somebody who has left it. */
function introduce(patientId: number) {
  const steps = [() => engagement.setUser(String(patientId)), engagement.subscribeToPush];
  steps.forEach((step, place) => {
    setTimeout(
      () => {
        if (selectPatientId(store.getState()) === patientId) step();
      },
      (place + 1) * stepTime,
    );
  });
}
