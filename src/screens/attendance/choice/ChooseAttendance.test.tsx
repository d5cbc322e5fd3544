import { screen, userEvent } from '@testing-library/react-native';
import { store } from '@/store';
import { chosenClinicc } from '@/store/slices/chosenClinic';
import { selectTriage, storeTriageAttendanceData } from '@/store/slices/triage';
import { fakePlatform, ok } from '../../../../test/fakePlatform';
import { inFront, openScreens, wait } from '../../../../test/openScreens';
import ChooseAttendance from './ChooseAttendance';

jest.useFakeTimers();

it('ignores the late answer of the queue when the patient has started to book an appointment', async () => {
  store.dispatch(chosenClinicc({ paciente: { id: 7 } }, 'ana'));
  store.dispatch(storeTriageAttendanceData({ professionalTypeId: 'MEDICO' }));
  fakePlatform({
    'GET P/clinica/3/expediente': ok([{}]),
    'GET R/fila/atendimento/tamanho-fila/PSICOLOGO': () =>
      new Promise((answer) => setTimeout(answer, 10_000, ok({ tempoEspera: 5 }))),
  });
  const params = {
    userId: '7',
    clinicId: '3',
    professionalTypeId: 'PSICOLOGO',
    atendimentoImediato: true,
    atendimentoAgendado: true,
    automatic: true,
  };
  await openScreens({ ChooseAttendance }, { name: 'BottomTabs' }, { name: 'ChooseAttendance', params });

  await userEvent.press(screen.getByRole('button', { name: 'Agora mesmo' }));
  await userEvent.press(screen.getByRole('button', { name: 'Prefiro agendar' }));
  await wait(12_000);

  expect(inFront()[0]).toBe('Schedule');
  expect(screen.queryByText('Testar chamada')).toBeNull();
  expect(selectTriage(store.getState()).attendanceData.professionalTypeId).toBe('MEDICO');
});
