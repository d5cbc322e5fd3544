import { triageTokenOf } from '@/flows/triage-files/slices';
import { store } from '@/store';
import { clearAttachments } from '@/store/slices/attachments';
import { resetTriage, selectTriage, storeTriageAttendanceData } from '@/store/slices/triage';

type Professional = { professionalTypeId: string; professionalTypeLabel?: string };

/**
 * Makes sure that there is a triage for this professional type. A triage of the same type that has begun is
 * continued. Resolves to false if none could be created.
 */
export async function ensureTriage(type: Professional): Promise<boolean> {
  const { triageToken, triageType, attendanceData } = selectTriage(store.getState());
  if (!triageToken || triageType !== type.professionalTypeId) {
    // The answers for another professional type are deleted, and the patient is asked again.
    store.dispatch(resetTriage());
    store.dispatch(clearAttachments());
  }
  store.dispatch(storeTriageAttendanceData({ ...attendanceData, ...type }));
  return Boolean(await triageTokenOf('triage'));
}
