import type { Country, PatientProfileUpdate } from '@/core/api/patient';
import type { PatientDetails } from '@/core/api/types';
import { ThemeAssets } from '@/core/brand';

const textOf = (value?: string | number | null) => String(value ?? '');

/** What she can correct, under the names by which it is sent. A state goes in small letters. */
export const formOf = (record: PatientDetails) => ({
  nomeSocial: textOf(record.nomeSocial),
  nomeMae: textOf(record.nomeMae),
  /** "true", or nothing. Who has a mother on file knows her. */
  flagMaeDesconhecida: record.flagMaeDesconhecida && !record.nomeMae ? 'true' : '',
  sexo: textOf(record.sexo),
  idGenero: textOf(record.idGenero),
  dataNascimento: textOf(record.dataNascimento),
  cpf: textOf(record.cpfFmt),
  idRacaCor: textOf(record.idRacaCor),
  celular: textOf(record.telefoneCelular),
  idNacionalidade: textOf(record.idNacionalidade ?? 1),
  idPais: textOf(record.idPaisNascimentoEstrangeiro),
  passaporte: textOf(record.passaporte),
  dataEmissaoPassaporte: textOf(record.dataEmissaoPassaporte),
  dataVencimentoPassaporte: textOf(record.dataValidadePassaporte),
  rg: textOf(record.identidade),
  dataEmissaoRG: textOf(record.dataEmissaoIdentidade),
  orgaoEmissorRG: textOf(record.orgaoEmissorIdentidade),
  estadoNascimento: textOf(record.ufNascimento).toLowerCase(),
  municipioNascimento: textOf(record.municipioNascimento),
  cns: textOf(record.cns),
  numeroCarteiraConvenio: textOf(record.carteiraConvenio),
  cep: textOf(record.cep),
  endereco: textOf(record.endereco),
  numeroLogradouro: textOf(record.numeroLogradouro),
  complemento: textOf(record.complemento),
  bairro: textOf(record.bairro),
  cidade: textOf(record.cidade),
  uf: textOf(record.uf).toLowerCase(),
});

export type RecordForm = ReturnType<typeof formOf>;
export type Field = keyof RecordForm;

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
  const { flagMaeDesconhecida, idPais, cpf, ...texts } = form;
  const hasPassport = isForeign(form);
  // No record ever comes to this brand, and empty names would wipe out those on file.
  const own =
    ThemeAssets.appType === 'orquilo' ? {} : { nome: textOf(record.nome), email: textOf(record.email) };
  return {
    ...texts,
    ...own,
    cpf: isConfirming ? cpf.replace(/\D/g, '') : textOf(record.cpf),
    nomeMae: flagMaeDesconhecida ? '' : form.nomeMae,
    flagMaeDesconhecida: Boolean(flagMaeDesconhecida),
    idGenero: numberOf(form.idGenero),
    idRacaCor: numberOf(form.idRacaCor),
    idPais: hasPassport ? countries.find(({ key }) => String(key) === idPais)?.key : '',
    passaporte: hasPassport ? form.passaporte : '',
    dataEmissaoPassaporte: hasPassport ? form.dataEmissaoPassaporte : '',
    dataVencimentoPassaporte: hasPassport ? form.dataVencimentoPassaporte : '',
  };
}
