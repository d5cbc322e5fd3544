import { newId, ownState } from '../ownState';
import type { Patient } from '../world';
import { forPatients, ok } from './answers';

/** Each patient has saved one card. */
export const cardsOf = ownState((_: Patient) => [
  { id: newId(), tipo: 'CREDIT', bandeira: 'VISA', finalCartao: '4242', flagDefault: true },
]);

export const routes = forPatients({
  'GET P/financeiro/cartoes/listar': ({ patient }) => ok(cardsOf(patient)),
});
