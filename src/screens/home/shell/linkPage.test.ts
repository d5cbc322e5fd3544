import { linkPage } from './linkPage';

const booking = (professionalTypeId: string) => ({ kind: 'booking', professionalTypeId });
const appointment = (appointmentIdMagicLink: string, rest: object) => ({
  kind: 'appointments',
  params: { appointmentIdMagicLink, ...rest },
});

it.each([
  ['avaliacao_123', appointment('123', { index: 1 })],
  ['consulta_1_456_cancelar', appointment('456', { index: 0 })],
  ['consulta_1_456_confirmar-consulta', appointment('456', { index: 0, isConfirmSchedule: true })],
  ['atendimento-agendado_1_MEDICO_77', booking('MEDICO')],
  ['atendimento-agendado_1_HEALTH_COACH_agendamento-sem-preferencia', booking('HEALTH_COACH')],
  ['perfil', { kind: 'personalData' }],
  ['qualquer valor', undefined],
])('finds the page of the link "%s"', (path, page) => {
  expect(linkPage(path)).toEqual(page);
});
