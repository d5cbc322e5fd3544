import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { Loader } from '@/components/loader/Loader';
import { Text } from '@/components/text/Text';
import { makeStyles } from '@/core/theme';

type Props = { hasFailed: boolean; onRetry: () => void };

/** What stands in front while a screen's script is on its way, or could not be had. */
export function ScreenLoading({ hasFailed, onRetry }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  const isLate = useIsLate();

  return (
    <View style={styles.page}>
      {hasFailed ? (
        <>
          <Text role="alert" style={styles.message}>
            {t('auth:login.connectionProblem')}
          </Text>
          <Button
            title={t('auth:newSignup.signupFailure.tryAgain')}
            onPress={onRetry}
            style={styles.button}
          />
        </>
      ) : (
        <Loader loading={isLate} size="lg" outline />
      )}
    </View>
  );
}

/** A sign of waiting that is gone at once would only flicker. */
function useIsLate() {
  const [isLate, setIsLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsLate(true), 300);
    return () => clearTimeout(timer);
  }, []);
  return isLate;
}

const useStyles = makeStyles((colors) => ({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 24,
    padding: 24,
    backgroundColor: colors.common.white,
  },
  message: { textAlign: 'center' },
  button: { alignSelf: 'center' },
}));
