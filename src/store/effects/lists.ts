import type { UnknownAction } from '@reduxjs/toolkit';
import { type Answer, resultOf } from '@/core/api/answer';
import {
  listCanceledAppointments,
  listCompletedAppointments,
  listUpcomingAppointments,
} from '@/core/api/appointments';
import { listCards } from '@/core/api/cards';
import type { Appointment } from '@/core/api/types';
import { firstClockCheck, platformTime } from '@/platform/realtime/platformTime';
import { appointmentsFailure, appointmentsRequest, appointmentsSuccess } from '../slices/appointments';
import {
  canceledAppointmentsFailure,
  canceledAppointmentsRequest,
  canceledAppointmentsSuccess,
} from '../slices/canceledAppointments';
import { selectClinicToken } from '../slices/chosenClinic';
import {
  completedAppointmentsFailure,
  completedAppointmentsRequest,
  completedAppointmentsSuccess,
} from '../slices/completedAppointments';
import {
  creditCardListFailure,
  creditCardListRequest,
  creditCardListSuccess,
} from '../slices/creditCardList';
import { type Run, takeLatest } from './runner';
import { arrangeUpcoming } from './upcoming';

/** Loads a list of the patient in use. After a failure, the slice decides what it keeps. */
function loadList<T>(
  request: Parameters<typeof takeLatest>[0],
  read: (token: string) => Promise<Answer<T[]>>,
  succeeded: (list: T[] | null) => UnknownAction,
  failed: () => UnknownAction,
  /** Resolves when the list has to be stored a second time, because `succeeded` may now return something else. */
  correction?: () => Promise<void> | undefined,
) {
  async function load(_: unknown, { dispatch, getState, pause }: Run) {
    const answer = resultOf(await pause(read(selectClinicToken(getState()))));
    if (answer === undefined) return void dispatch(failed());
    const list = Array.isArray(answer) ? answer : null;
    const due = correction?.();
    dispatch(succeeded(list));
    if (!due) return;
    await pause(due);
    dispatch(succeeded(list));
  }
  takeLatest(request, load, { onFailure: ({ dispatch }) => void dispatch(failed()) });
}

function upcomingLoaded(list: Appointment[] | null) {
  if (!list) return appointmentsSuccess(list, [], []);
  if (!list.every((entry) => typeof entry.dataAtendimentoFmt === 'string')) return appointmentsFailure();
  const { appointments, today, next } = arrangeUpcoming(list, platformTime());
  return appointmentsSuccess(appointments, today, next);
}

export function watchLists() {
  loadList(
    appointmentsRequest,
    listUpcomingAppointments,
    upcomingLoaded,
    appointmentsFailure,
    // If the device's clock is wrong, today's appointments are at first among the later ones.
    firstClockCheck,
  );
  loadList(
    completedAppointmentsRequest,
    listCompletedAppointments,
    completedAppointmentsSuccess,
    completedAppointmentsFailure,
  );
  loadList(
    canceledAppointmentsRequest,
    listCanceledAppointments,
    canceledAppointmentsSuccess,
    canceledAppointmentsFailure,
  );
  loadList(creditCardListRequest, listCards, creditCardListSuccess, creditCardListFailure);
}
