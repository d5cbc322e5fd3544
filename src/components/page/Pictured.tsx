import { useFontScale } from 'kairu-app-components/shared';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

type Props = {
  picture: ReactNode;
  /** The texts. */
  children: ReactNode;
  /** Shown at the end of the line, such as an arrow. */
  end?: ReactNode;
};

/** A picture with texts beside it. With a very large font or page zoom, the texts move below the picture. */
export function Pictured({ picture, children, end }: Props) {
  // Enough for most words. Narrower texts would break in the middle of words.
  const minWidth = 56 * useFontScale();
  return (
    <View style={styles.line}>
      <View style={styles.main}>
        {picture}
        <View style={[styles.texts, { minWidth }]}>{children}</View>
      </View>
      {end}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  main: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 12, rowGap: 4 },
  texts: { flex: 1 },
});
