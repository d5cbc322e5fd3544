import { readPatientDetails } from '@/core/api/patient';
import { forPatient } from '@/flows/loading/forPatient';
import { store } from '@/store';
import { selectPatientId } from '@/store/slices/chosenClinic';
import { selectUserDetails, storeUserDetails } from '@/store/slices/userDetails';
import type { RecordForm } from './recordForm';

type Address = Pick<
  RecordForm,
  'cep' | 'endereco' | 'numeroLogradouro' | 'complemento' | 'bairro' | 'cidade' | 'uf'
>;

const longestWait = 5000;

/**
 * For a checkout, which looks for her address as soon as it is in front again. What has just been accepted stands in for
 * a record that does not come.
 */
export async function renewRecord(saved: Address) {
  const patientId = selectPatientId(store.getState());
  if (patientId === undefined) return;
  const answer = await forPatient((token) => readPatientDetails(patientId, token, longestWait));
  if (answer.kind === 'overtaken') return;
  const { cep, endereco, numeroLogradouro, complemento, bairro, cidade, uf } = saved;
  const address = { cep, endereco, numeroLogradouro, complemento, bairro, cidade, uf: uf.toUpperCase() };
  const fresh = answer.kind === 'accepted' ? answer.object : null;
  store.dispatch(storeUserDetails(fresh ?? { ...selectUserDetails(store.getState()), ...address }));
}
