import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { engagement } from '@/platform/telemetry';
import { store, useAppSelector } from '@/store';
import { selectPatientId } from '@/store/slices/chosenClinic';
import { selectClinicData } from '@/store/slices/clinicConfig';

/** Delay (ms) between two steps, because the messaging service handles one at a time. */
const stepDelay = 5000;

/** Registers the patient for the clinic's messages, if the clinic sends any. */
export function useEngagement() {
  const isInFront = useIsFocused();
  const patientId = useAppSelector(selectPatientId);
  const clinic = useAppSelector(selectClinicData);
  useEffect(() => {
    if (!isInFront || patientId === undefined) return;
    const isWanted = Boolean(clinic?.flagPermiteEnvioBraze);
    engagement.setEnabled(isWanted);
    if (isWanted) registerPatient(patientId);
  }, [isInFront, patientId, clinic]);
}

/**
 * Sets the patient as the user of the messaging service, then subscribes the phone to its push messages. Continues
 * while the patient is on another screen, but stops if they have signed out or another patient is in use.
 */
function registerPatient(patientId: number) {
  const steps = [() => engagement.setUser(String(patientId)), engagement.subscribeToPush];
  steps.forEach((step, index) => {
    setTimeout(
      () => {
        if (selectPatientId(store.getState()) === patientId) step();
      },
      (index + 1) * stepDelay,
    );
  });
}
