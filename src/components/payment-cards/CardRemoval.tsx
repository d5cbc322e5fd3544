import { useTranslation } from 'react-i18next';
import type { useCardRemoval } from '@/flows/cards/useCardRemoval';
import { SimpleModal } from '../modal/SimpleModal';
import { useInTurn } from '../page/useInTurn';

type Props = Pick<ReturnType<typeof useCardRemoval>, 'step' | 'remove' | 'close'>;

const texts = 'auth:myCards.myCards';
const boxes = { none: undefined, confirming: 'question', removing: 'question', removed: 'end' } as const;

/** Asks before a card is deleted, and confirms the deletion. */
export function CardRemoval({ step, remove, close }: Props) {
  const { t } = useTranslation();
  const shown = useInTurn<'question' | 'end'>(boxes[step]);
  return (
    <>
      <SimpleModal
        modalVisible={shown === 'question'}
        modalMessage={t(`${texts}.removeCard`)}
        subtitle={t(`${texts}.removeTheCard`)}
        twoButtons
        titleButton1={t(`${texts}.not`)}
        onPress1={close}
        titleButton2={t(`${texts}.yes`)}
        onPress2={remove}
        busy={step === 'removing'}
      />
      <SimpleModal
        modalVisible={shown === 'end'}
        modalMessage={t(`${texts}.cardRemoved`)}
        onPress={close}
        outline
      />
    </>
  );
}
