import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Link } from '../link/Link';
import { Text } from '../text/Text';

/** Shown when a search got no answer, which is not the same as no results. */
export function FailedSearch({ onRetry }: { onRetry: () => void }) {
  const { t } = useTranslation();
  return (
    <View>
      <Text role="alert">{t('auth:login.connectionProblem')}</Text>
      <Link label={t('controls:tryAgain')} onPress={onRetry} />
    </View>
  );
}
