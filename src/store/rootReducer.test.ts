import type { UnknownAction } from '@reduxjs/toolkit';
import { initialState, rootReducer } from './rootReducer';
import { appointmentsSuccess } from './slices/appointments';
import { storeAttachment } from './slices/attachments';
import { signInSuccess, signOut } from './slices/auth';
import { chosenClinicc, resetChosenClinicc } from './slices/chosenClinic';
import { storeClinicConfig } from './slices/clinicConfig';
import { fromMagicLinks } from './slices/fromMagicLinks';
import { setMagicLink } from './slices/magicLinks';
import { setIsNoShow } from './slices/noShow';
import { storeOverlayPermission } from './slices/overlayPermission';
import { storeProfessionalComment } from './slices/ratingProfessional';
import { redirectScreenError } from './slices/redirectScreenError';
import { storeTriageFlowToken } from './slices/triage';
import { bookingSent } from './slices/unansweredBookings';
import { storeUserDetails } from './slices/userDetails';

const after = (actions: UnknownAction[], state = initialState) => actions.reduce(rootReducer, state);

const mother = { nome: 'Ana', paciente: { id: 7 } };
const child = { nome: 'Bia', paciente: { id: 8 } };

const session = [
  signInSuccess({ token: 'account', user: {}, multiUserLength: 2, multiUser: [{}, {}] }),
  fromMagicLinks(true),
  setMagicLink('https://link'),
  bookingSent({ patientId: 7, token: '', moment: '05/03/2027 14:00' }),
];
const ofMother = [
  storeClinicConfig({ idClinica: 1 }),
  storeUserDetails({ dataNascimento: '01/02/1980' }),
  storeTriageFlowToken('triage-1'),
  storeAttachment([{ idAnexo: 'A' }]),
  appointmentsSuccess([{ idAtendimento: 1 }], [], []),
  setIsNoShow(true),
  storeProfessionalComment('Obrigada'),
  redirectScreenError(true),
];

test('a sign-out keeps only the last link', () => {
  const left = after([...session, chosenClinicc(mother, 'm'), ...ofMother, signOut()]);
  expect(left).toEqual({ ...initialState, magicLinks: { magicLink: 'https://link' } });
  expect(rootReducer(left, signOut())).toBe(left);
});

test.each([
  ['another patient is chosen', chosenClinicc(child, 'c')],
  ['no patient is in use any more', resetChosenClinicc()],
])('when %s, all data of the former patient is removed, but the session stays', (_, change) => {
  const left = after([...session, chosenClinicc(mother, 'm'), ...ofMother, change]);
  expect(left).toEqual(after([...session, change]));
});

test('a renewed session of the same patient keeps everything', () => {
  const before = after([...session, chosenClinicc(mother, 'm'), ...ofMother]);
  const renewed = rootReducer(before, chosenClinicc({ ...mother, nome: 'Ana Souza' }, 'renewed'));
  expect(renewed).toEqual({
    ...before,
    chosenClinic: { chosenClinic: { ...mother, nome: 'Ana Souza' }, clinicToken: 'renewed' },
  });
});

test('an action that changes nothing returns the same state object', () => {
  const state = after([...session, chosenClinicc(mother, 'm')]);
  expect(rootReducer(state, { type: '@nobody/KNOWS' })).toBe(state);
  expect(rootReducer(state, storeOverlayPermission(false))).toBe(state);
});
