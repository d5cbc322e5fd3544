import { useTranslation } from 'react-i18next';
import { useScreen } from '@/core/navigation';
import { useAppDispatch, useAppSelector } from '@/store';
import { selectGreetingName } from '@/store/patientName';
import {
  selectCheckedSimptoms,
  selectCheckedStrongSimptoms,
  storeCheckedStrongSimptoms,
} from '@/store/slices/simptoms';
import { SymptomPage } from './SymptomPage';

const texts = 'home:immediateAttendance.strongSymptoms';

/** Asks which of the symptoms bother the patient most. */
export default function StrongSymptoms() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { navigation, params } = useScreen<'StrongSymptoms'>();
  const name = useAppSelector(selectGreetingName);
  const symptoms = useAppSelector(selectCheckedSimptoms);
  const selected = useAppSelector(selectCheckedStrongSimptoms);

  return (
    <SymptomPage
      title={params.paymentData.professionalTypeLabel}
      progress={50}
      question={`${t(`${texts}.someSymptoms`)} ${name}?`}
      explanation={t(`${texts}.informTheSymptoms`)}
      search={{ label: t(`${texts}.get`), hint: t(`${texts}.getSymptoms`) }}
      symptoms={symptoms}
      selected={selected}
      onChange={(list) => dispatch(storeCheckedStrongSimptoms(list))}
      action={{
        title: t(selected.length > 0 ? `${texts}.continue` : `${texts}.not`),
        onPress: () => navigation.navigate('Medicines', params),
      }}
    />
  );
}
