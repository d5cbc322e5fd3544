import { notices } from '@/platform/notices';
import { buildNotice, type NoticeParts } from './noticeRecord';

/** Posts a notice. A failure is ignored. */
export const showNotification = (...parts: NoticeParts) =>
  notices.post(buildNotice(...parts)).catch(() => {});
