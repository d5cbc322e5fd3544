import { sharedIdOf } from '@/core/api/fileIds';
import { deleteSharedFile, shareWithProfessional } from '@/core/api/files';
import type { AttachmentItem, Consultation, Id, PlatformFile } from '@/core/api/types';
import { forPatient } from '@/flows/loading/forPatient';
import { stopUpload, type UploadList, upload } from '@/flows/uploads/upload';
import { store } from '@/store';
import {
  clearAttachments,
  clearAttachmentsOfSchedule,
  selectAttachments,
  selectAttachmentsOfSchedule,
  storeAttachment,
  storeAttachmentOfSchedule,
} from '@/store/slices/attachments';
import { selectClinicToken } from '@/store/slices/chosenClinic';
import type { StoredAttachment } from '@/store/types';

export type ConsultationFile = StoredAttachment & { consultationId: Id };

export const selectFilesOf = ({ isScheduled }: Consultation) =>
  isScheduled ? selectAttachmentsOfSchedule : selectAttachments;

export const belongsTo =
  ({ id }: Consultation) =>
  ({ consultationId }: StoredAttachment) =>
    String(consultationId) === String(id);

/**
 * Represents a consultation that the patient has not requested yet. Its files stay on the phone until the patient has
 * a place in the queue.
 */
export const nextConsultation: Consultation = { id: 'next', isScheduled: false };
const isNext = belongsTo(nextConsultation);

const filesOf = (consultation: Consultation) => selectFilesOf(consultation)(store.getState());

function storeFiles({ isScheduled }: Consultation, files: StoredAttachment[]) {
  store.dispatch(isScheduled ? clearAttachmentsOfSchedule() : clearAttachments());
  store.dispatch(isScheduled ? storeAttachmentOfSchedule(files) : storeAttachment(files));
}

const uploadListOf = (consultation: Consultation): UploadList<StoredAttachment> => {
  const isFile = (id: Id) => (file: StoredAttachment) =>
    belongsTo(consultation)(file) && sharedIdOf(file) === id;
  return {
    find: (id) => filesOf(consultation).find(isFile(id)),
    mark(id, step) {
      const state = { loading: step === 'sending', hasFailed: step === 'failed' };
      storeFiles(
        consultation,
        filesOf(consultation).map((file) => (isFile(id)(file) ? { ...file, ...state } : file)),
      );
    },
    send: (file, signal) =>
      shareWithProfessional(
        consultation,
        { ...file, idAnexo: String(file.idAnexo) },
        { token: selectClinicToken(store.getState()), signal },
      ),
  };
};

/** Adds a file to the list of the consultation, and sends it. */
export async function shareFile(consultation: Consultation, file: AttachmentItem) {
  const entry = { ...file, consultationId: consultation.id };
  storeFiles(consultation, [...filesOf(consultation), entry]);
  if (!isNext(entry)) await upload(uploadListOf(consultation), file.idAnexo);
}

/** Sends the files that were waiting for the patient's place in the queue. `id` is the id of that place. */
export async function shareWaitingFiles(id: Id) {
  const consultation = { id, isScheduled: false };
  const files = filesOf(consultation);
  storeFiles(
    consultation,
    files.map((file) => (isNext(file) ? { ...file, consultationId: id } : file)),
  );
  await Promise.all(files.filter(isNext).map((file) => upload(uploadListOf(consultation), sharedIdOf(file))));
}

export const retrySharing = (consultation: Consultation, id: Id) => upload(uploadListOf(consultation), id);

/**
 * Replaces the list by that of the platform. Files that have not reached the platform stay. All files keep their
 * position, because the patient may be about to tap one.
 */
export function mergePlatformFiles(consultation: Consultation, files: PlatformFile[]) {
  const platformFiles = new Map(
    files.map((file) => [
      String(sharedIdOf(file)),
      // For files that the app has sent, the platform returns the old upload state, and an address that was valid
      // only on that phone.
      { ...file, uri: undefined, loading: false, consultationId: consultation.id },
    ]),
  );
  const kept = filesOf(consultation).flatMap((file): StoredAttachment[] => {
    const id = String(sharedIdOf(file));
    const known = platformFiles.get(id);
    platformFiles.delete(id);
    if (known) return [known];
    return file.loading || file.hasFailed || !belongsTo(consultation)(file) ? [file] : [];
  });
  storeFiles(consultation, [...kept, ...platformFiles.values()]);
}

/** Deletes a file that was shared. Resolves to false if the platform has not deleted it. */
export async function unshareFile(consultation: Consultation, file: StoredAttachment): Promise<boolean> {
  const id = sharedIdOf(file);
  const deleteOnPlatform = () => forPatient((token) => deleteSharedFile(consultation, id, token));
  const removeFromList = () =>
    storeFiles(
      consultation,
      filesOf(consultation).filter((other) => !belongsTo(consultation)(other) || sharedIdOf(other) !== id),
    );
  if (isNext(file)) {
    removeFromList();
    return true;
  }
  if (file.loading || file.hasFailed) {
    stopUpload(id);
    removeFromList();
    // The file may have arrived although the answer to its upload was lost.
    deleteOnPlatform();
    return true;
  }
  const answer = await deleteOnPlatform();
  if (answer.kind === 'accepted') removeFromList();
  return answer.kind === 'accepted' || answer.kind === 'overtaken';
}
