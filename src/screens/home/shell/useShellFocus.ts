import { type NavigationProp, useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';
import { preventGoBack, type RootRoutes } from '@/core/navigation';
import { sendFirebaseTokenToBackend } from '@/flows/device/deviceRegistration';
import { type RootState, useAppDispatch, useAppSelector } from '@/store';
import { selectIsSignedIn } from '@/store/slices/auth';
import { selectClinicToken, selectPatientId } from '@/store/slices/chosenClinic';
import { getClinicConfig } from '@/store/slices/clinicConfig';
import { couponName, discount } from '@/store/slices/discount';
import { selectOwesCode } from '@/store/slices/mfa';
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

/** What has to be done before the home is hers: choosing whose clinic she enters, and typing its code. */
function pendingStep(state: RootState): 'Multiprofile' | 'MFA' | undefined {
  if (selectIsSignedIn(state) && selectClinicToken(state) === '') return 'Multiprofile';
  return selectOwesCode(state) ? 'MFA' : undefined;
}

/** Help, a message or an ended call may lead home from anywhere, but nobody past a step that is still to be taken. */
export function useEntranceGuard() {
  const navigation = useNavigation<NavigationProp<RootRoutes>>();
  const isInFront = useIsFocused();
  const pending = useAppSelector(pendingStep);

  useEffect(() => {
    if (isInFront && pending) navigation.navigate('Auth', { screen: pending });
  }, [isInFront, pending, navigation]);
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
