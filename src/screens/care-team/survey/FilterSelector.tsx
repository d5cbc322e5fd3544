import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { Icon } from '@/assets/kit/Icon';
import { Inputfield } from '@/components/inputfield/Inputfield';
import type { ApsSurveyOption } from '@/core/api/types';
import { useColors } from '@/core/theme';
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
  ...chips
}: Props) {
  const { primary } = useColors();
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
      <Inputfield
        label={label}
        placeholder={placeholder}
        value={filterValue}
        onChangeText={handleTyping}
        autoCorrect={false}
        rightComponent={<Icon name="search" color={primary[300]} style={{ marginRight: 12 }} />}
      />
      <Chips {...chips} label={label} onToggle={handleToggle} />
    </View>
  );
}
