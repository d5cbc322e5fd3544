import { removeTriageFile, uploadTriageFile } from '@/core/api/triage';
import type { AttachmentItem, Id } from '@/core/api/types';
import { forPatient } from '@/flows/loading/forPatient';
import { stopUpload, type UploadList, upload } from '@/flows/uploads/upload';
import { store } from '@/store';
import { removeAttachment, storeAttachment } from '@/store/slices/attachments';
import { selectClinicToken } from '@/store/slices/chosenClinic';
import { type SliceName, sliceOf, slices, triageTokenOf } from './slices';

const hasId =
  (id: Id) =>
  ({ idAnexo }: AttachmentItem) =>
    idAnexo === id;

const isSent = (name: SliceName, id: Id) => sliceOf(name).attachmentsUploaded.some(hasId(id));

const uploadListOf = (name: SliceName): UploadList<AttachmentItem> => {
  const find = (id: Id) => sliceOf(name).attachments.find(hasId(id));
  return {
    find,
    mark(id, step) {
      const loading = step === 'sending';
      const files = sliceOf(name).attachments.map((file) => (hasId(id)(file) ? { ...file, loading } : file));
      store.dispatch(slices[name].storeFiles(files));
      if (step === 'sent') {
        const sent = [...sliceOf(name).attachmentsUploaded, ...files.filter(hasId(id))];
        store.dispatch(slices[name].storeSent(sent));
      }
    },
    async send(file, signal) {
      const triageToken = await triageTokenOf(name);
      if (!find(file.idAnexo)) return 'dropped';
      // Creating the triage may have renewed the session.
      const token = selectClinicToken(store.getState());
      return triageToken ? uploadTriageFile(triageToken, file, { token, signal }) : 'failed';
    },
  };
};

/** Adds a file to the triage, and sends it. The content of the file is not kept in the store. */
export function attachFile(name: SliceName, { conteudoBase64, ...file }: AttachmentItem) {
  store.dispatch(storeAttachment([file]));
  store.dispatch(slices[name].storeFiles([...sliceOf(name).attachments, file]));
  return upload(uploadListOf(name), file.idAnexo, conteudoBase64);
}

export const sendFile = async (name: SliceName, id: string) => {
  if (!isSent(name, id)) await upload(uploadListOf(name), id);
};

/** Deletes a file. Resolves to false if the platform has not deleted it. */
export async function removeFile(name: SliceName, id: string): Promise<boolean> {
  const { triageToken } = sliceOf(name);
  const deleteOnPlatform = () => forPatient((token) => removeTriageFile(triageToken, id, token));
  if (!isSent(name, id)) {
    stopUpload(id);
    forget(name, id);
    // The file may have arrived although the answer to its upload was lost.
    if (triageToken) deleteOnPlatform();
    return true;
  }
  const answer = await deleteOnPlatform();
  if (answer.kind === 'overtaken') return true;
  if (answer.kind === 'accepted') forget(name, id);
  return answer.kind === 'accepted';
}

function forget(name: SliceName, id: string) {
  const { attachments, attachmentsUploaded } = sliceOf(name);
  const isOther = (file: AttachmentItem) => !hasId(id)(file);
  store.dispatch(removeAttachment(id));
  store.dispatch(slices[name].storeFiles(attachments.filter(isOther)));
  store.dispatch(slices[name].storeSent(attachmentsUploaded.filter(isOther)));
}
