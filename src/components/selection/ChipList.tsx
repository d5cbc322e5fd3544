import { Touchable } from 'kairu-app-components/shared';
import { memo } from 'react';
import { View } from 'react-native';
import { NewsContext } from '@/components/text/News';
import { Text } from '@/components/text/Text';
import { makeStyles } from '@/core/theme';
import { idsOf, type Named } from './named';

type Props<Item extends Named> = {
  /** Accessible name of the group. */
  label: string;
  items: readonly Item[];
  chosen?: readonly Named[];
  /** Has to be the same function on each render. Otherwise each tap re-renders every chip of a long list. */
  onToggle: (item: Item) => void;
};

/** Symptoms, illnesses or medicines to choose from. */
export function ChipList<Item extends Named>({ label, items, chosen = [], onToggle }: Props<Item>) {
  const styles = useStyles();
  const ids = idsOf(chosen);
  return (
    // Phones do not read a whole list aloud when it appears.
    <NewsContext value={null}>
      <View role="group" aria-label={label} style={styles.chips}>
        {items.map((item) => (
          <Chip
            key={item.id}
            item={item}
            isChosen={ids.has(String(item.id))}
            onToggle={onToggle as (item: Named) => void}
          />
        ))}
      </View>
    </NewsContext>
  );
}

type ChipProps = { item: Named; isChosen: boolean; onToggle: (item: Named) => void };

const Chip = memo(({ item, isChosen, onToggle }: ChipProps) => {
  const styles = useStyles();
  return (
    <Touchable
      role="checkbox"
      aria-checked={isChosen}
      onPress={() => onToggle(item)}
      style={[styles.chip, isChosen && styles.chosen, isChosen && styles.chosenChip]}
    >
      <Text style={isChosen && styles.chosenText}>{item.descricao}</Text>
    </Touchable>
  );
});

/** The chosen items, read-only. */
export function Pills({ items }: { items: readonly Named[] }) {
  const styles = useStyles();
  return (
    <View style={styles.chips}>
      {items.map(({ id, descricao }) => (
        <View key={id} style={[styles.pill, styles.chosen]}>
          <Text size="small" style={styles.chosenText}>
            {descricao}
          </Text>
        </View>
      ))}
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  chip: {
    justifyContent: 'center',
    maxWidth: '100%',
    minHeight: 44,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: colors.neutral[100],
    borderRadius: 20,
    backgroundColor: colors.neutral[100],
  },
  // The two background colours alone are hard to tell apart.
  chosenChip: { borderColor: colors.primary[300] },
  pill: { maxWidth: '100%', paddingVertical: 4, paddingHorizontal: 12, borderRadius: 20 },
  chosen: { backgroundColor: colors.primary[100] },
  chosenText: { color: colors.primary[300] },
}));
