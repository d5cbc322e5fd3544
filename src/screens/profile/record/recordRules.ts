import { format } from 'date-fns/format';
import { cnsValid } from '@/core/format/cnsValid';
import { isFullName } from '@/core/format/isFullName';
import type { TextKey } from '@/core/i18n';
import { type Field, isForeign, type RecordForm } from './recordForm';

const texts = 'auth:personalInformation';

type Rule = (text: string, form: RecordForm) => TextKey | undefined;

const required =
  (mistake: TextKey): Rule =>
  (text) =>
    text === '' ? mistake : undefined;

/** Only the format of a date is checked, not whether its month has that day. */
const datePattern = /^(0[1-9]|[12]\d|3[01])\/(0[1-9]|1[0-2])\/((?:19|20)\d\d)$/;

function isUntilToday(text: string) {
  const [, day, month, year] = text.match(datePattern) ?? [];
  return day !== undefined && `${year}${month}${day}` <= format(new Date(), 'yyyyMMdd');
}

const issueDate: Rule = (text) => (text === '' || isUntilToday(text) ? undefined : `${texts}.invalidDate`);

const rules: Partial<Record<Field, Rule>> = {
  nomeSocial: (text) => (/^[A-Za-zÀ-ÖØ-öø-ÿ ]*$/.test(text) ? undefined : `${texts}.invalidName`),
  nomeMae(text, { flagMaeDesconhecida }) {
    if (flagMaeDesconhecida || isFullName(text)) return undefined;
    return text === '' ? `${texts}.motherNameEmpty` : `${texts}.typeMotherName`;
  },
  sexo: required(`${texts}.gender`),
  dataNascimento(text) {
    if (text === '') return `${texts}.birthDateEmpty`;
    return isUntilToday(text) ? undefined : `${texts}.invalidDate`;
  },
  celular(text) {
    if (text === '') return `${texts}.phoneEmpty`;
    // 14 characters are ten digits with their punctuation, as in "(11) 98765-432".
    return text.length >= 14 && /\d/.test(text) ? undefined : `${texts}.phoneInvalid`;
  },
  // The form can't be sent without a nationality, although no error message shows below its two options.
  idNacionalidade: (text) => (['1', '2'].includes(text) ? undefined : `${texts}.fillAll`),
  dataEmissaoPassaporte: (text, form) => (isForeign(form) ? issueDate(text, form) : undefined),
  dataVencimentoPassaporte: (text, form) =>
    isForeign(form) && text !== '' && !datePattern.test(text) ? `${texts}.invalidDate` : undefined,
  dataEmissaoRG: issueDate,
  cns: (text) => (text === '' || cnsValid(text) ? undefined : `${texts}.cnsInvalid`),
  cep(text) {
    if (text === '') return `${texts}.zipCodeEmpty`;
    return isPostalCode(text) ? undefined : `${texts}.zipCodeInvalid`;
  },
  endereco: required(`${texts}.addressEmpty`),
  numeroLogradouro: required(`${texts}.numberEmpty`),
  bairro: required(`${texts}.districtEmpty`),
  cidade: required(`${texts}.cityEmpty`),
  uf: required(`${texts}.stateError`),
};

export const isPostalCode = (text: string) => /^\d{5}-\d{3}$/.test(text);

/**
 * The error message of a field, or undefined. A value that was already on file is accepted in any format. Only the
 * nationality is always checked, because the patient has to choose one if the record contains an unknown one.
 */
export function mistakeIn(field: Field, form: RecordForm, before: RecordForm): TextKey | undefined {
  const text = form[field];
  const isKept = text !== '' && text === before[field];
  return isKept && field !== 'idNacionalidade' ? undefined : rules[field]?.(text, form);
}
