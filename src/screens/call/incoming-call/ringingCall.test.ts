import { store } from '@/store';
import { signInSuccess } from '@/store/slices/auth';
import { chosenClinicc } from '@/store/slices/chosenClinic';
import { setFirebaseImediateAppointments } from '@/store/slices/firebaseImediateAppointments';
import { setFirebaseScheduleAppointments } from '@/store/slices/firebaseScheduleAppointments';
import { calledPatient, calledSession, ringingCall } from './ringingCall';

const profiles = [7, 8].map((id) => ({ token: `session of ${id}`, usuario: { paciente: { id } } }));

beforeAll(() => {
  store.dispatch(
    signInSuccess({ token: '', user: profiles[0]?.usuario, multiUser: profiles, multiUserLength: 2 }),
  );
  store.dispatch(chosenClinicc({ paciente: { id: 7 } }, 'session of 7'));
});

it.each([
  ['the daughter if the message names her', { paciente: { id: 8 } }, 'session of 8'],
  ['the patient in use if the message names nobody', undefined, 'session of 7'],
  ['nobody if the message names a stranger', { paciente: { id: 99 } }, undefined],
])('calledPatient returns %s', (_, profile, session) => {
  const data = { dadosUsuario: profile && JSON.stringify(profile), tokenPaciente: 'a stranger’s session' };
  expect(calledPatient(data, store.getState())?.token).toBe(session);
});

it("calledSession returns the daughter's session, and none for the patient in use", () => {
  const sessionFor = (id: number) =>
    calledSession({ dadosUsuario: JSON.stringify({ paciente: { id } }) }, store.getState());
  expect([8, 7].map(sessionFor)).toEqual(['session of 8', undefined]);
});

it('ringingCall takes the kind of the call from the queue entry with the same attendance', () => {
  const record = (idAtendimento: number, tipoProfissional: string) => ({ idAtendimento, tipoProfissional });
  store.dispatch(setFirebaseImediateAppointments([['filaAtendimento', record(1, 'Médico(a)')]]));
  store.dispatch(
    setFirebaseScheduleAppointments([
      ['2', { filaAtendimento: record(2, 'Nutricionista') }],
      ['3', { filaAtendimento: record(3, 'Psicólogo(a)') }],
    ]),
  );
  const kindOf = (idAtendimento: string) => {
    const { isSchedule, professionalTypeLabel } = ringingCall({ idAtendimento }, store.getState());
    return [isSchedule, professionalTypeLabel];
  };
  expect(kindOf('1')).toEqual([false, 'Médico(a)']);
  expect(kindOf('3')).toEqual([true, 'Psicólogo(a)']);
  expect(kindOf('4')).toEqual([false, undefined]);
});
