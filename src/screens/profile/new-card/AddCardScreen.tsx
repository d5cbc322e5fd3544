import { Touchable } from 'kairu-app-components/shared';
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useWindowDimensions } from 'react-native';
import { CardBack, CardFront } from '@/assets/drawings/cards';
import { Icon } from '@/assets/kit/Icon';
import { Button } from '@/components/button/Button';
import { SimpleModal } from '@/components/modal/SimpleModal';
import { FormPage } from '@/components/page/FormPage';
import { IconLine } from '@/components/page/IconLine';
import { useInTurn } from '@/components/page/useInTurn';
import { useIsInFront } from '@/components/page/useIsInFront';
import { AddCard, type CardFormHandle, type CardTexts } from '@/components/payment-cards/AddCard';
import { RobotCheck } from '@/components/recaptcha/RobotCheck';
import { useScreen } from '@/core/navigation';
import { ThemedSvgImage } from '@/core/theme';
import { useCardSaving } from '@/flows/cards/useCardSaving';
import { reloadCards, useSavedCards } from '@/flows/cards/useSavedCards';
import { showOutsideCall } from '@/flows/loading/showOutsideCall';
import { useIsMounted } from '@/flows/loading/useIsMounted';
import { useAppSelector } from '@/store';
import { selectPatientId } from '@/store/slices/chosenClinic';

const texts = 'auth:myCards.addCard';

const mistakes = { missing: `${texts}.mandatoryField`, invalid: `${texts}.fielTheField` } as const;

const wording: CardTexts = {
  cardNumber: { label: `${texts}.cardNumber`, placeholder: `${texts}.cardNumberPlaceholder`, ...mistakes },
  cardName: { label: `${texts}.cardName`, placeholder: `${texts}.titularNamePlaceholder`, ...mistakes },
  cardExpiration: { label: `${texts}.validity`, placeholder: `${texts}.placeholderValidity`, ...mistakes },
  cardCVV: { label: `${texts}.cvvLabel`, placeholder: `${texts}.cvvPlaceholder`, ...mistakes },
};

/** Saves a new card for later payments. */
export default function AddCardScreen() {
  // The key resets the form when another patient is in use, as after a call: a card must not be saved for
  // the wrong person.
  return <NewCard key={useAppSelector(selectPatientId)} />;
}

/** The message on top of the form. "code" explains where the security code is on a card. */
type Message = { kind: 'saved' } | { kind: 'failed'; reason: string } | { kind: 'code' };

function NewCard() {
  const { t } = useTranslation();
  const { navigation, params } = useScreen<'AddCard'>();
  const { width } = useWindowDimensions();
  const form = useRef<CardFormHandle>(null);
  const [message, setMessage] = useState<Message>();
  const kind = params.type === 'credit' ? 'CREDIT' : 'DEBIT';
  const { list } = useSavedCards(kind);
  const isMounted = useIsMounted();

  /**
   * Shows the result. If the patient has gone back to their cards, it comes as an alert: otherwise they would add
   * the card again.
   */
  function showMessage(newMessage: Message, title: string) {
    if (isMounted.current) return setMessage(newMessage);
    reloadCards();
    showOutsideCall({ title });
  }

  const saving = useCardSaving({
    kind,
    isToPay: false,
    readCard: () => form.current?.read(),
    known: list,
    onSaved: () => showMessage({ kind: 'saved' }, t(`${texts}.creditCardAddSuccess`)),
    onFailed: (reason) => showMessage({ kind: 'failed', reason }, reason),
  });
  const isInFront = useIsInFront();
  const shown = useInTurn(isInFront ? message?.kind : undefined);
  const toCards = () => navigation.replace('MyCards');
  const close = () => setMessage(undefined);

  return (
    <>
      <FormPage
        title={t(`${texts}.addCreditCard`)}
        onBack={toCards}
        isSending={saving.isSending}
        before={
          <ThemedSvgImage
            svg={<CardFront width={Math.min(width - 32, 237)} height={140} />}
            containerStyle={{ alignSelf: 'center' }}
          />
        }
        footer={
          <>
            <IconLine icon="shield" text={t(`${texts}.infoSaved`)} />
            <Button title={t(`${texts}.addCard`)} busy={saving.isBusy} onPress={saving.save} fullWidth />
          </>
        }
      >
        <AddCard
          ref={form}
          isSaving={saving.isSending}
          wording={wording}
          codeHelp={
            <Touchable aria-label={t(`${texts}.cvv`)} onPress={() => setMessage({ kind: 'code' })} reach={10}>
              <Icon name="help" style={{ marginRight: 12 }} />
            </Touchable>
          }
        />
      </FormPage>
      <RobotCheck check={saving.robots} />
      <SimpleModal
        modalVisible={shown === 'code'}
        modalMessage={t(`${texts}.cvv`)}
        subtitle={t(`${texts}.cvvDescription`)}
        image={<CardBack width={168} />}
        onPress={close}
        outline
      />
      <SimpleModal
        modalVisible={shown === 'saved'}
        modalMessage={t(`${texts}.creditCardAddSuccess`)}
        onPress={toCards}
      />
      <SimpleModal
        modalVisible={shown === 'failed'}
        modalMessage={message?.kind === 'failed' ? message.reason : ''}
        onPress={close}
      />
    </>
  );
}
