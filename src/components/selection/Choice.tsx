import { useState } from 'react';
import { RadioButton } from '@/components/selection/RadioButton';
import type { Option } from '@/components/selection/types';
import { makeStyles } from '@/core/theme';
import type { Answer } from '@/store/types';

type Props = {
  label: string;
  options: readonly Option<string>[];
  value?: string;
  onChosen: (answer: Answer) => void;
  isRow?: boolean;
};

/** A group of options, of which one can be chosen. Also follows `value` when it changes from outside. */
export function Choice({ label, options, value, onChosen, isRow = false }: Props) {
  const styles = useStyles();
  const [shown, setShown] = useState({ value, resetCount: 0 });
  // The radio buttons store the choice themselves. The new key resets them when `value` changes from outside.
  if (shown.value !== value) setShown({ value, resetCount: shown.resetCount + 1 });

  function choose(option: Option<string>) {
    if (!option.value) return;
    setShown((before) => ({ ...before, value: option.value }));
    onChosen(option);
  }

  return (
    <RadioButton
      key={shown.resetCount}
      label={label}
      data={options}
      initial={options.findIndex((option) => option.value === value) + 1}
      selectedRadio={choose}
      style={isRow ? styles.row : styles.column}
      innerContainerStyle={[styles.option, isRow && styles.optionInRow]}
      textStyle={styles.text}
    />
  );
}

const useStyles = makeStyles((colors) => ({
  row: { flexDirection: 'row', flexWrap: 'nowrap', gap: 8 },
  column: { flexDirection: 'column', flexWrap: 'nowrap', alignItems: 'stretch', gap: 8 },
  option: {
    minHeight: 48,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: colors.neutral[100],
    borderRadius: 8,
  },
  optionInRow: { flex: 1, paddingHorizontal: 8 },
  text: { fontSize: 16 },
}));
