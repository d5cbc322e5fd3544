import { useIsFocused } from '@react-navigation/native';
import { nameOfType } from '@/core/codes/specialistTexts';
import { openScheduledBooking, useNavigationEffect, useScreen } from '@/core/navigation';
import { beginBooking } from '@/flows/booking/beginBooking';
import { bookingDataOf } from '@/flows/booking/bookingDataOf';
import { store, useAppDispatch, useAppSelector } from '@/store';
import { selectClinicServices, selectServiceOf } from '@/store/slices/clinicConfig';
import { storeAttendanceData } from '@/store/slices/scheduled';

/** Opens the booking for which the patient was sent to the home screen, once the clinic's services are known. */
export function useRequestedBooking() {
  const dispatch = useAppDispatch();
  const { navigation, params } = useScreen<'BottomTabs'>();
  const services = useAppSelector(selectClinicServices);
  const isInFront = useIsFocused();
  const request = params.booking;

  // The request names either an appointment, whose professional is booked again, or a professional type. The effect
  // depends on `services`, because the type can only be booked once the list that contains it has loaded.
  useNavigationEffect(() => {
    if (!isInFront || !request) return;
    if ('professionalOf' in request) {
      navigation.setParams({ booking: undefined });
      beginBooking(bookingDataOf(request.professionalOf));
      return navigation.navigate('Schedule');
    }
    const service = selectServiceOf(store.getState(), request.professionalTypeId);
    if (!service) return;
    navigation.setParams({ booking: undefined });
    const { servicoAgendamentoManual: isManual, servicAgendamentoAutomatico: isAutomatic } = service;
    const type = {
      professionalTypeId: service.id,
      professionalTypeLabel: nameOfType(service.id, service.descricao),
    };
    dispatch(storeAttendanceData({ hasPreference: isManual, ...type }));
    openScheduledBooking(isManual, isAutomatic, type, navigation);
  }, [isInFront, request, services]);
}
