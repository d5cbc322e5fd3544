/*
 * Runs the service list on a faked platform with slow replies, and checks what happens in the
 * meantime: where the patient ends up, and when the loader shows. Fake timers make the 4000 ms
 * delays pass without real waiting.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { store } from '@/store';
import { chosenClinicc } from '@/store/slices/chosenClinic';
import { storeClinicConfig } from '@/store/slices/clinicConfig';
import { fakePlatform, ok, type Reply } from '../../../../test/fakePlatform';
import { inFront, openScreens, reportSheetsOpen, wait } from '../../../../test/openScreens';
import { ProfessionalTypeList } from './ProfessionalTypeList';

/**
 * Records the loader calls in order, so a test can check both the covering and the uncovering.
 */
const setLoadingList = jest.fn();
const Home = () => (
  <ProfessionalTypeList
    hasFinishedAttendance={false}
    scheduleNewProfessional={false}
    setScheduleNewProfessional={() => {}}
    setLoadingList={setLoadingList}
  />
);

/**
 * Taps a button, then reports the sheets as open and lets 600 ms pass, so that a dialog is ready
 * for the next tap.
 */
async function press(name: string | RegExp) {
  fireEvent.press(screen.getByRole('button', { name }));
  await wait(0);
  reportSheetsOpen();
  await wait(600);
}

it.each([
  ['opens the registration for the chosen service', [], 'SaveBasicInformations'],
  ['opens nothing if the patient has tapped something else since', [/^Médico/], 'BottomTabs'],
])('when the record of the patient arrives late, %s', async (_, taps, name) => {
  jest.useFakeTimers();
  store.dispatch(chosenClinicc({ paciente: { id: 7 }, clinica: { id: 1 } }, 'ana'));
  const servicoMedico = { id: 'MEDICO', descricao: 'Médico(a)', habilitado: true, atendimentoImediato: true };
  store.dispatch(storeClinicConfig({ idClinica: 1, flagPossuiAlgumServicoHabilitado: true, servicoMedico }));
  // The reply comes 4000 ms after "Sim" has sent the request. The taps use up part of that time,
  // so the wait of 4000 ms further down surely passes it.
  const late = () => new Promise<Reply>((answer) => setTimeout(answer, 4000, ok({})));
  fakePlatform({ 'GET R/paciente/detalhar/7': late });
  await openScreens({ BottomTabs: Home }, { name: 'BottomTabs' });
  // In the second row, the extra tap falls between the request and its reply. The late reply must
  // then leave the patient on the home screen.
  for (const tap of [/^Médico/, 'Sim', ...taps]) await press(tap);
  await wait(4000);
  expect(inFront()[0]).toBe(name);
});

it('covers the home screen with a loader while the web office is opening', async () => {
  jest.useFakeTimers();
  const servicoPsicologia = { id: 'PSICOLOGO_ORQUILO', habilitado: true, atendimentoAgendado: true };
  store.dispatch(
    storeClinicConfig({ idClinica: 1, flagPossuiAlgumServicoHabilitado: true, servicoPsicologia }),
  );
  const late = () => new Promise<Reply>((answer) => setTimeout(answer, 4000, ok('')));
  fakePlatform({ 'POST R/integration/enterprise/patients/register-to-partner': late });
  await openScreens({ BottomTabs: Home }, { name: 'BottomTabs' });
  // Drops the calls made while the screen opened, so the lists below hold only those caused by the
  // tap.
  setLoadingList.mockClear();
  // This card opens the web office without the confirmation dialog, so one tap is enough.
  await press(/^Psicólogo/);
  expect(setLoadingList.mock.calls).toEqual([[true]]);
  await wait(4000);
  expect(setLoadingList.mock.calls).toEqual([[true], [false]]);
});
