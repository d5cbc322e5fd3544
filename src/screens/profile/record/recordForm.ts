import type { Country, PatientProfileUpdate } from '@/core/api/patient';
import type { PatientDetails } from '@/core/api/types';
import { ThemeAssets } from '@/core/brand';
import { digitsOf } from '@/core/format/digitsOf';

/** What she can correct, by the name under which it is sent, with the one under which it is read. */
const readNames = {
  nomeSocial: 'nomeSocial',
  nomeMae: 'nomeMae',
  flagMaeDesconhecida: 'flagMaeDesconhecida',
  sexo: 'sexo',
  idGenero: 'idGenero',
  dataNascimento: 'dataNascimento',
  idRacaCor: 'idRacaCor',
  celular: 'telefoneCelular',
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
  cns: 'cns',
  numeroCarteiraConvenio: 'carteiraConvenio',
  cep: 'cep',
  endereco: 'endereco',
  numeroLogradouro: 'numeroLogradouro',
  complemento: 'complemento',
  bairro: 'bairro',
  cidade: 'cidade',
  uf: 'uf',
} as const satisfies Partial<Record<keyof PatientProfileUpdate, keyof PatientDetails>>;

type Corrected = keyof typeof readNames;
export type Field = Corrected | 'cpf';
/** All as texts. A flag is "true", or nothing. */
export type RecordForm = Record<Field, string>;

const corrected = Object.keys(readNames) as Corrected[];
const textOf = (value: unknown) => String(value ?? '');

export function formOf(record: PatientDetails): RecordForm {
  const texts = corrected.map((field) => [field, textOf(record[readNames[field]])]);
  const form: RecordForm = { ...Object.fromEntries(texts), cpf: textOf(record.cpfFmt) };
  return {
    ...form,
    // Who has a mother on file knows her.
    flagMaeDesconhecida: record.flagMaeDesconhecida && !record.nomeMae ? 'true' : '',
    idNacionalidade: form.idNacionalidade || '1',
    // States go in small letters.
    estadoNascimento: form.estadoNascimento.toLowerCase(),
    uf: form.uf.toLowerCase(),
  };
}

/** Once these are on file, only the clinic can change them. */
export function isFixed(field: Field, { nomeMae, dataNascimento }: PatientDetails): boolean {
  if (field === 'dataNascimento') return Boolean(dataNascimento);
  return Boolean(nomeMae) && (field === 'nomeMae' || field === 'flagMaeDesconhecida');
}

/** What a record that has come late changes in the form: all that she has not typed over, or can't. */
export function newsOf(record: PatientDetails, form: RecordForm, before: RecordForm): Partial<RecordForm> {
  const isNews = ([field, text]: [string, string]) =>
    text !== before[field as Field] &&
    (form[field as Field] === before[field as Field] || isFixed(field as Field, record));
  return Object.fromEntries(Object.entries(formOf(record)).filter(isNews));
}

export const isForeign = ({ idNacionalidade }: Pick<RecordForm, 'idNacionalidade'>) =>
  idNacionalidade === '2';

type Known = {
  record: PatientDetails;
  countries: Country[];
  /** She was asked to confirm her data, and may have typed another CPF. */
  isConfirming: boolean;
};

const numberOf = (text: string) => (text === '' ? '' : Number(text));

/** What is sent. Names and addresses that nobody can change here go back as they are on file. */
export function updateOf(form: RecordForm, { record, countries, isConfirming }: Known): PatientProfileUpdate {
  const hasPassport = isForeign(form);
  const isMotherUnknown = form.flagMaeDesconhecida !== '';
  // One that she has left empty is no other CPF.
  const cpf = (isConfirming && digitsOf(form.cpf)) || textOf(record.cpf);
  return {
    ...form,
    // No record ever comes to this brand, and empty texts would wipe out those on file.
    ...(ThemeAssets.appType === 'orquilo'
      ? { cpf: cpf || undefined }
      : { cpf, nome: textOf(record.nome), email: textOf(record.email) }),
    nomeMae: isMotherUnknown ? '' : form.nomeMae,
    flagMaeDesconhecida: isMotherUnknown,
    idGenero: numberOf(form.idGenero),
    idRacaCor: numberOf(form.idRacaCor),
    idPais: hasPassport ? countries.find(({ key }) => String(key) === form.idPais)?.key : '',
    passaporte: hasPassport ? form.passaporte : '',
    dataEmissaoPassaporte: hasPassport ? form.dataEmissaoPassaporte : '',
    dataVencimentoPassaporte: hasPassport ? form.dataVencimentoPassaporte : '',
  };
}

/** The record as the platform has it once it has taken an update. */
export function recordAfter(update: PatientProfileUpdate, before: PatientDetails): PatientDetails {
  // What was left out stays as it is on file.
  const sent = corrected.filter((field) => update[field] !== undefined);
  const changes = sent.map((field) => [readNames[field], update[field]]);
  const state = (text: string) => text.toUpperCase();
  return {
    ...before,
    ...Object.fromEntries(changes),
    ufNascimento: state(update.estadoNascimento),
    uf: state(update.uf),
    pendenteAtualizacaoDadosCadastrais: false,
  };
}
