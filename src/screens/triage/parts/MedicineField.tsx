import { Inputfield } from '@/components/inputfield/Inputfield';
import { ChipList } from '@/components/selection/ChipList';
import type { MedicineSearch } from './useMedicineSearch';

type Props = { label: string; placeholder: string; search: MedicineSearch };

/** The name of a medicine, with what the platform offers for it. */
export const MedicineField = ({ label, placeholder, search }: Props) => (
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
  </>
);
