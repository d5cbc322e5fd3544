import type { AttachmentItem, Id } from '@/core/api/types';
import { t } from '@/core/i18n';
import { forPatient } from '@/flows/loading/forPatient';
import { showOutsideCall } from '@/flows/loading/showOutsideCall';
import { pickers } from '@/platform/pickers';

export type WithContent<File> = File & { conteudoBase64: string };

/**
 * A list of files that are sent one by one. A file that has left the list is no longer sent. It leaves when the
 * patient removes it, begins a new triage or changes to another family member.
 */
export type UploadList<File> = {
  find(id: Id): File | undefined;
  mark(id: Id, step: 'sending' | 'failed' | 'sent'): void;
  /** "dropped": the file was removed from the list before it was sent. */
  send(file: WithContent<File>, signal: AbortSignal): Promise<'sent' | 'failed' | 'dropped'>;
};

const runningUploads = new Map<Id, AbortController>();

/**
 * Sends a file of the list. Without `content`, the file is read again from the phone. A failure is shown on whatever
 * screen the patient is on, and the upload can be retried as long as the list exists.
 */
export async function upload<File extends Pick<AttachmentItem, 'uri' | 'legenda'>>(
  list: UploadList<File>,
  id: Id,
  content?: string,
) {
  if (runningUploads.has(id)) return;
  const request = new AbortController();
  runningUploads.set(id, request);
  list.mark(id, 'sending');
  const result = await forPatient(() => readAndSend(list, id, request.signal, content));
  runningUploads.delete(id);
  // The result is an object only if another patient is in use by now.
  if (request.signal.aborted || result === 'dropped' || typeof result === 'object') return;
  const file = list.find(id);
  if (file) list.mark(id, result === 'sent' ? 'sent' : 'failed');
  if (result === 'sent') return;
  const reason = t(
    result === 'unreadable' ? 'controls:fileUnreadable' : 'components:buttonAttachmentTriage.error',
  );
  showOutsideCall({
    title: t('components:buttonAttachmentTriage.ops'),
    message: file?.legenda ? `${file.legenda}: ${reason}` : reason,
  });
}

async function readAndSend<File extends Pick<AttachmentItem, 'uri'>>(
  list: UploadList<File>,
  id: Id,
  signal: AbortSignal,
  content?: string,
) {
  const conteudoBase64 = content ?? (await readContent(list.find(id)?.uri));
  if (!conteudoBase64) return 'unreadable';
  const file = list.find(id);
  return file ? list.send({ ...file, conteudoBase64 }, signal) : 'dropped';
}

const readContent = async (uri = '') => pickers.readFile(uri).catch(() => undefined);

export const stopUpload = (id: Id) => runningUploads.get(id)?.abort();
