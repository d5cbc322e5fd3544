import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { Text } from '@/components/text/Text';
import { makeStyles } from '@/core/theme';

export type FailurePageProps = {
  /** What has happened; without it nobody knows more than that something went wrong. */
  message?: string;
  onRetry: () => void;
  /** Other ways on. */
  children?: ReactNode;
};

/** Stands in the place of what can't be shown. */
export function FailurePage({ message, onRetry, children }: FailurePageProps) {
  const { t } = useTranslation();
  const styles = useStyles();
  return (
    <View style={styles.page}>
      <Text role="alert" style={styles.message}>
        {message ?? t('components:listDoctors.error')}
      </Text>
      <Button title={t('auth:newSignup.signupFailure.tryAgain')} onPress={onRetry} style={styles.button} />
      {children}
    </View>
  );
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
