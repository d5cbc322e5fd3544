import { useEffect, useState } from 'react';
import { hasAcademyTerms } from '@/core/api/wellBeing';
import { forPatient } from '@/flows/loading/forPatient';

/** Whether the patient has accepted the digital academy's terms, as far as the platform has said so. */
export function useAcademyTerms(): boolean {
  const [isAccepted, setIsAccepted] = useState(false);
  useEffect(() => {
    let isHere = true;
    forPatient(hasAcademyTerms).then((answer) => isHere && setIsAccepted(answer === true));
    return () => {
      isHere = false;
    };
  }, []);
  return isAccepted;
}
