import { Touchable } from 'kairu-app-components/shared';
import { FlatList } from 'react-native';
import { Icon } from '@/assets/kit/Icon';
import { makeStyles, useColors } from '@/core/theme';
import { Sheet } from '../page/Sheet';
import { Text } from '../text/Text';

type Props = {
  isVisible: boolean;
  title: string;
  entries: readonly { label: string }[];
  /** Position of the entry that is chosen now. */
  chosen: number;
  onChosen: (index: number) => void;
  onClose: () => void;
};

/** The list that a picker opens. */
export function PickerSheet({ isVisible, title, entries, chosen, onChosen, onClose }: Props) {
  const styles = useStyles();
  const colors = useColors();
  return (
    <Sheet isVisible={isVisible} title={title} onClose={onClose} closesBy="tapBeside" scrolls={false}>
      <FlatList
        role="radiogroup"
        aria-label={title}
        data={entries}
        keyExtractor={(_, index) => String(index)}
        initialNumToRender={16}
        style={styles.list}
        renderItem={({ item, index }) => (
          <Touchable
            role="radio"
            aria-checked={index === chosen}
            onPress={() => onChosen(index)}
            style={styles.entry}
            pressedStyle={styles.pressed}
          >
            <Text
              numberOfLines={2}
              face={index === chosen ? 'semiBold' : 'regular'}
              quiet={index === 0}
              style={styles.label}
            >
              {item.label}
            </Text>
            {index === chosen && <Icon name="check" color={colors.primary[300]} />}
          </Touchable>
        )}
      />
    </Sheet>
  );
}

const useStyles = makeStyles((colors) => ({
  list: { flexGrow: 0, flexShrink: 1 },
  entry: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 52,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: colors.neutral[100],
  },
  pressed: { backgroundColor: colors.primary[100] },
  label: { flex: 1 },
}));
