import { store } from '@/store';
import {
  setBeneficiary,
  setClinicId,
  setHasHealthInsurance,
  setHealthInsurance,
  setHealthInsuranceNumber,
  setTitularData,
} from '@/store/slices/signup';

/** Takes in whoever pays for herself. */
const privateClinic = '2';

/** She goes on without a health plan: nothing of one that she may have named before goes with her. */
export function leavePlan() {
  store.dispatch(setHasHealthInsurance({ hasHealthInsurance: false }));
  store.dispatch(setClinicId({ clinicId: privateClinic }));
  store.dispatch(setHealthInsurance({ healthInsurance: '' }));
  store.dispatch(setHealthInsuranceNumber({ healthInsuranceNumber: '' }));
  store.dispatch(setBeneficiary({ beneficiary: '' }));
  store.dispatch(setTitularData({ titularData: { cpf: '', name: '', id: '' } }));
}
