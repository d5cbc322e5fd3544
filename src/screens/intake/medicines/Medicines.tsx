import { useTranslation } from 'react-i18next';
import { Keyboard } from 'react-native';
import { Button } from '@/components/button/Button';
import { SearchField } from '@/components/inputfield/SearchField';
import { Page } from '@/components/page/Page';
import { ProgressStatus } from '@/components/progress-status/ProgressStatus';
import { useScreen } from '@/core/navigation';
import { useAppSelector } from '@/store';
import { logCustomEvent } from '@/store/analytics';
import { selectGreetingName } from '@/store/patientName';
import { selectIncludedMedicines } from '@/store/slices/medicines';
import { MedicineController } from './MedicineController';
import { MedicineList } from './MedicineList';
import { useMedicineEditing } from './useMedicineEditing';

const texts = 'home:immediateAttendance.medicines';

/** Asks which medicines the patient takes. */
export default function Medicines() {
  const { t } = useTranslation();
  const { navigation, params } = useScreen<'Medicines'>();
  const name = useAppSelector(selectGreetingName);
  const medicines = useAppSelector(selectIncludedMedicines);
  const editing = useMedicineEditing();

  function openSearch() {
    // Removes the focus from the search field. Otherwise the field would get it back when the patient returns, and
    // open the search again.
    Keyboard.dismiss();
    navigation.navigate('AddMedicines');
  }

  function openNext() {
    logCustomEvent('prosseguir_medicamentos_t');
    navigation.navigate('AttendanceAttachment', params);
  }

  return (
    <>
      <Page
        title={params.paymentData.professionalTypeLabel}
        progress={<ProgressStatus percentage step={66} progress="66%" chevron />}
        heading={`${t(`${texts}.youTakeSomeMedicine`)} ${name}?`}
        text={t(`${texts}.informeTheMedicineName`)}
        footer={
          <Button
            title={t(medicines.length > 0 ? `${texts}.continue` : `${texts}.dontTake`)}
            onPress={openNext}
            fullWidth
          />
        }
      >
        <SearchField
          label={t(`${texts}.getMedicine`)}
          placeholder={t(`${texts}.medicineEx`)}
          value=""
          onInputFocus={openSearch}
        />
        <MedicineList medicines={medicines} onEdit={editing.edit} />
      </Page>
      <MedicineController editing {...editing.dialog} />
    </>
  );
}
