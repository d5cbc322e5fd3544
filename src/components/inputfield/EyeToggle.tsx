import { Touchable } from 'kairu-app-components/shared';
import { useTranslation } from 'react-i18next';
import Svg, { Circle, Path } from 'react-native-svg';
import { useColors } from '@/core/theme';

type Props = { isHidden: boolean; onPress: () => void };

export function EyeToggle({ isHidden, onPress }: Props) {
  const { t } = useTranslation();
  const colors = useColors();
  const stroke = { stroke: colors.neutral[900], strokeWidth: 1.6, strokeLinecap: 'round' } as const;
  return (
    <Touchable
      aria-label={t(isHidden ? 'controls:showPassword' : 'controls:hidePassword')}
      onPress={onPress}
      reach={10}
      style={{ alignSelf: 'center' }}
    >
      <Svg width={25} height={25} viewBox="0 0 24 24" fill="none">
        <Path d="M2.5 12S6 5.5 12 5.5 21.5 12 21.5 12 18 18.5 12 18.5 2.5 12 2.5 12Z" {...stroke} />
        <Circle cx={12} cy={12} r={3} {...stroke} />
        {!isHidden && <Path d="M4 4l16 16" {...stroke} />}
      </Svg>
    </Touchable>
  );
}
