import { cancelledTexts } from './cancelledTexts';
import { noticeOf, type Situation } from './noticeOf';

const nameOf = (key: string) => key.split('.').at(-1);

it.each<[about: string, isBookingOffered: boolean, isFree: boolean, scheduled: boolean, texts: string[]]>([
  ['a place in the queue', true, false, false, ['byUser', 'textWarningWaitingRoomTwo']],
  ['an appointment', true, false, true, ['byUserScheduled', 'textWarningScheduledTwo']],
  ['a free appointment', true, true, true, ['byUserScheduledFree', 'textWarningScheduledTwo']],
  [
    'a free appointment, if no new one can be booked',
    false,
    true,
    true,
    ['textWarningScheduled', 'canceledSuccessFree'],
  ],
  [
    'a free place in the queue, if nothing can be booked',
    false,
    true,
    false,
    ['canceledSuccessFree', 'canceledSuccessFree'],
  ],
  [
    'a paid appointment, if no new one can be booked',
    false,
    false,
    true,
    ['canceledSuccessText', 'canceledSuccessText'],
  ],
])('texts for a patient who has cancelled %s', (_, isBookingOffered, isFree, scheduled, texts) => {
  expect(cancelledTexts({ isBookingOffered, isFree, scheduled }).map(nameOf)).toEqual(texts);
});

const byDoctor = 'ATENDIMENTO_CANCELADO_PELO_MEDICO';
const late = 'ATENDIMENTO_CANCELADO_POR_ATRASO';
const offered = { isBookingOffered: true };

it.each<[about: string, Partial<Situation>, texts: string[], actions: string[]]>([
  ['was late for a place in the queue', { status: late }, ['byLateUser'], ['understood']],
  [
    'was late for an appointment',
    { status: late, scheduled: true, ...offered },
    ['byLateUser', 'secondaryMsg'],
    ['book', 'home'],
  ],
  ['was in the queue when the doctor cancelled', { status: byDoctor }, ['byDoctor'], ['understood']],
  [
    'had an appointment that the doctor cancelled',
    { status: byDoctor, scheduled: true },
    ['byDoctor', 'secondaryMsgSchedule'],
    ['understood'],
  ],
  [
    'can rate the doctor who cancelled',
    { status: byDoctor, scheduled: true, canRate: true, isFree: true, ...offered },
    ['byDoctorFree', 'secondaryMsgWithoutPayment'],
    ['rate'],
  ],
  [
    'has several cancelled appointments',
    { status: byDoctor, isAboutSeveral: true, isFree: true, ...offered },
    ['byDoctorManySchedulesFree', 'secondaryNewAppointment'],
    ['understood'],
  ],
])('notice for a patient who %s', (_, situation, texts, actions) => {
  const nothing = {
    isAboutSeveral: false,
    scheduled: false,
    isFree: false,
    isBookingOffered: false,
    canRate: false,
  };
  const notice = noticeOf({ ...nothing, ...situation });
  expect(notice.texts.map(nameOf)).toEqual(texts);
  expect([notice.button, notice.link].filter(Boolean)).toEqual(actions);
});
