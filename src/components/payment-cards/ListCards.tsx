import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import type { SavedCard } from '@/core/api/types';
import { newCardId } from '@/flows/cards/cardRules';
import { CardCheckbox } from './CardCheckbox';

type Props = {
  cards: SavedCard[];
  /** A card's id, `newCardId`, or null for none. */
  selectedId: number | null;
  onSelect: (id: number | null) => void;
  onRemove: (card: SavedCard) => void;
};

/** "**** 4242" */
export const cardName = ({ finalCartao }: SavedCard) => `**** ${finalCartao ?? ''}`;

/** The saved cards, and an entry for a new one. */
export function ListCards({ cards, selectedId, onSelect, onRemove }: Props) {
  const { t } = useTranslation();
  const choice = (id: number) => ({
    isSelected: id === selectedId,
    onChange: (isSelected: boolean) => onSelect(isSelected ? id : null),
  });
  return (
    <View style={{ gap: 12 }}>
      {cards.map((card) => (
        <CardCheckbox
          key={card.id}
          title={cardName(card)}
          icon={card.urlBandeira}
          {...choice(card.id ?? 0)}
          // Only saved cards have a brand. Entries that the app adds itself can't be removed.
          removal={
            card.bandeira
              ? {
                  label: `${t('auth:myCards.myCards.removeCard')} ${cardName(card)}`,
                  onPress: () => onRemove(card),
                }
              : undefined
          }
        />
      ))}
      <CardCheckbox
        title={t('home:newScheduledAttendance.schedulePayment.listCards.addNew')}
        {...choice(newCardId)}
      />
    </View>
  );
}
