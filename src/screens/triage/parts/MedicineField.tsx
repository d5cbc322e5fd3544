import { useTranslation } from 'react-i18next';
import { Inputfield } from '@/components/inputfield/Inputfield';
import { ChipList } from '@/components/selection/ChipList';
import { Text } from '@/components/text/Text';
import type { MedicineSearch } from './useMedicineSearch';

type Props = { label: string; placeholder: string; search: MedicineSearch };

/** The field for a medicine's name, with the suggestions of the platform below it. */
export function MedicineField({ label, placeholder, search }: Props) {
  const { t } = useTranslation();
  return (
    <>
      <Inputfield
        label={label}
        placeholder={placeholder}
        value={search.text}
        onChangeText={search.change}
        success={search.picked !== undefined}
        autoCorrect={false}
        autoCapitalize="sentences"
      />
      {search.suggestions.length > 0 && (
        <ChipList label={label} items={search.suggestions} onToggle={search.pick} />
      )}
      {search.hasFoundNone && (
        <Text role="status" quiet>
          {t('controls:noMedicineFound')}
        </Text>
      )}
    </>
  );
}
