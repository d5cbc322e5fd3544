import { cancelledTexts } from './cancelledTexts';
import { noticeOf, type Situation } from './noticeOf';

const nameOf = (key: string) => key.split('.').at(-1);

it.each<[about: string, isBookingOffered: boolean, isFree: boolean, scheduled: boolean, texts: string[]]>([
  ['her place in the queue', true, false, false, ['byUser', 'textWarningWaitingRoomTwo']],
  ['her appointment', true, false, true, ['byUserScheduled', 'textWarningScheduledTwo']],
  ['her free appointment', true, true, true, ['byUserScheduledFree', 'textWarningScheduledTwo']],
  [
    'a free appointment, with no new one to book',
    false,
    true,
    true,
    ['textWarningScheduled', 'canceledSuccessFree'],
  ],
  ['a free place in the queue', false, true, false, ['canceledSuccessFree', 'canceledSuccessFree']],
  ['what she has paid for', false, false, true, ['canceledSuccessText', 'canceledSuccessText']],
])('a patient who has cancelled %s', (_, isBookingOffered, isFree, scheduled, texts) => {
  expect(cancelledTexts({ isBookingOffered, isFree, scheduled }).map(nameOf)).toEqual(texts);
});

const byDoctor = 'ATENDIMENTO_CANCELADO_PELO_MEDICO';
const late = 'ATENDIMENTO_CANCELADO_POR_ATRASO';
const offered = { isBookingOffered: true };

it.each<[about: string, Partial<Situation>, texts: string[], ways: string[]]>([
  ['was late for her place in the queue', { status: late }, ['byLateUser'], ['understood']],
  [
    'was late for her appointment',
    { status: late, scheduled: true, ...offered },
    ['byLateUser', 'secondaryMsg'],
    ['book', 'home'],
  ],
  ['lost her doctor', { status: byDoctor }, ['byDoctor'], ['understood']],
  [
    'lost the doctor of her appointment',
    { status: byDoctor, scheduled: true },
    ['byDoctor', 'secondaryMsgSchedule'],
    ['understood'],
  ],
  [
    'lost her doctor and can rate that',
    { status: byDoctor, scheduled: true, canRate: true, isFree: true, ...offered },
    ['byDoctorFree', 'secondaryMsgWithoutPayment'],
    ['rate'],
  ],
  [
    'reads on the home of several appointments',
    { status: byDoctor, canceledQuery: true, isFree: true, ...offered },
    ['byDoctorManySchedulesFree', 'secondaryNewAppointment'],
    ['understood'],
  ],
])('a patient who %s', (_, situation, texts, ways) => {
  const nothing = {
    canceledQuery: false,
    scheduled: false,
    isFree: false,
    isBookingOffered: false,
    canRate: false,
  };
  const notice = noticeOf({ ...nothing, ...situation });
  expect(notice.texts.map(nameOf)).toEqual(texts);
  expect([notice.button, notice.link].filter(Boolean)).toEqual(ways);
});
