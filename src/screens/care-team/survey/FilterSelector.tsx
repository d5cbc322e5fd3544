import { type ReactNode, useEffect, useRef } from 'react';
import { View } from 'react-native';
import { SearchField } from '@/components/inputfield/SearchField';
import type { ApsSurveyOption } from '@/core/api/types';
import { Chips } from './Chips';

type Props = {
  label: string;
  placeholder: string;
  filterValue: string;
  setFilterValue: (text: string) => void;
  options: readonly ApsSurveyOption[];
  chosen: readonly ApsSurveyOption[];
  onToggle: (option: ApsSurveyOption) => void;
  formatLabel?: (label: string) => string;
  isSearching?: boolean;
  /** Messages about the search, such as "nothing found". */
  children?: ReactNode;
};

/** How long (ms) the search text stays after a choice, so that the patient sees the chip change. */
const clearDelayMs = 100;

/** A search field with the matching options below it. */
export function FilterSelector({
  label,
  placeholder,
  filterValue,
  setFilterValue,
  onToggle,
  isSearching,
  children,
  ...chips
}: Props) {
  const clearing = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(clearing.current), []);

  function handleTyping(text: string) {
    clearTimeout(clearing.current);
    setFilterValue(text);
  }

  function handleToggle(option: ApsSurveyOption) {
    onToggle(option);
    clearTimeout(clearing.current);
    clearing.current = setTimeout(() => setFilterValue(''), clearDelayMs);
  }

  return (
    <View>
      <SearchField
        label={label}
        placeholder={placeholder}
        value={filterValue}
        onChangeText={handleTyping}
        isSearching={isSearching}
      />
      {children}
      <Chips {...chips} label={label} onToggle={handleToggle} />
    </View>
  );
}
