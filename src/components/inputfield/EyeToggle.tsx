import { Touchable } from 'kairu-app-components/shared';
import { useTranslation } from 'react-i18next';
import { Icon } from '@/assets/kit/Icon';
import { useColors } from '@/core/theme';

type Props = { isHidden: boolean; onPress: () => void };

export function EyeToggle({ isHidden, onPress }: Props) {
  const { t } = useTranslation();
  const colors = useColors();
  return (
    <Touchable
      aria-label={t(isHidden ? 'controls:showPassword' : 'controls:hidePassword')}
      onPress={onPress}
      reach={10}
      style={{ alignSelf: 'center' }}
    >
      <Icon name={isHidden ? 'eye' : 'eyeOff'} color={colors.neutral[900]} />
    </Touchable>
  );
}
