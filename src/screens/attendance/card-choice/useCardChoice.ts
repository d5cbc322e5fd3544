import { useEffect } from 'react';
import type { HealthPlanCard } from '@/core/api/types';
import { hasTriage } from '@/core/codes/professionals';
import { openScheduledBooking, useScreen } from '@/core/navigation';
import { store, useAppDispatch } from '@/store';
import { selectClinicToken } from '@/store/slices/chosenClinic';
import { getClinicConfig } from '@/store/slices/clinicConfig';
import { storeAttendanceData } from '@/store/slices/scheduled';
import { selectTriage, storeTriageAttendanceData } from '@/store/slices/triage';

/** Stores the chosen card for the consultation, and opens the next screen. */
export function useCardChoice() {
  const { navigation, params } = useScreen<'SelectCNU'>();
  const dispatch = useAppDispatch();
  const { professionalTypeId, professionalTypeLabel, manual = false, automatic = false } = params;
  const type = { professionalTypeId, professionalTypeLabel };

  useEffect(() => {
    dispatch(getClinicConfig(selectClinicToken(store.getState())));
  }, [dispatch]);

  function choose(cnu: HealthPlanCard) {
    if (params.isScheduled) {
      dispatch(storeAttendanceData({ hasPreference: manual, ...type, cnu }));
      return openScheduledBooking(manual, automatic, type, navigation);
    }
    dispatch(storeTriageAttendanceData({ ...selectTriage(store.getState()).attendanceData, cnu }));
    const screen = hasTriage(professionalTypeId) ? 'TriageWelcome' : 'UserDataWithoutCRM';
    navigation.navigate('Home', { screen, params: type });
  }

  return { title: professionalTypeLabel, cards: params.cnu, choose };
}
