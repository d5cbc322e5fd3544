import { Image, type ImageSourcePropType } from 'react-native';
import { useColors } from '@/core/theme';
import type { ButtonSize } from './Button';

type Props = {
  source: ImageSourcePropType;
  size?: ButtonSize;
  outline?: boolean;
  disabled?: boolean;
  endIcon?: boolean;
};

export function Icon({ source, size, outline, disabled, endIcon }: Props) {
  const colors = useColors();
  const side = size === 'sm' ? 20 : 24;
  const tint = disabled ? colors.neutral[300] : outline ? colors.primary[300] : colors.common.white;
  return (
    <Image
      source={source}
      tintColor={tint}
      style={{ width: side, height: side, marginLeft: endIcon ? 8 : 0, marginRight: endIcon ? 0 : 8 }}
    />
  );
}
