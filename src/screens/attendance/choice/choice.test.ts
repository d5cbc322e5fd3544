import { store } from '@/store';
import { chosenClinicc } from '@/store/slices/chosenClinic';
import { fakePlatform, ok, refuse } from '../../../../test/fakePlatform';
import { askForNow } from './askForNow';
import { choicesOf } from './choicesOf';

const both = { atendimentoImediato: true, atendimentoAgendado: true };
const chosen = (service: object) =>
  Object.entries(choicesOf(service)).flatMap(([name, isThere]) => (isThere ? [name] : []));

it.each([
  [
    'a doctor, now or by appointment',
    { ...both, professionalTypeId: 'MEDICO', manual: true, automatic: true },
    'now later or nowNote laterNote',
  ],
  [
    'a psychologist, now or by appointment',
    { ...both, professionalTypeId: 'PSICOLOGO', manual: true },
    'now later or',
  ],
  ['now only', { atendimentoImediato: true, manual: true }, 'now'],
  ['free times only, and nobody now', { atendimentoAgendado: true, automatic: true }, ''],
  ['a chosen professional, and nobody now', { atendimentoAgendado: true, manual: true }, 'later'],
  ['no way to book', both, 'now'],
])('%s', (_, service, choices) => {
  expect(chosen(service).join(' ')).toBe(choices);
});

const hours = 'GET P/clinica/3/expediente';
const queue = 'GET R/fila/atendimento/tamanho-fila/PSICOLOGO';
const open = ok([{}]);
const waitOf = (tempoEspera?: number) => ok({ tempoEspera, tempoMinimoEspera: 10, tempoMaximoEspera: 20 });
const noConnection = 'Ocorreu um erro durante a conexão com o serviço. Por favor tente novamente';
const closed = 'Fora do horário de funcionamento da clínica.';
const ask = () => askForNow({ clinicId: '3', userId: '7', professionalTypeId: 'PSICOLOGO' });

it.each([
  ['a short wait is not announced', open, waitOf(14), { kind: 'soon' }],
  ['nor one that nobody knows', open, waitOf(), { kind: 'soon' }],
  ['a long one is', open, waitOf(15), { kind: 'later', minTime: 10, maxTime: 20 }],
  ['a queue that takes nobody', open, refuse(400, 'Sem profissionais.'), { message: 'Sem profissionais.' }],
  ['a lost queue', open, 'offline' as const, { message: noConnection }],
  ['no period is closed', ok([]), waitOf(), { message: closed }],
  [
    'whatever the verdict, a period is open',
    { ...refuse(400), body: { status: 400, object: [{}] } },
    waitOf(),
    { kind: 'soon' },
  ],
  ['a record is no list', ok({ inicio: '7h' }), waitOf(), { message: closed }],
  ['the clinic says when it opens', refuse(400, 'Abrimos às 7h.'), waitOf(), { message: 'Abrimos às 7h.' }],
  ['a platform in trouble is not closed', refuse(500, 'Erro interno.'), waitOf(), { message: noConnection }],
  ['nor is an error page', { httpStatus: 200, body: '<h1>Wi-Fi</h1>' }, waitOf(), { message: noConnection }],
])('%s', async (_, hoursReply, queueReply, answer) => {
  fakePlatform({ [hours]: hoursReply, [queue]: queueReply });
  expect(await ask()).toMatchObject(answer);
});

it('what was asked for a mother is not answered to her daughter', async () => {
  fakePlatform({
    [hours]: () => {
      store.dispatch(chosenClinicc({ paciente: { id: 8 } }, 'bia'));
      return open;
    },
    [queue]: waitOf(),
  });
  expect(await ask()).toEqual({ kind: 'overtaken' });
});
