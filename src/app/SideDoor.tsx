import { useEffect } from 'react';
import { waysEnum } from '@/core/codes/attendance';
import { navigate, navigationRef, tabNames } from '@/core/navigation';
import { store } from '@/store';
import { selectClinicId, selectPatientId } from '@/store/slices/chosenClinic';
import { App } from './App';

/** Screens to which no patient's way leads any more. */
export const sideDoors: Record<string, () => void> = {
  'older-intake'() {
    const state = store.getState();
    const paymentData = {
      professionalTypeId: 'MEDICO',
      professionalTypeLabel: 'Médico(a)',
      userId: selectPatientId(state),
      clinicId: selectClinicId(state),
    };
    navigate('Home', { screen: 'Symptoms', params: { paymentData } });
  },
  'older-captions'() {
    const items = [
      { idAnexo: 'a', nomeExtensao: 'png' },
      { idAnexo: 'b', nomeExtensao: 'pdf' },
    ];
    navigate('Home', { screen: 'ImagesAttached', params: { items, way: waysEnum.MEDICINES } });
  },
  'contact-info': () => navigate('ConfirmContactInfo'),
};

/** The app, which goes through the door as soon as its home is there. */
export function SideDoor({ open }: { open: () => void }) {
  useEffect(() => {
    // The container, which is not there yet, may take the listener twice and let go of it once.
    let isOpen = false;
    return navigationRef.addListener('state', () => {
      if (isOpen || navigationRef.getCurrentRoute()?.name !== tabNames.start()) return;
      isOpen = true;
      open();
    });
  }, [open]);
  return <App />;
}
