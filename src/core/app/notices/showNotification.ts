import { notices } from '@/platform/notices';
import { buildNotice, type NoticeParts } from './noticeRecord';

/** Posts a notice. One that can't be shown is lost without a word. */
export const showNotification = (...parts: NoticeParts) =>
  notices.post(buildNotice(...parts)).catch(() => {});
