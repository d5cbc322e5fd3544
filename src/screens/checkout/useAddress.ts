import { useState } from 'react';
import { openAbove } from '@/core/navigation';
import { useAppSelector } from '@/store';
import { selectUserDetails } from '@/store/slices/userDetails';

const fields = ['cep', 'endereco', 'numeroLogradouro', 'bairro', 'cidade', 'uf'] as const;

/** Cards are charged at a whole address: whoever has none on file is sent to the form for it, and comes back. */
export function useAddress() {
  const [isTold, setIsTold] = useState(false);
  // A record that has not come yet lacks nothing.
  const isMissing = useAppSelector((state) => {
    const patient = selectUserDetails(state);
    return patient.id !== undefined && !fields.every((field) => patient[field]);
  });
  return {
    isMissing,
    isAsked: isMissing && !isTold,
    askAgain: () => setIsTold(false),
    openForm() {
      if (isTold) return;
      setIsTold(true);
      openAbove('Auth', {
        screen: 'PersonalInformation',
        params: { isFromBannerConfirmationData: false, isAboveCheckout: true },
      });
    },
  };
}
