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
  isPatientAdmitted: true,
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
  ['does nothing for an empty queue', {}, ''],
  [
    'opens the guide for a patient who waits in the queue',
    { immediate: [queue('AGUARDANDO_ATENDIMENTO')] },
    'openGuide',
  ],
  [
    'opens the guide when a professional has accepted the patient',
    { immediate: [queue('ATENDIMENTO_INICIADO')] },
    'openGuide',
  ],
  [
    'opens the guide for a patient who is back in the queue, despite the record of the former call',
    { immediate: [call('CHAMADA_ENCERRADA'), queue('AGUARDANDO_ATENDIMENTO')] },
    'openGuide',
  ],
  [
    'opens the guide when a professional has accepted the patient, despite the record of the former call',
    {
      immediate: [
        call('CHAMADA_ENCERRADA', { idAtendimento: 1 }),
        queue('ATENDIMENTO_INICIADO', { idAtendimento: 2 }),
      ],
    },
    'openGuide',
  ],
  [
    'does nothing when the call of this attendance has ended',
    {
      immediate: [
        call('CHAMADA_ENCERRADA', { idAtendimento: 1 }),
        queue('ATENDIMENTO_INICIADO', { idAtendimento: 1 }),
      ],
    },
    '',
  ],
  [
    'opens the waiting room when a call starts, whatever the status in the queue',
    { immediate: [call('CHAMADA_INICIADA'), queue('AGUARDANDO_ATENDIMENTO')] },
    'openWaitingRoom',
  ],
  [
    'does not lead the patient back into a call that they have just left',
    { immediate: [call('CHAMADA_INICIADA', { tokenChamada: 'room' })], latestCall: '1/room' },
    '',
  ],
  [
    'announces a call that is restarted after the patient has left it',
    { immediate: [call('CHAMADA_REINICIADA', { tokenChamada: 'room' })], latestCall: '1/room' },
    'call CHAMADA_REINICIADA',
  ],
  [
    'announces a restarted call',
    { immediate: [call('CHAMADA_REINICIADA'), queue('CHAMADA_REINICIADA')] },
    'call CHAMADA_REINICIADA',
  ],
  [
    'does not announce a running call that the patient has left',
    { immediate: [call('CHAMADA ATIVA', { tokenChamada: 'room' })], visitedCalls: ['1/room'] },
    '',
  ],
  [
    'announces a running call that the patient has not been in',
    { immediate: [call('CHAMADA ATIVA'), queue('CHAMADA_REINICIADA')] },
    'call CHAMADA ATIVA',
  ],
  [
    'does not announce a restarted call without a call record',
    {
      scheduled: [
        booked('15', { filaAtendimento: { status: 'CHAMADA_REINICIADA', statusAgendamento: 'AGENDADO' } }),
      ],
    },
    '',
  ],
  ['does nothing after a call has ended', { immediate: [call('CHAMADA_ENCERRADA')] }, ''],
  [
    'does nothing for a call whose attendance was cancelled',
    { immediate: [call('CHAMADA_REINICIADA'), queue('ATENDIMENTO_CANCELADO_PELO_MEDICO')] },
    '',
  ],
  [
    'does nothing for a call whose consultation is over',
    { immediate: [call('CHAMADA_INICIADA'), queue('ATENDIMENTO_CONCLUIDO')] },
    '',
  ],
  ['announces an appointment that starts', { scheduled: [finished, starting] }, 'starting 15'],
  [
    'does not announce an appointment that has not started',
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
    'announces an appointment whose call has started',
    {
      scheduled: [
        booked('15', { filaAtendimento: { status: 'CHAMADA_INICIADA', statusAgendamento: 'AGENDADO' } }),
      ],
    },
    'starting 15',
  ],
  [
    'announces an appointment whose professional was late and calls now',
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
    'does not announce an appointment whose call the patient has just left',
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
    'does not announce an appointment whose call has ended',
    { scheduled: [booked('15', { ...starting[1], chamada: { statusFila: 'CHAMADA_ENCERRADA' } })] },
    '',
  ],
  [
    'prefers an appointment that starts to a place in the queue',
    { immediate: [queue('AGUARDANDO_ATENDIMENTO')], scheduled: [starting] },
    'starting 15',
  ],
  [
    'prefers a restarted call to an appointment that starts',
    { immediate: [call('CHAMADA_REINICIADA')], scheduled: [starting] },
    'call CHAMADA_REINICIADA',
  ],
  [
    'prefers a call that has just started to an appointment that starts',
    { immediate: [call('CHAMADA_INICIADA')], scheduled: [starting] },
    'openWaitingRoom',
  ],
  [
    'announces no call if the clinic calls outside the app',
    { immediate: [call('CHAMADA_REINICIADA')], isCalledElsewhere: true },
    '',
  ],
  [
    'does nothing during a support chat',
    { immediate: [call('CHAMADA_REINICIADA')], scheduled: [starting], route: 'Zendesk' },
    '',
  ],
  [
    'announces the call of an appointment in the waiting room of the queue',
    {
      route: 'WaitingRoom',
      immediate: [queue('ATENDIMENTO_INICIADO')],
      scheduled: [booked('15', { ...starting[1], chamada: { statusFila: 'CHAMADA_INICIADA' } })],
    },
    'call CHAMADA_INICIADA',
  ],
  [
    'announces no appointment in the waiting room once the call of the queue has started',
    {
      route: 'WaitingRoom',
      immediate: [call('CHAMADA_INICIADA'), queue('ATENDIMENTO_INICIADO')],
      scheduled: [starting, booked('16', { chamada: { statusFila: 'CHAMADA_INICIADA' } })],
    },
    '',
  ],
  [
    'does nothing while a stack is still rendering',
    { immediate: [queue('AGUARDANDO_ATENDIMENTO')], route: 'Home' },
    '',
  ],
  [
    'does nothing without a patient',
    { immediate: [queue('AGUARDANDO_ATENDIMENTO')], isPatientAdmitted: false },
    '',
  ],
  [
    'closes the waiting room when its consultation is over',
    { scheduled: [finished], route: 'WaitingRoomScheduled', attendanceInRoom: '15' },
    'leaveWaitingRoom',
  ],
  [
    'keeps the waiting room when another consultation is over',
    { scheduled: [finished], route: 'WaitingRoomScheduled', attendanceInRoom: '16' },
    '',
  ],
])('%s', (_, situation, expected) => {
  expect(outcome(situation)).toBe(expected);
});

it('opens the guide with the data of the queue', () => {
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

it('takes all data of a call from the same appointment', () => {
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
