import { useIsFocused } from '@react-navigation/native';
import { nameOfType } from '@/core/codes/specialistTexts';
import { openScheduledBooking, useNavigationEffect, useScreen } from '@/core/navigation';
import { beginBooking } from '@/flows/booking/beginBooking';
import { sameProfessional } from '@/flows/booking/sameProfessional';
import { store, useAppDispatch, useAppSelector } from '@/store';
import { selectClinicServices, selectServiceOf } from '@/store/slices/clinicConfig';
import { storeAttendanceData } from '@/store/slices/scheduled';

/** Opens the booking for which the patient was sent to the home screen, once the clinic's services are known. */
export function useBookingWish() {
  const dispatch = useAppDispatch();
  const { navigation, params } = useScreen<'BottomTabs'>();
  const services = useAppSelector(selectClinicServices);
  const isInFront = useIsFocused();
  const wish = params.booking;

  // Depends on `services`, because the next list may contain the wanted type.
  useNavigationEffect(() => {
    if (!isInFront || !wish) return;
    if ('professionalOf' in wish) {
      navigation.setParams({ booking: undefined });
      beginBooking(sameProfessional(wish.professionalOf));
      return navigation.navigate('Schedule');
    }
    const service = selectServiceOf(store.getState(), wish.professionalTypeId);
    if (!service) return;
    navigation.setParams({ booking: undefined });
    const { servicoAgendamentoManual: isManual, servicAgendamentoAutomatico: isAutomatic } = service;
    const type = {
      professionalTypeId: service.id,
      professionalTypeLabel: nameOfType(service.id, service.descricao),
    };
    dispatch(storeAttendanceData({ hasPreference: isManual, ...type }));
    openScheduledBooking(isManual, isAutomatic, type, navigation);
  }, [isInFront, wish, services]);
}
