import { useTranslation } from 'react-i18next';
import { Icon } from '@/assets/kit/Icon';
import { Tooltip } from '@/components/tooltip/Tooltip';
import { useColors } from '@/core/theme';

/** An icon with a tooltip that explains what to sign in with. */
export function LoginHint() {
  const { t } = useTranslation();
  const colors = useColors();
  const hint = t('auth:login.toGoIn');
  return (
    <Tooltip label={hint} text={hint} width={300} side="above">
      <Icon name="info" size={22} color={colors.primary[300]} />
    </Tooltip>
  );
}
