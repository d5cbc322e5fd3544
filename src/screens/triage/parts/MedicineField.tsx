import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Inputfield } from '@/components/inputfield/Inputfield';
import { ChipList } from '@/components/selection/ChipList';
import { News } from '@/components/text/News';
import { Text } from '@/components/text/Text';
import type { MedicineSearch } from './useMedicineSearch';

type Props = { label: string; placeholder: string; search: MedicineSearch };

/** The field for a medicine's name, with the suggestions of the platform below it. */
export function MedicineField({ label, placeholder, search }: Props) {
  const { t } = useTranslation();
  return (
    <View>
      <Inputfield
        label={label}
        placeholder={placeholder}
        value={search.text}
        onChangeText={search.change}
        success={search.picked !== undefined}
        autoCorrect={false}
        autoCapitalize="sentences"
      />
      <News aria-live="polite" style={search.hasAnswer && { marginTop: 12 }}>
        {search.suggestions.length > 0 && (
          <ChipList label={label} items={search.suggestions} onToggle={search.pick} />
        )}
        {search.hasFoundNone && <Text quiet>{t('controls:noMedicineFound')}</Text>}
      </News>
    </View>
  );
}
