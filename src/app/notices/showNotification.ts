import { notices } from '@/platform/notices';
import { crashes } from '@/platform/telemetry';
import { buildNotice, type NoticeParts } from './noticeRecord';

export const showNotification = (...parts: NoticeParts) =>
  notices.post(buildNotice(...parts)).catch(crashes.record);
