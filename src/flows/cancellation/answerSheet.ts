import { readProfessional } from '@/core/api/professionals';
import { goHome, navigationRef } from '@/core/navigation';
import { store } from '@/store';
import { selectClinicToken } from '@/store/slices/chosenClinic';
import { setIsRescheduled } from '@/store/slices/rescheduled';
import {
  noCancellation,
  selectRescheduleModal,
  setIsRescheduleModalVisible,
  setRescheduleModalData,
} from '@/store/slices/rescheduleModal';
import { bookFromHome } from '../booking/bookFromHome';

const slideMs = 600;

/** Leads on from the cancelled consultation. Its room may leave by itself only once it is out of the way. */
function leave(lead: () => void) {
  lead();
  store.dispatch(setIsRescheduleModalVisible(false));
  setTimeout(() => store.dispatch(setRescheduleModalData(noCancellation)), slideMs);
}

export function closeCancelled() {
  const { goBack } = selectRescheduleModal(store.getState());
  leave(() => (goBack && navigationRef.canGoBack() ? navigationRef.goBack() : goHome()));
}

export function bookAfterCancelling() {
  const { professionalTypeId } = selectRescheduleModal(store.getState());
  store.dispatch(setIsRescheduled(true));
  leave(() => bookFromHome({ professionalTypeId }));
}

/** Where an operator assigns the professionals, a patient books anew with hers. False: nobody has answered. */
export async function bookSameProfessional(): Promise<boolean> {
  const { noServiceAttendanceInfo: record } = selectRescheduleModal(store.getState());
  const isStillAsked = () => {
    const { isVisible, noServiceAttendanceInfo } = selectRescheduleModal(store.getState());
    return isVisible && noServiceAttendanceInfo === record;
  };
  if (!record?.idProfissional) {
    closeCancelled();
    return true;
  }
  const answer = await readProfessional(record.idProfissional, selectClinicToken(store.getState()));
  if (!isStillAsked()) return true;
  if (answer.kind !== 'accepted') return false;
  leave(() => bookFromHome({ professionalOf: record }));
  return true;
}
