import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { useScreen } from '@/core/navigation';
import { useAppDispatch, useAppSelector } from '@/store';
import { logCustomEvent } from '@/store/analytics';
import { selectGreetingName } from '@/store/patientName';
import { selectClinicToken } from '@/store/slices/chosenClinic';
import {
  getSimptoms,
  removeAllUncheckedStrongSimptoms,
  selectCheckedSimptoms,
  selectIsLoadingSimptoms,
  selectSimptoms,
  storeCheckedSimptoms,
} from '@/store/slices/simptoms';
import { SymptomPage } from './SymptomPage';

const texts = 'home:immediateAttendance.symptoms';

/** Asks for the patient's symptoms. */
export default function IntakeSymptoms() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { navigation, params } = useScreen<'Symptoms'>();
  const name = useAppSelector(selectGreetingName);
  const token = useAppSelector(selectClinicToken);
  const symptoms = useAppSelector(selectSimptoms);
  const isLoading = useAppSelector(selectIsLoadingSimptoms);
  const selected = useAppSelector(selectCheckedSimptoms);

  useEffect(() => {
    // Clears the symptoms of an earlier consultation.
    dispatch(storeCheckedSimptoms([]));
  }, [dispatch]);
  useEffect(() => {
    dispatch(getSimptoms(token));
  }, [dispatch, token]);
  // Clears the strongest symptoms on each return, because the patient may now change the list that they
  // were chosen from.
  useFocusEffect(useCallback(() => void dispatch(removeAllUncheckedStrongSimptoms()), [dispatch]));

  return (
    <SymptomPage
      title={params.paymentData.professionalTypeLabel}
      progress={33}
      question={`${t(`${texts}.whatAreFeeling`)} ${name}?`}
      explanation={t(`${texts}.informTheSymptoms`)}
      search={{ label: t(`${texts}.get`), hint: t(`${texts}.getSymptoms`) }}
      symptoms={symptoms}
      isLoading={isLoading}
      selected={selected}
      onChange={(list) => {
        if (list.length > selected.length) logCustomEvent('selec_sintoma_atend_imediato_t');
        dispatch(storeCheckedSimptoms(list));
      }}
      action={{
        title: t(`${texts}.continue`),
        onPress() {
          logCustomEvent('prosseguir_sintomas_t');
          navigation.navigate(selected.length > 0 ? 'StrongSymptoms' : 'Medicines', params);
        },
      }}
    />
  );
}
