import { correctedRecord, type Subject, startOf, unfinishedIn } from './correctionRules';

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
  ['contacts are typed anew where the clinic writes to them', holder, nothing, ['phone', 'email']],
  ['no more than the clinic uses', { ...holder, clinic: clinic(false, true) }, nothing, ['email']],
  ['nothing at a clinic that sends no codes', { ...holder, clinic: clinic(false, false) }, nothing, []],
  [
    'an address is wrong also where none is needed',
    { ...holder, clinic: clinic(false, false) },
    { ...nothing, email: 'x' },
    ['email'],
  ],
  ['a phone without its last digit', holder, { ...nothing, ...contacts, phone: '(11) 98888-777' }, ['phone']],
  ['a dependant needs his mother', child, { ...nothing, ...contacts }, ['motherName']],
  ['or none', child, { ...nothing, ...contacts, isMotherUnknown: true }, []],
  ['one name of hers will do', child, complete, []],
  ["a child registered with the holder's CPF needs another one", child, { ...complete, cpf: '' }, ['cpf']],
  ['a child without a CPF on file may leave it empty', childWithCpf(null), { ...complete, cpf: '' }, []],
  [
    'the CPF typed for a child needs valid check digits',
    childWithCpf(null),
    { ...complete, cpf: '11144477736' },
    ['cpf'],
  ],
  [
    "a child's CPF on file is not checked",
    childWithCpf('111.444.777-36'),
    { ...complete, cpf: '111.444.777-36' },
    [],
  ],
])('%s', (_, subject, form, fields) => {
  expect(unfinishedIn(form, subject)).toEqual(fields);
});

it('keeps what is on file where she has typed nothing, but never the address of the holder', () => {
  const { nomeMae, celular, email, cns } = onFile;
  expect(correctedRecord(nothing, holder)).toMatchObject({ nomeMae, celular, email, cns });
  expect(correctedRecord(nothing, child)).toMatchObject({ nomeMae, celular, email: '', cns });
  expect(correctedRecord({ ...nothing, ...contacts, isMotherUnknown: true }, child)).toMatchObject({
    nomeMae: null,
    email: 'novo@example.com',
  });
});

it('asks for a CPF of his own where a dependant has that of the holder', () => {
  expect(startOf(child).cpf).toBe('');
  expect(startOf(childWithCpf('111.444.777-35')).cpf).toBe('111.444.777-35');
});
