import { type TextKey, t } from '@/core/i18n';
import { logCustomBrazeEvent, logCustomEvent } from '@/store/analytics';

/** An event of the programme, told to both services. */
export function report(event: TextKey) {
  logCustomEvent(t(event));
  logCustomBrazeEvent(t(event));
}
