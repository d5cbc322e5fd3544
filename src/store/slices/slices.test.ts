/*
 * Checks the rules of the slices through the real rootReducer. Each row of the table lists the
 * actions to replay, the slice to look at and the fields in which it should then differ from its
 * start. One test.each call at the end runs all rows, so a new rule needs just a new row. Rows do
 * not build on each other, because every replay begins with the same initialState.
 */
import type { UnknownAction } from '@reduxjs/toolkit';
import { initialState, type RootState, rootReducer } from '../rootReducer';
import { appointmentsFailure, appointmentsRequest, appointmentsSuccess } from './appointments';
import {
  removeAttachment,
  removeAttachmentOfSchedule,
  storeAttachment,
  storeAttachmentOfSchedule,
} from './attachments';
import { signFailure, signInRequest, signInSuccess, signInSuccessToken } from './auth';
import { callTest } from './callTest';
import { changeProfilePhoto, chosenClinicc, resetChosenClinicc } from './chosenClinic';
import { getClinicConfig, storeClinicConfig } from './clinicConfig';
import { creditCardListFailure, creditCardListSuccess } from './creditCardList';
import {
  setCallModalVisible,
  setFirebaseImediateAppointments,
  setImediateAppointmentsLogout,
} from './firebaseImediateAppointments';
import { removeMedicine, storeMedicine, updateMedicine } from './medicines';
import { mfa } from './mfa';
import { setLirtaShown } from './modalLirta';
import { setIsRescheduleModalVisible, setRescheduleModalData } from './rescheduleModal';
import { resetSignup, setContacts, setStep } from './signup';
import {
  removeAllUncheckedStrongSimptoms,
  storeCheckedSimptoms,
  storeCheckedStrongSimptoms,
} from './simptoms';
import { resetTriage, storeIllnessesAndMedications, storeSymptoms } from './triage';

/**
 * Used for both the link sign-in and the password sign-in, so the token is 'new' either way and
 * the flags signed and signedMagic show which one came last.
 */
const signedIn = { token: 'new', user: { id: 1 }, multiUserLength: 1, multiUser: [{ token: 'new' }] };
/**
 * urlFoto is the one value that the photo row changes, from 'old' to 'new'; nome and paciente are
 * there to prove that they survive.
 */
const ana = { nome: 'Ana', urlFoto: 'old', paciente: { id: 7 } };
/**
 * Stored together with the medication first. The second action of that row carries only
 * medications: [], so illnesses is undefined and the old list stays, whereas the empty array is a
 * real value and replaces the medication.
 */
const illness = { id: 1, descricao: 'Asma' };
const medication = { id: 2, nome: 'Aspirina' };
/**
 * Each medicine is added twice, which gives four entries. The update for id 5 then changes both
 * aspirins and removeMedicine(6) removes both dipyrones, so two equal entries remain.
 */
const aspirin = { idMedicamento: 5, nome: 'Aspirina' };
const dipyrone = { idMedicamento: 6, nome: 'Dipirona' };
/**
 * Passed as the first and third list with [] between them, so the row can tell that today stays
 * empty while appointments and next are kept.
 */
const soon = [{ idAtendimento: 1 }];
/**
 * Equals the empty answer of the triage slice. The reset row must name symptomsIntensity because
 * it starts as {}, not as this value; the other answers start with it already, so they need no
 * mention.
 */
const noAnswer = { value: '', label: '' };

/**
 * The tuple follows the parameter order of the test below. UnknownAction leaves payloads
 * unchecked, which lets rows dispatch broken ones such as { attachment: 'A' }.
 */
type Rule = [rule: string, done: UnknownAction[], slice: keyof RootState, differsFromStart: object];

/**
 * The actions of a row run in the order given. An empty object as the last element means that the
 * slice must equal its initial state. A changed field needs its full new value, since the
 * expectation is spread over the start value only one level deep. Ids match across types: with {
 * codigoAnexo: 7 }, { idAnexo: 7 }, { id: 7 } and { id: 8 } stored, removing '7' leaves just { id:
 * 8 }.
 */
const rules: Rule[] = [
  ['a sign-in request without a captcha stores an empty one', [signInRequest({})], 'auth', { loading: true }],
  [
    'a password sign-in ends a session that a link had opened',
    [signInSuccessToken(signedIn), signInSuccess(signedIn)],
    'auth',
    { token: 'new', signed: true, signedMagic: false },
  ],
  [
    'a refused sign-in keeps the token, but nobody is signed in',
    [signInSuccessToken(signedIn), signFailure({ msg: 'Senha inválida' })],
    'auth',
    { token: 'new', msg: 'Senha inválida' },
  ],
  [
    'a new photo changes nothing else of the profile',
    [chosenClinicc(ana, 'session'), changeProfilePhoto('new')],
    'chosenClinic',
    { chosenClinic: { ...ana, urlFoto: 'new' }, clinicToken: 'session' },
  ],
  [
    'the chosen profile can be reset',
    [chosenClinicc(ana, 'session'), resetChosenClinicc()],
    'chosenClinic',
    {},
  ],
  [
    'a configuration ends the loading state, even before its services arrive',
    [getClinicConfig('session'), storeClinicConfig({ idClinica: 2 })],
    'clinicConfig',
    { clinicData: { idClinica: 2 } },
  ],
  [
    'the second factor is replaced, not merged',
    [mfa({ mfaActive: true })],
    'mfa',
    { data: { mfaActive: true } },
  ],
  [
    'storing only medicines keeps the illnesses',
    [
      storeIllnessesAndMedications({ illnesses: [illness], medications: [medication] }),
      storeIllnessesAndMedications({ medications: [] }),
    ],
    'triage',
    { illnesses: [illness], medications: [] },
  ],
  [
    'a reset triage has an empty attendance and empty answers',
    [
      storeSymptoms({ symptoms: [], strongSymptoms: [], symptomsIntensity: { value: 'leve' } }),
      resetTriage(),
    ],
    'triage',
    { attendanceData: {}, symptomsIntensity: noAnswer },
  ],
  [
    'the strongest symptoms can be removed separately',
    [
      storeCheckedSimptoms([{ id: 1 }]),
      storeCheckedStrongSimptoms([{ id: 1 }]),
      removeAllUncheckedStrongSimptoms(),
    ],
    'simptoms',
    { checkedSimptoms: [{ id: 1 }] },
  ],
  [
    'a medicine can be added twice, and a change or removal applies to both',
    [
      ...[aspirin, dipyrone, aspirin, dipyrone].map(storeMedicine),
      updateMedicine(5, 2, 'dias', 'Dia(s)'),
      removeMedicine(6),
    ],
    'medicines',
    {
      includedMedicines: Array(2).fill({
        ...aspirin,
        periodQtd: 2,
        periodType: 'dias',
        periodLabel: 'Dia(s)',
      }),
    },
  ],
  [
    'a known file from the platform has finished its upload, and new files are added',
    [
      storeAttachment({ k1: { idAnexo: 'A' }, k2: { idAnexo: 'B', legenda: 'mine', loading: true } }),
      storeAttachment([{ idAnexo: 'B', legenda: 'theirs' }, { idAnexo: 'C' }]),
    ],
    'attachments',
    { attachments: [{ idAnexo: 'A' }, { idAnexo: 'B', legenda: 'mine', loading: false }, { idAnexo: 'C' }] },
  ],
  [
    'files are distinguished by any of their ids, also in the pairs of a realtime node',
    [
      storeAttachment([['k1', { codigoAnexo: 1 }]]),
      storeAttachment([
        ['k1', { codigoAnexo: '1' }],
        ['k2', { codigoAnexo: 2 }],
        ['k3', { id: 3 }],
      ]),
    ],
    'attachments',
    { attachments: [{ codigoAnexo: 1, loading: false }, { codigoAnexo: 2 }, { id: 3 }] },
  ],
  ['missing lists add no files', [storeAttachment(), storeAttachment(null)], 'attachments', {}],
  [
    'entries that are not files are ignored',
    [
      { type: storeAttachment.type },
      { type: storeAttachment.type, payload: { attachment: 'A' } },
      { type: storeAttachment.type, payload: { attachment: [null, 'B', 7, ['k1', null], { idAnexo: 'C' }] } },
    ],
    'attachments',
    { attachments: [{ idAnexo: 'C' }] },
  ],
  [
    'two new files with the same id in one answer are both added',
    [storeAttachment([{ idAnexo: 'A' }]), storeAttachment([{ idAnexo: 'B' }, { idAnexo: 'B' }])],
    'attachments',
    { attachments: [{ idAnexo: 'A' }, { idAnexo: 'B' }, { idAnexo: 'B' }] },
  ],
  [
    'a file is removed by any of its ids, and files without one stay',
    [
      storeAttachment([{ idAnexo: 'A', codigoAnexo: 7 }, { legenda: 'no id' }]),
      storeAttachmentOfSchedule([{ codigoAnexo: 7 }, { idAnexo: 7 }, { id: 7 }, { id: 8 }]),
      removeAttachment(7),
      removeAttachmentOfSchedule('7'),
    ],
    'attachments',
    { attachments: [{ legenda: 'no id' }], attachmentsOfSchedule: [{ id: 8 }] },
  ],
  [
    'appointments stay while they load again, and after a failure',
    [appointmentsSuccess(soon, [], soon), appointmentsRequest(), appointmentsFailure()],
    'appointments',
    { appointments: soon, today: [], next: soon },
  ],
  [
    'a failed load empties the list of cards',
    [creditCardListSuccess([{ id: 1 }]), creditCardListFailure()],
    'creditCardList',
    {},
  ],
  [
    'the queue can be emptied without changing the visibility of the call modal',
    [
      setFirebaseImediateAppointments([['chamada', {}]]),
      setCallModalVisible(false),
      setImediateAppointmentsLogout(),
    ],
    'firebaseImediateAppointments',
    { visible: false },
  ],
  [
    'new data keep the modal visible and replace all other fields',
    [setIsRescheduleModalVisible(true), setRescheduleModalData({ reasons: 'Outro' })],
    'rescheduleModal',
    {
      ...Object.fromEntries(Object.keys(initialState.rescheduleModal).map((name) => [name, undefined])),
      isVisible: true,
      reasons: 'Outro',
    },
  ],
  [
    'a call test replaces all former results',
    [callTest(true)],
    'callTest',
    { activeMicrophone: undefined, haveTest: undefined, goodConnection: undefined },
  ],
  [
    'the laboratory notice counts as shown, whatever the payload is',
    [setLirtaShown(false)],
    'modalLirta',
    { shown: true },
  ],
  [
    'the sign-up can be reset',
    [setStep({ step: 4 }), setContacts({ email: 'a@b.c', phone: '1' }), resetSignup()],
    'signup',
    {},
  ],
];

test.each(rules)('%s', (_, done, slice, differsFromStart) => {
  // reduce feeds each new state into rootReducer with the next action. toEqual treats an undefined
  // property like a missing one, so a row that sets a field to undefined, such as the callTest
  // row, expects no value there instead of the initial one.
  expect(done.reduce(rootReducer, initialState)[slice]).toEqual({
    ...initialState[slice],
    ...differsFromStart,
  });
});
