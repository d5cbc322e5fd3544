import { useWindowDimensions, View } from 'react-native';
import { makeStyles } from '@/core/theme';

/**
 * The bullet of a list item, level with the first line of its text. Drawn, because the font has no such character.
 */
export function Bullet({ lineHeight }: { lineHeight: number }) {
  const styles = useStyles();
  const { fontScale } = useWindowDimensions();
  return (
    <View style={[styles.line, { height: lineHeight * fontScale }]}>
      <View style={styles.dot} />
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  line: { justifyContent: 'center' },
  dot: { width: 5, height: 5, borderRadius: 3, backgroundColor: colors.common.black },
}));
