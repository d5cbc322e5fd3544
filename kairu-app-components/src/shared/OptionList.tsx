import type { ReactElement } from 'react';
import { type ColorValue, FlatList, StyleSheet } from 'react-native';
import { Touchable } from './Touchable';

export type ListOption<Value> = { label: string; value: Value };

/** Puts the entry for "no choice" first. An empty or unknown value selects it. */
export function withEmptyOption<Value>(
  none: ListOption<Value | null>,
  options: readonly ListOption<Value>[],
  value: Value | '' | null | undefined,
) {
  const place = value === '' ? -1 : options.findIndex((option) => option.value === value);
  return { entries: [none, ...options], chosen: place + 1 };
}

type Props<Entry> = {
  label: string;
  entries: readonly Entry[];
  /** Index of the selected entry. */
  chosen: number;
  onChosen: (index: number) => void;
  /** Colours of the lines between the entries and of a pressed entry. */
  colors: Record<'line' | 'pressed', ColorValue>;
  children: (entry: Entry, isChosen: boolean, index: number) => ReactElement;
};

/** The list of options that a field opens. */
export const OptionList = <Entry,>({ label, entries, chosen, onChosen, colors, children }: Props<Entry>) => (
  <FlatList
    role="radiogroup"
    aria-label={label}
    data={entries}
    keyExtractor={(_, index) => String(index)}
    initialNumToRender={16}
    keyboardShouldPersistTaps="handled"
    style={{ flexGrow: 0, flexShrink: 1 }}
    renderItem={({ item, index }) => (
      <Touchable
        role="radio"
        aria-checked={index === chosen}
        onPress={() => onChosen(index)}
        style={[styles.entry, { borderBottomColor: colors.line }]}
        pressedStyle={{ backgroundColor: colors.pressed }}
      >
        {children(item, index === chosen, index)}
      </Touchable>
    )}
  />
);

const styles = StyleSheet.create({
  entry: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 52,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
  },
});
