import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { Link } from '@/components/link/Link';
import { Sheet } from '@/components/page/Sheet';
import { useAfterSheet } from '@/components/page/useAfterSheet';
import { Accent } from '@/components/text/Accent';
import { Text } from '@/components/text/Text';
import type { TextKey } from '@/core/i18n';
import type { RootRoutes } from '@/core/navigation';
import { ThemedSvgImage } from '@/core/theme';
import { logCustomBrazeEvent, logCustomEvent } from '@/store/analytics';
import { artOf } from '../parts/offers';
import { type PartnerId, partners, textsOf } from '../parts/partners';
import { report } from '../parts/report';
import { PlanDoneSheet } from './PlanDoneSheet';
import { partnerSheets } from './sheets';
import { TermsModal } from './TermsModal';
import { useTermsAccepted } from './useTermsAccepted';

export type RedirectModalProps = {
  id: PartnerId;
  showModal: boolean;
  /** Has to set `showModal` to false. The sheet itself has to stay mounted until it has slid out. */
  closeModal: () => void;
  /** Saves the development plan. Only the sheet of the completed plan calls it. */
  setOpenLink: () => void | Promise<void>;
};

/** Introduces a partner before the patient leaves for it. */
export const RedirectModal = (props: RedirectModalProps) =>
  props.id === partners.planDone ? <PlanDoneSheet {...props} /> : <PartnerSheet {...props} />;

/**
 * How long (ms) the app waits for the platform to confirm that the terms are accepted. After that, it
 * shows the terms.
 */
const termsWaitMs = 2000;

function PartnerSheet({ id, showModal, closeModal }: RedirectModalProps) {
  const { t } = useTranslation();
  const openPartner = useOpenPartner();
  const areTermsAccepted = useTermsAccepted();
  /** "awaited": the patient wants to enter the academy, and the platform has not confirmed yet that they may. */
  const [terms, setTerms] = useState<'untouched' | 'awaited' | 'shown'>('untouched');
  const texts = textsOf(id);
  const sheet = partnerSheets[id];
  const Art = artOf(id);

  const enterAcademy = () => {
    report('tags:redirectModal.goToContent');
    closeModal();
    openPartner(partners.academyWithTerms);
  };

  const enterOrShowTerms = useEffectEvent(() => {
    if (areTermsAccepted) return enterAcademy();
    report('tags:redirectModal.openModalDigitalAcademy');
    setTerms('shown');
  });
  const isAwaited = terms === 'awaited' && showModal;
  useEffect(() => {
    if (!isAwaited) return;
    const timer = setTimeout(enterOrShowTerms, termsWaitMs);
    return () => clearTimeout(timer);
  }, [isAwaited]);

  if (!texts || !sheet) return null;
  const { events, isForEngagementOnly } = sheet;
  const logEvent = (event: TextKey) => (isForEngagementOnly ? logCustomBrazeEvent(t(event)) : report(event));

  function handleMain() {
    if (id === partners.academy) return areTermsAccepted ? enterAcademy() : setTerms('awaited');
    logEvent(events.open);
    closeModal();
    openPartner(id);
  }

  function handleNotNow() {
    logEvent(events.notNow);
    closeModal();
  }

  function handleCross() {
    if (events.close) logCustomEvent(t(events.close));
    closeModal();
    logCustomBrazeEvent(t('tags:redirectModal.closeModal'));
  }

  return (
    <Sheet
      isVisible={showModal}
      title={texts.title}
      onClose={handleCross}
      footer={
        <>
          <Button
            fullWidth
            title={t(`components:healthHomeOQ.redirectModal.${sheet.button}`)}
            busy={terms === 'awaited'}
            onPress={handleMain}
          />
          <Link label={t('components:healthHomeOQ.redirectModal.notNow')} onPress={handleNotNow} />
        </>
      }
    >
      {Art && (
        <View style={{ alignItems: 'center' }}>
          <ThemedSvgImage svg={<Art height={140} />} />
        </View>
      )}
      <Text>
        {texts.text && <Accent>{`${texts.text} `}</Accent>}
        {texts.mainText}
      </Text>
      {terms === 'shown' && (
        <TermsModal
          id={partners.academyWithTerms}
          isVisible={showModal}
          close={closeModal}
          onAccepted={openPartner}
        />
      )}
    </Sheet>
  );
}

/** Opens the screen that leads to a partner, once the sheet has closed. */
function useOpenPartner() {
  const navigation = useNavigation<NavigationProp<RootRoutes>>();
  const afterSheet = useAfterSheet();
  return (id: PartnerId) =>
    afterSheet(() => {
      if (id === partners.motherhood) navigation.navigate('MaternalSupportStart');
      else
        navigation.navigate('Home', {
          screen: id === partners.sleep ? 'Noctali' : 'RedirectScreen',
          params: { id },
        });
    });
}
