import { store } from '@/store';
import { clearAttachments, clearAttachmentsOfSchedule } from '@/store/slices/attachments';
import { resetTriage } from '@/store/slices/triage';

type Navigation = { isFocused(): boolean; navigate(name: 'Home', target: { screen: 'BottomTabs' }): void };

/** Time (ms) for the confirmation sheet to close. */
const sheetClosingTime = 600;

/** Deletes the triage and opens the home screen. */
export function leaveTriage(navigation: Navigation) {
  setTimeout(() => {
    // The queue may have led the patient to a professional meanwhile.
    if (!navigation.isFocused()) return;
    store.dispatch(resetTriage());
    store.dispatch(clearAttachments());
    store.dispatch(clearAttachmentsOfSchedule());
    navigation.navigate('Home', { screen: 'BottomTabs' });
  }, sheetClosingTime);
}
