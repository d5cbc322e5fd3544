import { format } from 'date-fns/format';
import { readCoverage } from '@/core/api/intake';
import { reasonOf } from '@/core/api/reasonOf';
import { forPatient } from '@/flows/loading/forPatient';
import { showOutsideCall } from '@/flows/loading/showOutsideCall';
import { store } from '@/store';
import { selectClinicData } from '@/store/slices/clinicConfig';

/** `nowhere`: no screen follows. The patient has seen the reason, unless another patient is in use by now. */
type Next = 'confirmation' | 'limitSheet' | 'checkout' | 'nowhere';

/** Asks whether the health plan pays for a consultation that begins now, and resolves to the step that follows. */
export async function checkCoveredLimit(professionalType = 'MEDICO'): Promise<Next> {
  const date = format(new Date(), 'dd-MM-yyyy');
  const coverage = await forPatient((token) => readCoverage({ professionalType, date }, token));
  const takesPayment = Boolean(selectClinicData(store.getState())?.flagPermiteConsultaParticular);
  switch (coverage.kind) {
    case 'covered':
      return 'confirmation';
    case 'usedUp':
      return takesPayment ? 'limitSheet' : 'confirmation';
    case 'toBePaid':
      return takesPayment ? 'checkout' : 'confirmation';
    case 'overtaken':
      return 'nowhere';
    default:
      showOutsideCall({ title: reasonOf(coverage) });
      return 'nowhere';
  }
}
