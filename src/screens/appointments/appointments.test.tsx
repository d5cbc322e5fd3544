import { act, fireEvent, screen } from '@testing-library/react-native';
import { Alert } from 'react-native';
import AppointmentsStack from '@/app/navigators/AppointmentsStack';
import type { Appointment } from '@/core/api/types';
import { resetToTarget } from '@/core/navigation';
import { store } from '@/store';
import { chosenClinicc } from '@/store/slices/chosenClinic';
import { storeClinicConfig } from '@/store/slices/clinicConfig';
import { selectScheduled } from '@/store/slices/scheduled';
import { fakePlatform, ok } from '../../../test/fakePlatform';
import { inFront, openScreens, reportSheetsOpen, wait } from '../../../test/openScreens';
import MyAppointments from './list/MyAppointments';

jest.useFakeTimers({ now: new Date('2027-03-05T12:00:00-03:00') });

const doctor = { id: 'MEDICO', descricao: 'Médico' };
const today: Appointment = {
  idAtendimento: 5,
  id: 5,
  token: 'five',
  dataAtendimentoFmt: '05/03/2027 18:00',
  nomeProfissional: 'Helena Prado',
  idProfissional: 12,
  tipoProfissional: doctor,
};
const later: Appointment = {
  ...today,
  idAtendimento: 6,
  id: 6,
  dataAtendimentoFmt: '09/03/2027 10:00',
  nomeProfissional: 'Renato Dias',
};
const unassigned = (missing?: null) => ({
  ...today,
  idAtendimento: missing,
  idProfissional: missing,
  idPreFila: 77,
  dataAtendimentoFmt: '05/03/2027 13:30',
  nomeProfissional: 'Aguardando definição',
});

const lists = {
  'GET P/atendimento/listar/proximos': ok([today, later]),
  'GET P/atendimento/listar/realizados': ok([]),
  'GET P/atendimento/listar/cancelados': ok([]),
  'GET P/atendimento/listar/motivos-cancelamento': ok([{ id: 3, descricao: 'Tenho outro compromisso' }]),
};

const press = async (name: string | RegExp, role: 'button' | 'radio' = 'button') => {
  fireEvent.press(screen.getByRole(role, { name }));
  // Renders the answer before time moves on, because timers may start only then.
  await wait(0);
  reportSheetsOpen();
  for (const time of [600, 600]) await wait(time);
};

/** Finds the text on any tab of the details, not only on the open one. */
const inAnyTab = (text: string) => screen.queryByText(text, { includeHiddenElements: true });

async function open(routes: Parameters<typeof fakePlatform>[0]) {
  store.dispatch(chosenClinicc({ idDoPaciente: 7 }, 'ana'));
  const platform = fakePlatform({ ...lists, ...routes });
  await openScreens(
    { BottomTabs: MyAppointments, MyAppointments: AppointmentsStack },
    { name: 'BottomTabs' },
  );
  return platform;
}
/** All requests except those for the lists. */
const otherRequests = (platform: Awaited<ReturnType<typeof open>>) =>
  platform.sent.filter(({ route }) => !(route in lists)).map(({ route, body }) => [route, body]);

it('the patient confirms one appointment and cancels the other', async () => {
  const platform = await open({
    'POST P/confirmar-atendimento/5': ok(),
    'GET P/atendimento/detalhar/6': ok({ id: 6 }),
    'POST P/atendimento/cancelar': ok(),
  });
  await press('Confirmar consulta');
  await press('Fechar');
  expect(screen.getByRole('button', { name: 'Detalhes da Consulta' })).toBeVisible();
  await press(/^Renato Dias/);
  await press('Cancelar consulta');
  await press(/^Selecione o motivo/);
  await press('Tenho outro compromisso', 'radio');
  await press('Confirmar');
  expect(otherRequests(platform)).toEqual([
    ['POST P/confirmar-atendimento/5', {}],
    ['GET P/atendimento/detalhar/6', undefined],
    ['POST P/atendimento/cancelar', { idAtendimento: 6, motivoCancelamento: 3 }],
  ]);
});

it.each([
  ['a confirmation', ok({ flagConsultaConfirmada: true })],
  ['a failure', 'offline' as const],
])('%s that arrives during a call does not interrupt it', async (_, reply) => {
  const late = () => new Promise<typeof reply>((answer) => setTimeout(answer, 3000, reply));
  await open({ 'POST P/confirmar-atendimento/5': ok(), 'GET P/atendimento/detalhar/5': late });
  await press('Confirmar consulta');
  await press('Detalhes da consulta');
  act(() => resetToTarget({ name: 'Vonage' }));
  jest.spyOn(Alert, 'alert').mockClear();
  await wait(3000);
  expect(inFront()[0]).toBe('Vonage');
  expect(Alert.alert).not.toHaveBeenCalled();
});

it('the patient can reschedule an appointment even if the clinic blocks that after a call test', async () => {
  store.dispatch(storeClinicConfig({ flagBloqueiaReagendamentoAtendimento: true }));
  await open({ 'GET P/profissional/detalhar/12': ok({}) });
  await press('Reagendar consulta');
  expect(inFront()[0]).toBe('Schedule');
  expect(selectScheduled(store.getState())).toMatchObject({
    rescheduleAppointmentToken: 'five',
    professionalData: { id: 12, nome: 'Helena Prado' },
  });
});

it.each([
  ['leaves out', undefined],
  ['sends as null', null],
])('the details open for a booking without a professional, whose id the platform %s', async (_, missing) => {
  const platform = await open({
    'GET P/atendimento/listar/proximos': ok([unassigned(missing)]),
    'GET P/atendimento/detalhar/prefila/77': ok({ id: missing }),
  });
  await press('Detalhes da Consulta');
  // Without a professional, nobody could receive a file.
  fireEvent.press(screen.getByText('Seus anexos', { includeHiddenElements: true }));
  expect(inAnyTab('Nenhum arquivo anexado')).toBeTruthy();
  expect(inAnyTab('Anexar arquivos')).toBeNull();
  await press('Testar chamada');
  expect(inFront()[0]).toBe('CallTest');
  expect(otherRequests(platform)).toEqual([['GET P/atendimento/detalhar/prefila/77', undefined]]);
});
