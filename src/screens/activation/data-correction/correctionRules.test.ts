import { correctedRecord, initialForm, type Subject, unfinishedFields } from './correctionRules';

const onFile = {
  token: 'd',
  cpf: '529.982.247-25',
  nomeMae: 'Ana Prado',
  celular: '(11) 91111-2222',
  email: 'dora@example.com',
  cns: '700000000000005',
};
const clinic = (flagPermiteSms: boolean, flagPermiteEmail: boolean) => ({
  id: 1,
  idPaciente: 7,
  flagPermiteSms,
  flagPermiteEmail,
});
const holder: Subject = { clinic: clinic(true, true), holder: onFile, person: onFile };
const caio = { ...onFile, token: 'c', idDependente: 8, emailDependenteIgualTitular: true };
const child: Subject = { ...holder, person: caio, dependent: caio };
const childWithCpf = (cpf: string | null): Subject => {
  const person = { ...caio, cpf };
  return { ...holder, person, dependent: person };
};

const nothing = { isMotherUnknown: false, motherName: '', cpf: onFile.cpf, phone: '', email: '', cns: '' };
const contacts = { phone: '(11) 98888-7777', email: 'novo@example.com ' };
const complete = { ...nothing, ...contacts, motherName: 'Dora' };

it.each([
  ['requires both contacts if the clinic sends codes to both', holder, nothing, ['phone', 'email']],
  [
    'requires only the e-mail address if the clinic sends no SMS',
    { ...holder, clinic: clinic(false, true) },
    nothing,
    ['email'],
  ],
  [
    'requires no contacts if the clinic sends no codes',
    { ...holder, clinic: clinic(false, false) },
    nothing,
    [],
  ],
  [
    'rejects an invalid e-mail address even if none is required',
    { ...holder, clinic: clinic(false, false) },
    { ...nothing, email: 'x' },
    ['email'],
  ],
  [
    'rejects a phone number without its last digit',
    holder,
    { ...nothing, ...contacts, phone: '(11) 98888-777' },
    ['phone'],
  ],
  ["requires the name of a dependant's mother", child, { ...nothing, ...contacts }, ['motherName']],
  ['accepts that the mother is unknown', child, { ...nothing, ...contacts, isMotherUnknown: true }, []],
  ['accepts a single name for the mother', child, complete, []],
  [
    "requires another CPF for a dependant who is registered with the holder's",
    child,
    { ...complete, cpf: '' },
    ['cpf'],
  ],
  [
    'accepts an empty CPF for a dependant without one on file',
    childWithCpf(null),
    { ...complete, cpf: '' },
    [],
  ],
  [
    'rejects a typed CPF with wrong check digits',
    childWithCpf(null),
    { ...complete, cpf: '11144477736' },
    ['cpf'],
  ],
  [
    "does not check a dependant's CPF on file",
    childWithCpf('111.444.777-36'),
    { ...complete, cpf: '111.444.777-36' },
    [],
  ],
])('%s', (_, subject, form, fields) => {
  expect(unfinishedFields(form, subject)).toEqual(fields);
});

it("keeps the data on file if a field is empty, except the holder's e-mail address for a dependant", () => {
  const { nomeMae, celular, email, cns } = onFile;
  expect(correctedRecord(nothing, holder)).toMatchObject({ nomeMae, celular, email, cns });
  expect(correctedRecord(nothing, child)).toMatchObject({ nomeMae, celular, email: '', cns });
  expect(correctedRecord({ ...nothing, ...contacts, isMotherUnknown: true }, child)).toMatchObject({
    nomeMae: null,
    email: 'novo@example.com',
  });
});

it("leaves the CPF empty if a dependant is registered with the holder's", () => {
  expect(initialForm(child).cpf).toBe('');
  expect(initialForm(childWithCpf('111.444.777-35')).cpf).toBe('111.444.777-35');
});
