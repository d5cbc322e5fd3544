import { useIsLate } from 'kairu-app-components/shared';
import { View } from 'react-native';
import { Loader } from '@/components/loader/Loader';
import { makeStyles } from '@/core/theme';
import { ScreenFailure } from '../failures/ScreenFailure';

type Props = { hasFailed: boolean; onRetry: () => void };

/** Shown while the script of a screen is loading, and if it could not be loaded. */
export function ScreenLoading({ hasFailed, onRetry }: Props) {
  const styles = useStyles();
  // A loader that disappears at once would only flicker.
  const isLate = useIsLate(!hasFailed, 300);

  if (hasFailed) return <ScreenFailure isOffline onRetry={onRetry} />;
  return (
    <View style={styles.page}>
      <Loader loading={isLate} size="lg" outline />
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  page: { flex: 1, justifyContent: 'center', backgroundColor: colors.common.white },
}));
