import { Touchable } from 'kairu-app-components/shared';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Icon } from '@/assets/kit/Icon';
import { Text } from '@/components/text/Text';
import { makeStyles, useColors } from '@/core/theme';

type Props<Item> = {
  items: readonly Item[];
  nameOf: (item: Item) => string;
  /** Undefined makes the list read-only. */
  onRemove?: (item: Item) => void;
};

export function MedicineList<Item extends object>({ items, nameOf, onRemove }: Props<Item>) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { primary, secondary } = useColors();
  return (
    <View style={styles.list}>
      {items.map((item, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: an id would not be unique, because the patient's record may contain the same medicine twice.
        <View key={index} style={styles.line}>
          <Icon name="pill" color={primary[300]} />
          <Text style={styles.name}>{nameOf(item)}</Text>
          {onRemove && (
            <Touchable
              aria-label={`${t('controls:remove')}: ${nameOf(item)}`}
              onPress={() => onRemove(item)}
              reach={12}
            >
              <Icon name="trash" color={secondary[300]} />
            </Touchable>
          )}
        </View>
      ))}
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  list: { gap: 8 },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 48,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: colors.neutral[100],
    borderRadius: 8,
    backgroundColor: colors.common.white,
  },
  name: { flex: 1 },
}));
