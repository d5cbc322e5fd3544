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

/** Leads to the choice between now and later, by way of the registration where something is missing in it. */
export function goFoward(service: ServiceRecord, navigation: NavigationProp<RootRoutes>) {
  const state = store.getState();
  const details = selectUserDetails(state);
  // While her details are still on their way, what came with the sign-in saves her from typing it again.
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
