import { useTranslation } from 'react-i18next';
import Svg, { Circle, Path } from 'react-native-svg';
import { Tooltip } from '@/components/tooltip/Tooltip';
import { useColors } from '@/core/theme';

/** Tells in a bubble what to sign in with. */
export function LoginHint() {
  const { t } = useTranslation();
  const colors = useColors();
  const hint = t('auth:login.toGoIn');
  return (
    <Tooltip label={hint} text={hint} width={300} side="above">
      <Svg width={19} height={19} viewBox="0 0 24 24" fill="none">
        <Circle cx={12} cy={12} r={10} stroke={colors.primary[300]} strokeWidth={2} />
        <Path d="M12 11v6M12 7v.01" stroke={colors.primary[300]} strokeWidth={2.4} strokeLinecap="round" />
      </Svg>
    </Tooltip>
  );
}
