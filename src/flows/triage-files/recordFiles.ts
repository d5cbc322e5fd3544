import { removeTriageFile, uploadTriageFile } from '@/core/api/triage';
import type { AttachmentItem } from '@/core/api/types';
import { t } from '@/core/i18n';
import { forPatient } from '@/flows/loading/forPatient';
import { showAlert } from '@/platform/alert';
import { pickers } from '@/platform/pickers';
import { store } from '@/store';
import { removeAttachment, storeAttachment } from '@/store/slices/attachments';
import { selectClinicToken } from '@/store/slices/chosenClinic';
import { type RecordName, recordOf, records, tokenOf } from './records';

/**
 * A file's place in the record's list is what allows it to be sent: whatever takes it from there (the patient, a
 * new triage, another member of the family) also keeps it from going anywhere.
 */
const find = (name: RecordName, id: string) =>
  recordOf(name).attachments.find(({ idAnexo }) => idAnexo === id);

const isSent = (name: RecordName, id: string) =>
  recordOf(name).attachmentsUploaded.some(({ idAnexo }) => idAnexo === id);

const running = new Map<string, AbortController>();

/** Adds a file to the record, and sends it. Its content stays out of the store. */
export function attachFile(name: RecordName, { conteudoBase64, ...file }: AttachmentItem) {
  store.dispatch(storeAttachment([file]));
  store.dispatch(records[name].storeFiles([...recordOf(name).attachments, file]));
  return sendFile(name, file.idAnexo, conteudoBase64);
}

/** Without its content a file is read again from where it was picked. */
export async function sendFile(name: RecordName, id: string, content?: string) {
  if (running.has(id) || isSent(name, id)) return;
  const upload = new AbortController();
  running.set(id, upload);
  setLoading(name, id, true);
  const outcome = await upToPlatform(name, id, content, upload.signal);
  running.delete(id);
  const file = find(name, id);
  if (!file) return;
  setLoading(name, id, false);
  if (outcome === 'sent') {
    store.dispatch(
      records[name].storeSent([...recordOf(name).attachmentsUploaded, { ...file, loading: false }]),
    );
    return;
  }
  showAlert({
    title: t('components:buttonAttachmentTriage.ops'),
    message: t(
      outcome === 'unreadable' ? 'controls:fileUnreadable' : 'components:buttonAttachmentTriage.error',
    ),
  });
}

async function upToPlatform(name: RecordName, id: string, known: string | undefined, signal: AbortSignal) {
  const conteudoBase64 = known ?? (await read(find(name, id)?.uri));
  if (!conteudoBase64) return 'unreadable';
  const triageToken = await tokenOf(name);
  const file = find(name, id);
  if (!triageToken || !file) return 'failed';
  const token = selectClinicToken(store.getState());
  return uploadTriageFile(triageToken, { ...file, conteudoBase64 }, { token, signal });
}

const read = async (uri = '') => pickers.readFile(uri).catch(() => undefined);

function setLoading(name: RecordName, id: string, loading: boolean) {
  const files = recordOf(name).attachments;
  store.dispatch(
    records[name].storeFiles(files.map((file) => (file.idAnexo === id ? { ...file, loading } : file))),
  );
}

/** False when the platform keeps the file. */
export async function removeFile(name: RecordName, id: string): Promise<boolean> {
  const { triageToken } = recordOf(name);
  const askPlatform = () => forPatient((token) => removeTriageFile(triageToken, id, token));
  if (!isSent(name, id)) {
    running.get(id)?.abort();
    forget(name, id);
    // The answer to its upload may have been lost.
    if (triageToken) askPlatform();
    return true;
  }
  const answer = await askPlatform();
  if (answer.kind === 'overtaken') return true;
  if (answer.kind === 'accepted') forget(name, id);
  return answer.kind === 'accepted';
}

function forget(name: RecordName, id: string) {
  const { attachments, attachmentsUploaded } = recordOf(name);
  const isOther = ({ idAnexo }: AttachmentItem) => idAnexo !== id;
  store.dispatch(removeAttachment(id));
  store.dispatch(records[name].storeFiles(attachments.filter(isOther)));
  store.dispatch(records[name].storeSent(attachmentsUploaded.filter(isOther)));
}
