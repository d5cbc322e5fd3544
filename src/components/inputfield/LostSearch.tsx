import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Link } from '../link/Link';
import { Text } from '../text/Text';

/** Nobody has answered a search: that is not the same as having found nothing. */
export function LostSearch({ onRetry }: { onRetry: () => void }) {
  const { t } = useTranslation();
  return (
    <View>
      <Text role="alert">{t('auth:login.connectionProblem')}</Text>
      <Link label={t('auth:newSignup.signupFailure.tryAgain')} onPress={onRetry} />
    </View>
  );
}
