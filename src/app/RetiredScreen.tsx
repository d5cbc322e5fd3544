import { useEffect } from 'react';
import { waysEnum } from '@/core/codes/attendance';
import { navigate, navigationRef, tabNames } from '@/core/navigation';
import { store } from '@/store';
import { selectClinicId, selectPatientId } from '@/store/slices/chosenClinic';
import { App } from './App';

/** Older screens that no patient can reach any more. The component gallery links to them. */
export const retiredScreens: Record<string, () => void> = {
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

/** The app, which opens one of these screens as soon as the home screen is shown. */
export function RetiredScreen({ open }: { open: () => void }) {
  useEffect(() => {
    // Prevents a second opening: the navigation container is not mounted yet, and may register this listener twice
    // when it mounts.
    let isOpen = false;
    return navigationRef.addListener('state', () => {
      if (isOpen || navigationRef.getCurrentRoute()?.name !== tabNames.start()) return;
      isOpen = true;
      open();
    });
  }, [open]);
  return <App />;
}
