import { Touchable } from 'kairu-app-components/shared';
import { View } from 'react-native';
import { Icon } from '@/assets/kit/Icon';
import { useColors } from '@/core/theme';
import { Pictured } from '../page/Pictured';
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
      <View style={{ flex: 1 }}>
        <Pictured picture={<Photo source={icon} side={40} fallbackIcon="card" />}>
          <Text face="bold" style={isSelected && { color: colors.primary[300] }}>
            {title}
          </Text>
        </Pictured>
      </View>
    </Checkbox>
  );
}
