import { Touchable } from 'kairu-app-components/shared';
import type { ReactNode } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { makeStyles } from '@/core/theme';
import { Text, type TextProps } from '../text/Text';

type Props = {
  title: string;
  description?: string;
  art: ReactNode;
  minHeight?: number;
  titleSize?: TextProps['size'];
  onPress: () => void;
  /** Another control at the bottom of the card. */
  extra?: ReactNode;
};

/** A card for something that the patient can choose, such as a type of professional. The whole card can be tapped. */
export function OfferCard({ title, description, art, minHeight = 215, titleSize, onPress, extra }: Props) {
  const styles = useStyles();
  const { width, fontScale } = useWindowDimensions();
  // Wider with a large system font, but a part of the next card has to stay visible.
  const cardWidth = Math.max(baseWidth, Math.min(baseWidth * fontScale, width - 64));
  return (
    <View style={[styles.card, { width: cardWidth, minHeight }]}>
      <Touchable
        style={[styles.choice, Boolean(extra) && styles.aboveExtra]}
        pressedStyle={styles.pressed}
        onPress={onPress}
      >
        <View style={styles.texts}>
          <Text face="bold" size={titleSize}>
            {title}
          </Text>
          {description ? (
            <Text size="small" style={styles.description}>
              {description}
            </Text>
          ) : null}
        </View>
        {art}
      </Touchable>
      {extra && <View style={styles.extra}>{extra}</View>}
    </View>
  );
}

const baseWidth = 220;
const extraHeight = 44;

const useStyles = makeStyles((colors) => ({
  card: {
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: colors.neutral[100],
    borderRadius: 8,
    backgroundColor: colors.common.white,
  },
  choice: { flex: 1, alignItems: 'center', justifyContent: 'space-between' },
  pressed: { backgroundColor: colors.primary[100] },
  texts: { alignSelf: 'stretch', padding: 16, paddingBottom: 12 },
  description: { marginTop: 4, color: colors.neutral[300] },
  aboveExtra: { paddingBottom: extraHeight },
  extra: { position: 'absolute', left: 16, bottom: 0, height: extraHeight, justifyContent: 'center' },
}));
