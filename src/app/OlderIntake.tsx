import { useEffect } from 'react';
import { navigate, navigationRef, tabNames } from '@/core/navigation';
import { store } from '@/store';
import { selectClinicId, selectPatientId } from '@/store/slices/chosenClinic';
import { App } from './App';

/** The app, which opens the older intake as soon as its home is there. No patient's way leads to it any more. */
export function OlderIntake() {
  useEffect(() => {
    const stop = navigationRef.addListener('state', () => {
      if (navigationRef.getCurrentRoute()?.name !== tabNames.start()) return;
      stop();
      const state = store.getState();
      const paymentData = {
        professionalTypeId: 'MEDICO',
        professionalTypeLabel: 'Médico(a)',
        userId: selectPatientId(state),
        clinicId: selectClinicId(state),
      };
      navigate('Home', { screen: 'Symptoms', params: { paymentData } });
    });
    return stop;
  }, []);
  return <App />;
}
