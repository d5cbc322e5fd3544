import { type TextKey, t } from '@/core/i18n';
import { logCustomBrazeEvent, logCustomEvent } from '@/store/analytics';

/** Sends an event of the programme to both services, analytics and engagement. */
export function report(event: TextKey) {
  logCustomEvent(t(event));
  logCustomBrazeEvent(t(event));
}
