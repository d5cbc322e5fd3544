import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { store, useAppDispatch, useAppSelector } from '@/store';
import { selectClinicToken, selectPatientId } from '@/store/slices/chosenClinic';
import { selectTriage, storeUserData } from '@/store/slices/triage';
import { getUserDetails, selectUserDetails } from '@/store/slices/userDetails';
import { completeContactData } from './contactData';

/**
 * The contact data with which the professional reaches the patient. It is stored in the triage, so that exactly the
 * data on the screen is sent.
 */
export function useContactData() {
  const dispatch = useAppDispatch();
  const onFile = useAppSelector(selectUserDetails);
  const typed = useAppSelector((state) => selectTriage(state).userData);

  useFocusEffect(
    useCallback(() => {
      const state = store.getState();
      dispatch(getUserDetails(selectPatientId(state), selectClinicToken(state)));
    }, [dispatch]),
  );

  const data = completeContactData(typed, onFile);
  const isStored = JSON.stringify(data) === JSON.stringify(completeContactData(typed, {}));
  // biome-ignore lint/correctness/useExhaustiveDependencies: `data` is left out, because it is a new object at each render. `isStored` shows whether its content has to be stored.
  useEffect(() => {
    if (!isStored) dispatch(storeUserData(data));
  }, [isStored, dispatch]);

  return data;
}
