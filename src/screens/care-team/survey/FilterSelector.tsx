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
  shown?: (label: string) => string;
  isSearching?: boolean;
  /** What became of the search, where the options don't say it. */
  children?: ReactNode;
};

/** Long enough to see that the tap has counted. */
const clearingMs = 100;

/** Finds in a long list what the patient types. */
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
    clearing.current = setTimeout(() => setFilterValue(''), clearingMs);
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
