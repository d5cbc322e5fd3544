import { Touchable } from 'kairu-app-components/shared';
import { useTranslation } from 'react-i18next';
import { useColors } from '@/core/theme';
import { Text } from '../../text/Text';

/** Says that a file has not been sent, and offers to try again. */
export function FailedFile({ onRetry }: { onRetry: () => void }) {
  const { t } = useTranslation();
  const colors = useColors();
  return (
    <>
      <Text size="small" style={{ color: colors.danger[300] }}>
        {t('controls:fileNotSent')}
      </Text>
      <Touchable onPress={onRetry} reach={11} style={{ alignSelf: 'flex-start' }}>
        <Text size="small" face="bold" style={{ color: colors.primary[300] }}>
          {t('controls:sendAgain')}
        </Text>
      </Touchable>
    </>
  );
}
