import { useEffect } from 'react';
import { environment } from '@/core/environment';
import { tours } from '@/platform/telemetry';

/** Nobody is known yet: the patient is named to the tours once there is a chosen profile. */
export function useProductTours() {
  useEffect(() => {
    tours.setUp(environment.toursAccountId, environment.toursApplicationId);
    tours.declareAnonymous();
  }, []);
}
