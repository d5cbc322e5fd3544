/*
 * Changes a patient's contact data and keeps the postal address, which is stored apart from the
 * patient. One route updates phone and e-mail, the other updates the address as well.
 */
import { fieldsOf } from '../http';
import { ownState } from '../ownState';
import { digitsOf } from '../typed';
import type { Patient } from '../world';
import { forPatients, ok, refuse } from './answers';

export const addressOf = ownState((_: Patient) => ({
  cep: '01310-100',
  endereco: 'Avenida Paulista',
  numeroLogradouro: '1000',
  complemento: '',
  bairro: 'Bela Vista',
  cidade: 'São Paulo',
  uf: 'SP',
}));

export const routes = forPatients({
  'POST P/dados-pessoais/alterar/contatos': ({ patient, body }) => {
    const { celular, email } = fieldsOf(body);
    const phone = digitsOf(celular);
    if (!/^.+@.+$/.test(String(email))) return refuse(400, 'Informe um e-mail válido.');
    Object.assign(patient, { phone, email });
    return ok(null);
  },
  'PUT P/dados-pessoais/alterar-perfil/triagem': ({ patient, body }) => {
    // Whatever is left after phone and e-mail is taken as address fields and merged below, so
    // fields that are not sent keep their values.
    const { celular, email, ...address } = fieldsOf(body);
    const phone = digitsOf(celular);
    // Both checks precede the writes, so a refused request changes neither the contact data nor
    // the address.
    if (phone.length !== 11) return refuse(400, 'Informe um celular com DDD.');
    if (!String(email ?? '').includes('@')) return refuse(400, 'Informe um e-mail válido.');
    Object.assign(patient, { phone, email });
    Object.assign(addressOf(patient), address);
    return ok(null);
  },
});
