import type {
  AttachmentSummary,
  CallRecord,
  ImmediateQueueList,
  QueueEntry,
  QueueList,
  ScheduledQueueEntry,
} from '@/core/api/types';
import { isCancelledPlace } from '@/flows/queue/cancelledPlace';
import { noNewAttachments } from '@/store/slices/attachmentNotification';

const isWholeNumber = (key: string) => /^-?\d+$/.test(key);

/** Sorts as the database does: numbers first and by value ("9" before "12"), then texts. */
function byKey([first]: [string, unknown], [second]: [string, unknown]) {
  const isNumber = isWholeNumber(first);
  if (isNumber !== isWholeNumber(second)) return isNumber ? -1 : 1;
  if (isNumber) return Number(first) - Number(second);
  return first < second ? -1 : 1;
}

const childrenOf = <Value>(node: unknown): QueueList<Value> =>
  typeof node === 'object' && node !== null ? Object.entries(node as Record<string, Value>).sort(byKey) : [];

/** The children of a queue node. Callers rely on their order. */
export function queueListOf<Value>(node: unknown): QueueList<Value> | null {
  const children = childrenOf<Value>(node);
  return children.length > 0 ? children : null;
}

/** The immediate queue. Also null while the database still contains a place that the patient has cancelled. */
export function immediateQueueOf(node: unknown): ImmediateQueueList | null {
  const list = queueListOf<CallRecord | QueueEntry>(node);
  return isCancelledPlace(list) ? null : list;
}

export const scheduledQueueOf = (node: unknown) => queueListOf<ScheduledQueueEntry>(node);

type Item = Pick<AttachmentSummary, 'nomeProfissional' | 'dataHoraAtendimento'>;

/** The home screen's summary of new attachments. Undefined if the first attendance contains no attachment. */
export function attachmentSummaryOf(node: unknown): AttachmentSummary | undefined {
  const attendances = childrenOf(node);
  const [attendance] = attendances;
  if (!attendance) return noNewAttachments;
  const [attendanceId, items] = attendance;
  const [item] = childrenOf<Item>(items);
  if (!item) return undefined;
  const { nomeProfissional, dataHoraAtendimento } = item[1];
  return { qtdAttachments: attendances.length, attendanceId, nomeProfissional, dataHoraAtendimento };
}
