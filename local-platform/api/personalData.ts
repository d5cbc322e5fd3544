import type { PatientDetails } from '@/core/api/types';
import { fieldsOf } from '../http';
import { ownState } from '../ownState';
import { digitsOf } from '../typed';
import type { Patient } from '../world';
import { forPatients, ok, refuse } from './answers';
import { addressOf } from './contact';

type MoreDetails = Omit<PatientDetails, keyof ReturnType<typeof addressOf>>;

/** Details on file that `Patient` does not hold. */
export const moreDetailsOf = ownState((_: Patient): MoreDetails => ({ idNacionalidade: 1 }));

/** The field names of the form that the app sends, and the names of the same fields in the patient's record. */
const readAs = {
  nomeSocial: 'nomeSocial',
  nomeMae: 'nomeMae',
  flagMaeDesconhecida: 'flagMaeDesconhecida',
  cns: 'cns',
  idGenero: 'idGenero',
  idRacaCor: 'idRacaCor',
  idNacionalidade: 'idNacionalidade',
  idPais: 'idPaisNascimentoEstrangeiro',
  passaporte: 'passaporte',
  dataEmissaoPassaporte: 'dataEmissaoPassaporte',
  dataVencimentoPassaporte: 'dataValidadePassaporte',
  rg: 'identidade',
  dataEmissaoRG: 'dataEmissaoIdentidade',
  orgaoEmissorRG: 'orgaoEmissorIdentidade',
  estadoNascimento: 'ufNascimento',
  municipioNascimento: 'municipioNascimento',
  numeroCarteiraConvenio: 'carteiraConvenio',
} satisfies Record<string, keyof MoreDetails>;

const countries = ['Angola', 'Argentina', 'Bolívia', 'Japão', 'Portugal', 'Uruguai'];

export const routes = forPatients({
  'GET R/user/country': () => ok(countries.map((value, index) => ({ key: index + 10, value }))),

  'POST P/dados-pessoais/alterar-perfil/v2': ({ patient, body }) => {
    const sent = fieldsOf(body);
    const text = (name: string) => String(sent[name] ?? '');
    const phone = digitsOf(sent.celular);
    const { nome = patient.name, cpf = patient.cpf } = sent;
    // Refuses a form that would overwrite the record of another patient.
    if (digitsOf(cpf) !== patient.cpf || nome !== patient.name) {
      return refuse(409, 'Estes dados são de outro paciente.');
    }
    if (phone.length < 10) return refuse(400, 'Informe um celular com DDD.');
    if (!['F', 'M', 'OUTRO', 'NAO_INFORMADO'].includes(text('sexo'))) return refuse(400, 'Informe o sexo.');
    const address = addressOf(patient);
    for (const name of Object.keys(address) as (keyof typeof address)[]) address[name] = text(name);
    address.uf = address.uf.toUpperCase();
    Object.assign(patient, { phone, sex: sent.sexo, birthDate: sent.dataNascimento });
    const more = Object.entries(readAs).map(([name, read]) => [read, sent[name]]);
    Object.assign(moreDetailsOf(patient), Object.fromEntries(more), {
      pendenteAtualizacaoDadosCadastrais: false,
    });
    return ok(null);
  },

  'POST P/dados-pessoais/upload-foto': ({ patient, body }, platform) => {
    const { conteudoBase64, nomeExtensao } = fieldsOf(body);
    if (!conteudoBase64 || !/^(jpe?g|png)$/i.test(String(nomeExtensao))) {
      return refuse(400, 'Escolha uma foto em JPG ou PNG.');
    }
    const urlFoto = platform.files.keep(conteudoBase64, nomeExtensao);
    moreDetailsOf(patient).urlFoto = urlFoto;
    return ok(urlFoto);
  },
});
