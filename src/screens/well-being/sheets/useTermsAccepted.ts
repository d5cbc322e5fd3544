import { useEffect, useState } from 'react';
import { hasAcceptedAcademyTerms } from '@/core/api/wellBeing';
import { forPatient } from '@/flows/loading/forPatient';

/** Whether the patient has accepted the terms of the digital academy. False until the platform has confirmed it. */
export function useTermsAccepted(): boolean {
  const [isAccepted, setIsAccepted] = useState(false);
  useEffect(() => {
    let isMounted = true;
    forPatient(hasAcceptedAcademyTerms).then((answer) => isMounted && setIsAccepted(answer === true));
    return () => {
      isMounted = false;
    };
  }, []);
  return isAccepted;
}
