import { useEffect, useState } from 'react';
import { hasAcademyTerms } from '@/core/api/wellBeing';
import { forPatient } from '@/flows/loading/forPatient';

/** Whether the patient has accepted the terms of the digital academy. False until the platform has confirmed it. */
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
