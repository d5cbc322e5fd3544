import { statusOf } from '@/flows/queue/queueEntry';
import { waitEnd } from '../../end/waitEnd';
import { isAboutTime } from '../appointment/awakeWindow';
import { timeWindow } from '../queue/timeWindow';
import { noticeFor } from './roomNotice';

it.each([
  ['a professional who runs late is excused', 'AGUARDANDO_ATENDIMENTO', -1, true, 'late'],
  ['a long wait is told when she arrives', 'AGUARDANDO_ATENDIMENTO', 25, true, 'longWait'],
  ['and not again', 'AGUARDANDO_ATENDIMENTO', 25, false, undefined],
  ['a short wait needs no words', 'AGUARDANDO_ATENDIMENTO', 8, true, undefined],
  ['she hears who has taken her', 'ATENDIMENTO_INICIADO', 25, true, 'accepted'],
])('%s', (_, status, tempoEstimado, isFirst, notice) => {
  const wait = { tempoEstimado, tempoMinimoEspera: 5, tempoMaximoEspera: 30 };
  expect(noticeFor(status, wait, isFirst)).toBe(notice);
});

it('says nothing of a long wait whose limits nobody knows', () => {
  expect(noticeFor('AGUARDANDO_ATENDIMENTO', { tempoEstimado: 25 }, true)).toBeUndefined();
});

it.each([
  ['in the queue alone', undefined, 'AGUARDANDO_ATENDIMENTO', 'AGUARDANDO_ATENDIMENTO'],
  ['called before the queue knows it', 'CHAMADA_INICIADA', 'ATENDIMENTO_INICIADO', 'CHAMADA_INICIADA'],
  [
    'cancelled while the call still rings',
    'CHAMADA_INICIADA',
    'ATENDIMENTO_CANCELADO_POR_ATRASO',
    'ATENDIMENTO_CANCELADO_POR_ATRASO',
  ],
  ['hung up before the queue knows it', 'CHAMADA_ENCERRADA', 'CHAMADA_INICIADA', 'CHAMADA_ENCERRADA'],
])('%s, the record that is further on tells', (_, statusFila, status, expected) => {
  const chamada = statusFila ? { statusFila } : undefined;
  expect(statusOf({ chamada, filaAtendimento: { status } })).toBe(expected);
});

it.each([
  ['ATENDIMENTO_CONCLUIDO', false, false, 'rate'],
  ['ATENDIMENTO_CONCLUIDO', true, false, 'home'],
  ['CHAMADA_ENCERRADA', true, false, 'rate'],
  ['CHAMADA_ENCERRADA', true, true, 'home'],
  ['ATENDIMENTO_CANCELADO_PELO_MEDICO', false, false, 'refused'],
  ['ATENDIMENTO_CANCELADO_PELO_PACIENTE', false, true, 'cancelled'],
  ['CHAMADA_INICIADA', false, false, undefined],
  [7 as unknown as string, false, false, undefined],
])('%s (rated: %s, booked: %s) leads to %s', (status, npsRespondido, isScheduled, end) => {
  expect(waitEnd({ filaAtendimento: { status, npsRespondido } }, isScheduled)).toBe(end);
});

it.each([
  ['14:50', 5, 20, '14:55', '15:10'],
  ['09:58', 5, 5, '10:03', '10:03'],
  ['23:58', 5, undefined, '0:03', '23:58'],
])('from %s, a wait of %s to %s minutes ends between %s and %s', (now, shortest, longest, ...times) => {
  expect(timeWindow(new Date(`2026-03-25T${now}:00`), shortest, longest)).toEqual(times);
});

it.each([
  ['13:48:59', false],
  ['13:49:01', true],
  ['14:10:59', true],
  ['14:11:00', false],
  ['12:58:00', false],
])('at %s in Brasília the screen of an appointment at 14:00 stays awake: %s', (clock, isAwake) => {
  const now = Date.parse(`2026-12-23T${clock}-03:00`);
  expect(isAboutTime('25/03/2026 14:00:00', now)).toBe(isAwake);
});

it('without an appointment the screen may go dark', () => {
  expect(isAboutTime(undefined, Date.now())).toBe(false);
});
