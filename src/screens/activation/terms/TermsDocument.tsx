import { useTranslation } from 'react-i18next';
import { Document, restOfPage } from '@/components/document/Document';
import { environment } from '@/core/environment';
import { isSafeAddress } from '@/core/environment/isSafeAddress';

/** The clinic's terms. Where it has none, or they can't be had, the platform's general ones stand in. */
export function TermsDocument({ address }: { address?: string | null }) {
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
