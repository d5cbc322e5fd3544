import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { readAppointment } from '@/core/api/appointments';
import { sharedIdOf } from '@/core/api/fileIds';
import type { Consultation, QueueEntry } from '@/core/api/types';
import { belongsTo, mergePlatformFiles, selectFilesOf } from '@/flows/consultation-files/consultationFiles';
import { forPatient } from '@/flows/loading/forPatient';
import { showOutsideCall } from '@/flows/loading/showOutsideCall';
import { useAppSelector } from '@/store';

const fileIdsOf = ({ anexos }: QueueEntry) =>
  Object.values(anexos ?? {})
    .map(sharedIdOf)
    .join('/');

const useHasFiles = (consultation?: Consultation) =>
  useAppSelector(
    (state) => consultation !== undefined && selectFilesOf(consultation)(state).some(belongsTo(consultation)),
  );

/** The files of a place in the queue, which are part of the queue's record. */
export function useQueueFiles(queue: QueueEntry) {
  const { idProtocolo, anexos } = queue;
  const fileIds = fileIdsOf(queue);
  // biome-ignore lint/correctness/useExhaustiveDependencies: `anexos` is left out, because each update of the queue brings a new object for the same files. `fileIds` replaces it.
  useEffect(() => {
    if (idProtocolo === undefined) return;
    mergePlatformFiles({ id: idProtocolo, isScheduled: false }, Object.values(anexos ?? {}));
  }, [idProtocolo, fileIds]);

  const consultation = idProtocolo === undefined ? undefined : { id: idProtocolo, isScheduled: false };
  return { consultation, hasFiles: useHasFiles(consultation) };
}

/** The files of an appointment. They are loaded, because some may be older than the queue's record. */
export function useAppointmentFiles(idAtendimento: string, queue: QueueEntry) {
  const { t } = useTranslation();
  const [attempt, setAttempt] = useState(1);
  const fileIds = fileIdsOf(queue);
  // biome-ignore lint/correctness/useExhaustiveDependencies: `t` is left out, because a new language needs no new request. `fileIds` and `attempt` start one after a new file and for a retry.
  useEffect(() => {
    let isNewest = true;
    forPatient((token) => readAppointment({ idAtendimento }, token)).then((answer) => {
      if (!isNewest) return;
      if (answer.kind === 'accepted') {
        mergePlatformFiles({ id: idAtendimento, isScheduled: true }, answer.object?.anexosPaciente ?? []);
      }
      if (answer.kind === 'unanswered') {
        showOutsideCall({
          title: t('home:scheduledAttendance.waitingRoomScheduled.ops'),
          message: t('home:scheduledAttendance.waitingRoomScheduled.error'),
          buttons: [
            { text: t('auth:login.cancel'), style: 'cancel' },
            { text: t('controls:tryAgain'), onPress: () => setAttempt(attempt + 1) },
          ],
        });
      }
    });
    return () => {
      isNewest = false;
    };
  }, [idAtendimento, fileIds, attempt]);

  const consultation = { id: idAtendimento, isScheduled: true };
  return { consultation, hasFiles: useHasFiles(consultation) };
}
