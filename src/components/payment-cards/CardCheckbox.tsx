import { Touchable } from 'kairu-app-components/shared';
import { View } from 'react-native';
import { Icon } from '@/assets/kit/Icon';
import { makeStyles, useColors } from '@/core/theme';
import { Photo } from '../photo/Photo';
import { Checkbox } from '../selection/Checkbox';
import { Text } from '../text/Text';

type Props = {
  title: string;
  /** Address of the logo of the card's brand. */
  icon?: string;
  isSelected: boolean;
  onChange: (isSelected: boolean) => void;
  removal?: { label: string; onPress: () => void };
};

/** A payment method. A second tap deselects it. */
export function CardCheckbox({ title, icon, isSelected, onChange, removal }: Props) {
  const styles = useStyles();
  const colors = useColors();
  return (
    <Checkbox
      box
      value={isSelected}
      setValue={onChange}
      rightComponent={
        removal && (
          <Touchable aria-label={removal.label} onPress={removal.onPress} reach={10}>
            <Icon name="trash" />
          </Touchable>
        )
      }
    >
      <View style={styles.content}>
        <Photo source={icon} side={40} fallbackIcon="card" />
        <Text face="bold" style={[styles.title, isSelected && { color: colors.primary[300] }]}>
          {title}
        </Text>
      </View>
    </Checkbox>
  );
}

const useStyles = makeStyles(() => ({
  content: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { flex: 1 },
}));
