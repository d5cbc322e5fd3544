import { useTranslation } from 'react-i18next';
import { Document, restOfPage } from '@/components/document/Document';
import { environment } from '@/core/environment';
import { isSafeAddress } from '@/core/environment/isSafeAddress';

/** The clinic's terms. If the clinic has none, or they can't be loaded, shows the general terms of the platform. */
export function TermsDocument({ address }: { address?: string }) {
  const { t } = useTranslation();
  const general = environment.activationTermsUrl;
  return (
    <Document
      uri={address && isSafeAddress(address) ? address : general}
      substitute={general}
      title={t('auth:accountActivation.termsConfirmation.terms')}
      style={restOfPage}
    />
  );
}
