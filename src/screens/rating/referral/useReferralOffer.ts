import { useEffect, useEffectEvent, useState } from 'react';
import { readReferralCampaign } from '@/core/api/rating';
import { forPatient } from '@/flows/loading/forPatient';
import { store } from '@/store';
import { selectClinicId } from '@/store/slices/chosenClinic';

const noOffer = { isVisible: false, link: '' };

/**
 * Whether the patient can give a friend a free consultation. The clinic's offer is requested when the screen opens.
 */
export function useReferralOffer() {
  const [offer, setOffer] = useState(noOffer);
  const request = useEffectEvent(async () => {
    const clinicId = selectClinicId(store.getState());
    if (clinicId === undefined) return;
    const answer = await forPatient((token) => readReferralCampaign(clinicId, token));
    if (answer.kind !== 'accepted' || answer.object?.ativo !== true) return;
    setOffer({ isVisible: true, link: answer.object.link ?? '' });
  });
  useEffect(() => void request(), []);
  return { offer, close: () => setOffer(noOffer) };
}
