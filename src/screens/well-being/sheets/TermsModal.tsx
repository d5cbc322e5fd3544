import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Button } from '@/components/button/Button';
import { Document } from '@/components/document/Document';
import { Link } from '@/components/link/Link';
import { Sheet } from '@/components/page/Sheet';
import { Consent } from '@/components/selection/Consent';
import { accented } from '@/components/text/Accent';
import { Text } from '@/components/text/Text';
import { environment } from '@/core/environment';
import { openInBrowser } from '@/flows/web-office/openAddress';
import { logCustomEvent } from '@/store/analytics';
import { type PartnerId, textsOf } from '../parts/partners';
import { useTermsAccepted } from './useTermsAccepted';

type Props = {
  id: PartnerId;
  isVisible: boolean;
  /** Closes the partner's sheet, which lies below, as well. */
  close: () => void;
  onAccepted: (id: PartnerId) => void;
};

/** The terms that a patient has to accept before their first visit to the digital academy. */
export function TermsModal({ id, isVisible, close, onAccepted }: Props) {
  const { t } = useTranslation();
  const wasAccepted = useTermsAccepted();
  const [ticked, setTicked] = useState<boolean>();
  const isAccepted = ticked ?? wasAccepted;
  const texts = textsOf(id);
  const termsUrl = environment.plus.academyTermsUrl;
  if (!texts) return null;

  function tick(value: boolean) {
    setTicked(value);
    logCustomEvent(t('tags:termsModal.readAcceptDigitalAcademy'));
  }

  function accept() {
    logCustomEvent(t('tags:termsModal.goToContent'));
    close();
    onAccepted(id);
  }

  function refuse() {
    close();
    logCustomEvent(t('tags:termsModal.refuseTerms'));
  }

  function handleCross() {
    close();
    logCustomEvent(t('tags:termsModal.closeModal'));
  }

  return (
    <Sheet
      isVisible={isVisible}
      title={texts.title}
      onClose={handleCross}
      footer={
        <>
          <Consent
            sentence={[`${t('auth:termsOfUse.readUndestand')} `, `${texts.title}.`]}
            value={isAccepted}
            setValue={tick}
          />
          <Button
            fullWidth
            title={t('components:healthHomeOQ.redirectModal.accept')}
            disabled={!isAccepted}
            onPress={accept}
          />
          <Link label={t('components:healthHomeOQ.redirectModal.refuse')} onPress={refuse} />
        </>
      }
    >
      <Text>{accented([`${texts.mainText} `, `${texts.title}.`], () => openInBrowser(termsUrl))}</Text>
      <Document uri={termsUrl} title={texts.title} style={{ minHeight: 208 }} />
    </Sheet>
  );
}
