import { Touchable } from 'kairu-app-components/shared';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Link } from '@/components/link/Link';
import { Text } from '@/components/text/Text';
import { capitalizeWords } from '@/core/format/capitalizeWords';
import { makeStyles, useColors } from '@/core/theme';
import { useAppDispatch } from '@/store';
import { removeMedicine } from '@/store/slices/medicines';
import type { IncludedMedicine } from '@/store/types';
import { periodText } from './period';

type Props = { medicines: IncludedMedicine[]; onEdit: (medicine: IncludedMedicine) => void };

/** The medicines that the patient takes. A tap on one opens the question how long the patient has been taking it. */
export function MedicineList({ medicines, onEdit }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { danger } = useColors();
  const dispatch = useAppDispatch();

  return (
    <View style={styles.list}>
      {medicines.map((medicine, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: an id would not be unique, because the patient can add the same medicine twice.
        <View key={index} style={styles.card}>
          <Touchable onPress={() => onEdit(medicine)} style={styles.medicine}>
            <Text face="bold">{capitalizeWords(medicine.nome ?? '')}</Text>
            <Text quiet size="small">
              {periodText(medicine)}
            </Text>
          </Touchable>
          <Link
            label={t('home:immediateAttendance.medicines.medicineList.remove')}
            color={danger[300]}
            onPress={() => dispatch(removeMedicine(medicine.idMedicamento))}
            customStyle
          />
        </View>
      ))}
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  list: { gap: 12 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    minHeight: 72,
    paddingRight: 16,
    borderWidth: 1,
    borderColor: colors.neutral[100],
    borderRadius: 8,
    backgroundColor: colors.common.white,
  },
  medicine: { flex: 1, gap: 4, paddingVertical: 12, paddingLeft: 16 },
}));
