import type { AttachmentItem, Id } from '@/core/api/types';
import { t } from '@/core/i18n';
import { showAlert } from '@/platform/alert';
import { pickers } from '@/platform/pickers';
import { store } from '@/store';
import { selectClinicToken } from '@/store/slices/chosenClinic';

export type WithContent<File> = File & { conteudoBase64: string };
type Request = { token: string; signal: AbortSignal };

/**
 * A list of files that are sent one by one. A file's place in it is what allows it to be sent: whatever takes it
 * from there (the patient, a new triage, another member of the family) also keeps it from going anywhere.
 */
export type Shelf<File> = {
  find(id: Id): File | undefined;
  mark(id: Id, step: 'sending' | 'failed' | 'sent'): void;
  send(file: WithContent<File>, request: Request): Promise<'sent' | 'failed'>;
};

const running = new Map<Id, AbortController>();

/** Without its content a file is read again from where it was picked. A failure is told, and can be tried again. */
export async function upload<File extends Pick<AttachmentItem, 'uri'>>(
  shelf: Shelf<File>,
  id: Id,
  content?: string,
) {
  if (running.has(id)) return;
  const request = new AbortController();
  running.set(id, request);
  shelf.mark(id, 'sending');
  const outcome = await carry(shelf, id, request.signal, content);
  running.delete(id);
  if (!shelf.find(id)) return;
  shelf.mark(id, outcome === 'sent' ? 'sent' : 'failed');
  if (outcome === 'sent') return;
  showAlert({
    title: t('components:buttonAttachmentTriage.ops'),
    message: t(
      outcome === 'unreadable' ? 'controls:fileUnreadable' : 'components:buttonAttachmentTriage.error',
    ),
  });
}

async function carry<File extends Pick<AttachmentItem, 'uri'>>(
  shelf: Shelf<File>,
  id: Id,
  signal: AbortSignal,
  content?: string,
) {
  const conteudoBase64 = content ?? (await read(shelf.find(id)?.uri));
  if (!conteudoBase64) return 'unreadable';
  const file = shelf.find(id);
  if (!file) return 'failed';
  return shelf.send({ ...file, conteudoBase64 }, { token: selectClinicToken(store.getState()), signal });
}

const read = async (uri = '') => pickers.readFile(uri).catch(() => undefined);

export const stopUpload = (id: Id) => running.get(id)?.abort();
