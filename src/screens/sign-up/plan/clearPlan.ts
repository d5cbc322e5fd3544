import { store } from '@/store';
import {
  setBeneficiary,
  setClinicId,
  setHasHealthInsurance,
  setHealthInsurance,
  setHealthInsuranceNumber,
  setTitularData,
} from '@/store/slices/signup';

/** The clinic for patients who pay for themselves. */
const privateClinic = '2';

/** Saves that the patient has no health plan, and deletes the data of any plan that was chosen before. */
export function clearPlan() {
  store.dispatch(setHasHealthInsurance({ hasHealthInsurance: false }));
  store.dispatch(setClinicId({ clinicId: privateClinic }));
  store.dispatch(setHealthInsurance({ healthInsurance: '' }));
  store.dispatch(setHealthInsuranceNumber({ healthInsuranceNumber: '' }));
  store.dispatch(setBeneficiary({ beneficiary: '' }));
  store.dispatch(setTitularData({ titularData: { cpf: '', name: '', id: '' } }));
}
