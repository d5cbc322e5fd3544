import { useEffect } from 'react';
import { environment } from '@/core/environment';
import { tours } from '@/platform/telemetry';

/** Starts the product tours without a patient. `useTourIdentity` names the patient once there is one. */
export function useProductTours() {
  useEffect(() => {
    tours.setUp(environment.toursAccountId, environment.toursApplicationId);
    tours.declareAnonymous();
  }, []);
}
