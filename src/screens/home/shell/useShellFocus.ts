import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';
import { preventGoBack } from '@/core/navigation';
import { sendFirebaseTokenToBackend } from '@/flows/device/deviceRegistration';
import { useAppDispatch, useAppSelector } from '@/store';
import { selectClinicToken, selectPatientId } from '@/store/slices/chosenClinic';
import { getClinicConfig } from '@/store/slices/clinicConfig';
import { couponName, discount } from '@/store/slices/discount';
import { resetScheduledReschedule } from '@/store/slices/rescheduledCallTest';
import { resetScheduled } from '@/store/slices/scheduled';

/** What has to be done each time the home side comes to the front, and for each patient. */
export function useFocusTasks() {
  const dispatch = useAppDispatch();
  const isInFront = useIsFocused();
  const patientId = useAppSelector(selectPatientId);
  const token = useAppSelector(selectClinicToken);

  const run = useEffectEvent(() => {
    dispatch(resetScheduledReschedule());
    dispatch(resetScheduled());
    dispatch(getClinicConfig(token));
    sendFirebaseTokenToBackend();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: another patient has tasks of her own.
  useEffect(() => {
    if (isInFront) run();
  }, [isInFront, patientId]);
}

/** The way out of the signed-in side is the profile menu, not a step back too many. */
export function useNoWayBack() {
  const navigation = useNavigation();
  const isInFront = useIsFocused();

  useEffect(() => preventGoBack(navigation), [navigation]);
  useEffect(() => {
    if (!isInFront) return;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => true);
    return () => subscription.remove();
  }, [isInFront]);
}

/** No coupon outlives its checkout. One that is applied after the patient has moved on is not touched. */
export function useCouponReset() {
  const dispatch = useAppDispatch();
  const isInFront = useIsFocused();

  useEffect(() => {
    if (!isInFront) return;
    const reset = setTimeout(() => {
      dispatch(discount(0));
      dispatch(couponName(null));
    }, 5000);
    return () => clearTimeout(reset);
  }, [isInFront, dispatch]);
}
