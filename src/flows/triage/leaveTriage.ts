import { store } from '@/store';
import { clearAttachments, clearAttachmentsOfSchedule } from '@/store/slices/attachments';
import { resetTriage } from '@/store/slices/triage';

type Navigation = { isFocused(): boolean; navigate(name: 'Home', target: { screen: 'BottomTabs' }): void };

/** Time for the question to close. */
const farewellTime = 600;

/** Gives up the consultation that the triage was for, and leads home. */
export function leaveTriage(navigation: Navigation) {
  setTimeout(() => {
    // Meanwhile the queue may have taken her to her professional.
    if (!navigation.isFocused()) return;
    store.dispatch(resetTriage());
    store.dispatch(clearAttachments());
    store.dispatch(clearAttachmentsOfSchedule());
    navigation.navigate('Home', { screen: 'BottomTabs' });
  }, farewellTime);
}
