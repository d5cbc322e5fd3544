import type { NavigationProp } from '@react-navigation/native';
import type { ServiceRecord } from '@/core/api/types';
import type { RootRoutes } from '@/core/navigation';
import { choiceParams } from '@/flows/registration/choiceParams';
import { isRegistrationComplete } from '@/flows/registration/missingData';
import { crashes } from '@/platform/telemetry';
import { store } from '@/store';
import { logCustomEvent, slugify } from '@/store/analytics';
import { selectChosenProfile, selectClinicId, selectPatientId } from '@/store/slices/chosenClinic';
import { setIsRescheduled } from '@/store/slices/rescheduled';
import { selectUserDetails } from '@/store/slices/userDetails';

/**
 * Opens the choice between a consultation now and a booking. If the registration is incomplete, its form comes first.
 */
export function goFoward(service: ServiceRecord, navigation: NavigationProp<RootRoutes>) {
  const state = store.getState();
  const details = selectUserDetails(state);
  // While the patient's details are still loading, the data from the sign-in fills the form.
  const userDetails =
    details.id === undefined ? { ...details, ...selectChosenProfile(state).paciente } : details;
  const userId = String(selectPatientId(state));
  const clinicId = String(selectClinicId(state));
  store.dispatch(setIsRescheduled(false));

  try {
    logCustomEvent(`Pac_Home_${slugify(service.descricaoGeral)}`);
    if (!isRegistrationComplete(userDetails)) {
      const params = { selectedItem: service, userDetails, userId, clinicId };
      return navigation.navigate('Home', { screen: 'SaveBasicInformations', params });
    }
    const params = choiceParams(service, { userId, clinicId });
    navigation.navigate('Home', { screen: 'ChooseAttendance', params });
  } catch (error) {
    crashes.setAttribute('userId', userId);
    crashes.setAttribute('clinicId', clinicId);
    crashes.record(error, 'ProfessionalTypeList - GoFoward');
  }
}
