import { useTranslation } from 'react-i18next';
import { Image, View } from 'react-native';
import { Icon } from '@/assets/kit/Icon';
import { Link } from '@/components/link/Link';
import { cardName } from '@/components/payment-cards/ListCards';
import { Checkbox } from '@/components/selection/Checkbox';
import { Text } from '@/components/text/Text';
import type { SavedCard } from '@/core/api/types';
import { makeStyles } from '@/core/theme';

const texts = 'auth:myCards';

type Props = {
  card: SavedCard;
  width: number;
  isMain: boolean;
  onMakeMain: () => void;
  onRemove: () => void;
};

/** One saved card, drawn as a bank card. */
export function CardTile({ card, width, isMain, onMakeMain, onRemove }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  const name = cardName(card);
  return (
    <View style={{ gap: 16 }}>
      <View style={styles.line}>
        <Text role="heading" face="bold" size="subtitle">
          {t(`${texts}.myCards.creditCards`)}
        </Text>
        <Link
          label={t(`${texts}.myCards.delete`)}
          aria-label={`${t(`${texts}.myCards.delete`)} ${name}`}
          onPress={onRemove}
          customStyle
        />
      </View>
      {/* The height is 2 / 3.5 of the page's width: that of this tile and the page's margins of 16 on both sides. */}
      <View style={[styles.card, { height: ((width + 32) * 2) / 3.5 }]}>
        {card.urlBandeira ? (
          <Image source={{ uri: card.urlBandeira }} resizeMode="contain" style={styles.brand} />
        ) : (
          <Icon name="card" size={40} color="#fff" />
        )}
        <Text face="semiBold" aria-label={name} style={styles.number}>
          {`••••  ••••  ••••  ${card.finalCartao ?? ''}`}
        </Text>
      </View>
      <View style={isMain && styles.disabled}>
        <Checkbox
          text={t(`${texts}.addCard.addPriority`)}
          value={isMain}
          editable={!isMain}
          textStyle={styles.choice}
          setValue={onMakeMain}
        />
      </View>
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 16 },
  card: {
    justifyContent: 'space-between',
    padding: 24,
    borderRadius: 16,
    backgroundColor: colors.primary[300],
  },
  brand: { width: 48, height: 48, borderRadius: 8 },
  number: { alignSelf: 'flex-end', fontSize: 18, lineHeight: 24, color: colors.common.white },
  choice: { color: colors.neutral[500] },
  disabled: { opacity: 0.5 },
}));
