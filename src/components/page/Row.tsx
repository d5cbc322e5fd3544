import { Touchable, type TouchableProps } from 'kairu-app-components/shared';
import type { ReactNode } from 'react';
import type { ColorValue } from 'react-native';
import { Icon } from '@/assets/kit/Icon';
import { makeStyles, useColors } from '@/core/theme';
import { Text } from '../text/Text';
import { Pictured } from './Pictured';

type Props = Omit<TouchableProps, 'children' | 'style'> & {
  /** A photo, a drawing or an icon. */
  picture?: ReactNode;
  title: string;
  titleColor?: ColorValue;
  text?: string;
  onPress: () => void;
  /** Shown instead of the arrow. */
  end?: ReactNode;
  /** Set if several rows share a card. By default, each row is a card. */
  isInList?: boolean;
};

/** An entry that opens something. */
export function Row({ picture, title, titleColor, text, end, isInList, ...rest }: Props) {
  const styles = useStyles();
  const colors = useColors();
  return (
    <Touchable {...rest} style={[styles.row, !isInList && styles.card]} pressedStyle={styles.pressed}>
      <Pictured picture={picture} end={end ?? <Icon name="chevron" color={colors.neutral[200]} />}>
        <Text face="bold" style={titleColor !== undefined && { color: titleColor }}>
          {title}
        </Text>
        {text && (
          <Text quiet size="small">
            {text}
          </Text>
        )}
      </Pictured>
    </Touchable>
  );
}

const useStyles = makeStyles((colors) => ({
  row: {
    justifyContent: 'center',
    minHeight: 72,
    paddingVertical: 12,
    paddingHorizontal: 16,
    backgroundColor: colors.common.white,
  },
  card: { borderWidth: 1, borderColor: colors.neutral[100], borderRadius: 8 },
  pressed: { backgroundColor: colors.primary[100] },
}));
