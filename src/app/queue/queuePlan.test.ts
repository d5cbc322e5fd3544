import type { CallRecord, QueueEntry, ScheduledQueueEntry } from '@/core/api/types';
import { planFor, type Situation } from './queuePlan';

const call = (statusFila: string, more: CallRecord = {}): ['chamada', CallRecord] => [
  'chamada',
  { statusFila, nomeProfissional: 'Helena', idAtendimento: 1, ...more },
];
const queue = (status: string, more: QueueEntry = {}): ['filaAtendimento', QueueEntry] => [
  'filaAtendimento',
  { status, idTipoProfissional: 'MEDICO', tipoProfissional: 'Médico(a)', ...more },
];
const booked = (id: string, entry: ScheduledQueueEntry): [string, ScheduledQueueEntry] => [id, entry];
const starting = booked('15', {
  filaAtendimento: { status: 'ATENDIMENTO_INICIADO', statusAgendamento: 'INICIANDO_CONSULTA' },
});
const finished = booked('15', { filaAtendimento: { status: 'ATENDIMENTO_CONCLUIDO' } });

const atHome: Situation = {
  immediate: null,
  scheduled: null,
  route: 'BottomTabs',
  hasPatient: true,
  isCalledElsewhere: false,
};

/** A plan in a few words: the patient's next screen, and the notices. */
function outcome(situation: Partial<Situation>) {
  const { move, call: shown, starting: soon } = planFor({ ...atHome, ...situation });
  return [move?.kind, shown && `call ${shown.status}`, soon.length > 0 && `starting ${soon[0]?.[0]}`]
    .filter(Boolean)
    .join(', ');
}

it.each<[string, Partial<Situation>, string]>([
  ['an empty queue leaves her alone', {}, ''],
  [
    'waiting in the queue, she belongs in the guide',
    { immediate: [queue('AGUARDANDO_ATENDIMENTO')] },
    'openGuide',
  ],
  [
    'once a professional has taken her, she belongs in the guide',
    { immediate: [queue('ATENDIMENTO_INICIADO')] },
    'openGuide',
  ],
  [
    'back in the queue, she belongs in the guide, although her former call is still there',
    { immediate: [call('CHAMADA_ENCERRADA'), queue('AGUARDANDO_ATENDIMENTO')] },
    'openGuide',
  ],
  [
    'so she does when a professional has taken her before that record was cleared away',
    {
      immediate: [
        call('CHAMADA_ENCERRADA', { idAtendimento: 1 }),
        queue('ATENDIMENTO_INICIADO', { idAtendimento: 2 }),
      ],
    },
    'openGuide',
  ],
  [
    'a call of this very attendance that has ended is its end',
    {
      immediate: [
        call('CHAMADA_ENCERRADA', { idAtendimento: 1 }),
        queue('ATENDIMENTO_INICIADO', { idAtendimento: 1 }),
      ],
    },
    '',
  ],
  [
    'a call leads to the waiting room, whatever the queue says beside it',
    { immediate: [call('CHAMADA_INICIADA'), queue('AGUARDANDO_ATENDIMENTO')] },
    'openWaitingRoom',
  ],
  [
    'whoever has just left a call is not led back into it',
    { immediate: [call('CHAMADA_INICIADA', { tokenChamada: 'room' })], latestCall: '1/room' },
    '',
  ],
  [
    'whoever has left a call hears of it when she is called again',
    { immediate: [call('CHAMADA_REINICIADA', { tokenChamada: 'room' })], latestCall: '1/room' },
    'call CHAMADA_REINICIADA',
  ],
  [
    'a professional who calls again is announced',
    { immediate: [call('CHAMADA_REINICIADA'), queue('CHAMADA_REINICIADA')] },
    'call CHAMADA_REINICIADA',
  ],
  [
    'whoever has left a running call is not called back into it by its record',
    { immediate: [call('CHAMADA ATIVA', { tokenChamada: 'room' })], visitedCalls: ['1/room'] },
    '',
  ],
  [
    'a running call keeps its way back',
    { immediate: [call('CHAMADA ATIVA'), queue('CHAMADA_REINICIADA')] },
    'call CHAMADA ATIVA',
  ],
  [
    'a restarted call of which nothing else is known has no room to lead to',
    {
      scheduled: [
        booked('15', { filaAtendimento: { status: 'CHAMADA_REINICIADA', statusAgendamento: 'AGENDADO' } }),
      ],
    },
    '',
  ],
  ['a call that has ended is gone', { immediate: [call('CHAMADA_ENCERRADA')] }, ''],
  [
    'a call that only the queue says was cancelled is gone',
    { immediate: [call('CHAMADA_REINICIADA'), queue('ATENDIMENTO_CANCELADO_PELO_MEDICO')] },
    '',
  ],
  [
    'nobody is led back to a consultation that is over',
    { immediate: [call('CHAMADA_INICIADA'), queue('ATENDIMENTO_CONCLUIDO')] },
    '',
  ],
  ['a booked consultation that starts is announced', { scheduled: [finished, starting] }, 'starting 15'],
  [
    'a consultation that is only booked is not announced',
    {
      scheduled: [
        booked('15', {
          filaAtendimento: { status: 'AGUARDANDO_ATENDIMENTO', statusAgendamento: 'AGENDADO' },
        }),
      ],
    },
    '',
  ],
  [
    'a booked consultation whose call has begun is announced',
    {
      scheduled: [
        booked('15', { filaAtendimento: { status: 'CHAMADA_INICIADA', statusAgendamento: 'AGENDADO' } }),
      ],
    },
    'starting 15',
  ],
  [
    'so is one whose professional was late and calls at last',
    {
      scheduled: [
        booked('15', {
          filaAtendimento: { status: 'CHAMADA_INICIADA', statusAgendamento: 'ATRASADO_MEDICO_NOTIFICADO' },
        }),
      ],
    },
    'starting 15',
  ],
  [
    'a booked consultation whose call she has just left is not announced',
    {
      scheduled: [
        booked('15', {
          filaAtendimento: { status: 'CHAMADA_INICIADA', statusAgendamento: 'AGENDADO' },
          chamada: { idAtendimento: 15, tokenChamada: 'room' },
        }),
      ],
      latestCall: '15/room',
    },
    '',
  ],
  [
    'a booked consultation whose call has ended does not disturb the rating',
    { scheduled: [booked('15', { ...starting[1], chamada: { statusFila: 'CHAMADA_ENCERRADA' } })] },
    '',
  ],
  [
    'a booked consultation that starts goes before a place in the queue',
    { immediate: [queue('AGUARDANDO_ATENDIMENTO')], scheduled: [starting] },
    'starting 15',
  ],
  [
    'a professional who calls goes before a booked consultation that starts',
    { immediate: [call('CHAMADA_REINICIADA')], scheduled: [starting] },
    'call CHAMADA_REINICIADA',
  ],
  [
    'a call that has just begun goes before a booked consultation that starts',
    { immediate: [call('CHAMADA_INICIADA')], scheduled: [starting] },
    'openWaitingRoom',
  ],
  [
    'a clinic that calls elsewhere shows no call here',
    { immediate: [call('CHAMADA_REINICIADA')], isCalledElsewhere: true },
    '',
  ],
  [
    'on the support chat nobody disturbs her',
    { immediate: [call('CHAMADA_REINICIADA')], scheduled: [starting], route: 'Zendesk' },
    '',
  ],
  [
    'in the waiting room of the queue she hears that the professional of her appointment calls',
    {
      route: 'WaitingRoom',
      immediate: [queue('ATENDIMENTO_INICIADO')],
      scheduled: [booked('15', { ...starting[1], chamada: { statusFila: 'CHAMADA_INICIADA' } })],
    },
    'call CHAMADA_INICIADA',
  ],
  [
    'and nothing of it once the call of the queue has begun, nor that an appointment is about to start',
    {
      route: 'WaitingRoom',
      immediate: [call('CHAMADA_INICIADA'), queue('ATENDIMENTO_INICIADO')],
      scheduled: [starting, booked('16', { chamada: { statusFila: 'CHAMADA_INICIADA' } })],
    },
    '',
  ],
  [
    'nobody is led away while a stack is still being drawn',
    { immediate: [queue('AGUARDANDO_ATENDIMENTO')], route: 'Home' },
    '',
  ],
  [
    'without a patient nothing happens',
    { immediate: [queue('AGUARDANDO_ATENDIMENTO')], hasPatient: false },
    '',
  ],
  [
    'a waiting room whose consultation is over is left',
    { scheduled: [finished], route: 'WaitingRoomScheduled', attendanceInRoom: '15' },
    'leaveWaitingRoom',
  ],
  [
    'the end of another consultation does not empty a waiting room',
    { scheduled: [finished], route: 'WaitingRoomScheduled', attendanceInRoom: '16' },
    '',
  ],
])('%s', (_, situation, expected) => {
  expect(outcome(situation)).toBe(expected);
});

it('opens the guide with what the queue knows', () => {
  const immediate = [queue('AGUARDANDO_ATENDIMENTO', { idPreFila: '', metodoPagamento: 'CARTAO_CREDITO' })];
  expect(planFor({ ...atHome, immediate }).move).toEqual({
    kind: 'openGuide',
    params: {
      professionalTypeId: 'MEDICO',
      professionalTypeLabel: 'Médico(a)',
      way: 'waitingRoom',
      scheduledNoPreference: false,
      paymentMethod: 'CARTAO_CREDITO',
    },
  });
});

it('takes every part of a booked call from the same attendance', () => {
  const scheduled = [
    booked('15', { filaAtendimento: { idProfissional: 1, tipoProfissional: 'Nutricionista' } }),
    booked('16', {
      chamada: { statusFila: 'CHAMADA_REINICIADA', nomeProfissional: 'Helena', urlFoto: 'photo' },
      filaAtendimento: { idProfissional: 2, tipoProfissional: 'Médico(a)' },
    }),
  ];
  expect(planFor({ ...atHome, scheduled }).call).toMatchObject({
    isSchedule: true,
    nomeProfissional: 'Helena',
    fotoProfissional: 'photo',
    idProfissional: 2,
    professionalTypeLabel: 'Médico(a)',
  });
});
