import { useState } from 'react';
import { openOnTop } from '@/core/navigation';
import { useAppSelector } from '@/store';
import { selectUserDetails } from '@/store/slices/userDetails';

const fields = ['cep', 'endereco', 'numeroLogradouro', 'bairro', 'cidade', 'uf'] as const;

/**
 * A payment needs a complete address. Patients without one are sent to the address form and return to the checkout.
 */
export function useAddress() {
  const [isMessageOpen, setIsMessageOpen] = useState(false);
  // While the patient's record is still loading, nothing counts as missing.
  const isMissing = useAppSelector((state) => {
    const patient = selectUserDetails(state);
    return patient.id !== undefined && !fields.every((field) => patient[field]);
  });
  return {
    isMissing,
    isMessageOpen,
    showMessage: () => setIsMessageOpen(true),
    openForm() {
      // Otherwise the second tap of a double tap would open the form again.
      if (!isMessageOpen) return;
      setIsMessageOpen(false);
      openOnTop('Auth', {
        screen: 'PersonalInformation',
        params: { isFromBannerConfirmationData: false, isAboveCheckout: true },
      });
    },
  };
}
