import { tokenOf } from '@/flows/triage-files/records';
import { store } from '@/store';
import { clearAttachments } from '@/store/slices/attachments';
import { resetTriage, selectTriage, storeTriageAttendanceData } from '@/store/slices/triage';

type Professional = { professionalTypeId: string; professionalTypeLabel?: string };

/** Makes sure that there is a triage for this professional type. One that was begun before goes on. */
export async function ensureTriage(type: Professional): Promise<boolean> {
  const { triageToken, triageType, attendanceData } = selectTriage(store.getState());
  if (!triageToken || triageType !== type.professionalTypeId) {
    // What was told to somebody else is asked anew.
    store.dispatch(resetTriage());
    store.dispatch(clearAttachments());
  }
  store.dispatch(storeTriageAttendanceData({ ...attendanceData, ...type }));
  return Boolean(await tokenOf('triage'));
}
