import { Touchable } from 'kairu-app-components/shared';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { makeStyles } from '@/core/theme';
import { Text } from '../text/Text';

type Props = {
  title?: string;
  /** Makes the whole card a button. */
  onPress?: () => void;
  'aria-label'?: string;
  'aria-busy'?: boolean;
  'aria-expanded'?: boolean;
  children?: ReactNode;
};

/** A white card for one topic, on the light background of a page. */
export function Card({ title, onPress, children, ...aria }: Props) {
  const styles = useStyles();
  const content = (
    <>
      {title && (
        <Text role="heading" face="bold" size="subtitle">
          {title}
        </Text>
      )}
      {children}
    </>
  );
  if (!onPress) return <View style={styles.card}>{content}</View>;
  return (
    <Touchable {...aria} onPress={onPress} style={styles.card} pressedStyle={styles.pressed}>
      {content}
    </Touchable>
  );
}

const useStyles = makeStyles((colors) => ({
  card: {
    gap: 8,
    padding: 16,
    borderWidth: 1,
    borderColor: colors.neutral[100],
    borderRadius: 8,
    backgroundColor: colors.common.white,
  },
  pressed: { backgroundColor: colors.primary[100] },
}));
