import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { SomethingWrong } from '@/assets/drawings/app';
import { Notice } from '@/components/page/Notice';
import { Unreachable } from '@/components/page/Unreachable';
import { makeStyles } from '@/core/theme';

export type FailurePageProps = {
  /** Set to true if only the connection is missing. */
  isOffline?: boolean;
  onRetry: () => void;
  /** Further ways out, below the message. */
  children?: ReactNode;
};

/** Shown instead of a screen, or of the whole app, if it can't be rendered or loaded. */
export function FailurePage({ isOffline, onRetry, children }: FailurePageProps) {
  const { t } = useTranslation();
  const styles = useStyles();
  return (
    <View style={styles.page}>
      <View>
        {isOffline ? (
          <Unreachable onRetry={onRetry} />
        ) : (
          <Notice
            isUrgent
            drawing={<SomethingWrong />}
            title={t('components:listDoctors.error')}
            action={{ title: t('controls:tryAgain'), onPress: onRetry }}
          />
        )}
      </View>
      {children}
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  page: { flex: 1, justifyContent: 'center', padding: 16, backgroundColor: colors.common.white },
}));
