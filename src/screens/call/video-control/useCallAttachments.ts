import { useEffect, useState } from 'react';
import type { Id, PlatformFile, ScheduledQueueEntry } from '@/core/api/types';
import { firebaseApp } from '@/platform/realtime';
import { store, useAppSelector } from '@/store';
import { selectClinicId, selectPatientId } from '@/store/slices/chosenClinic';
import { selectUpdateVonage } from '@/store/slices/updateVonage';

/** The files that patient and professional have sent each other, as they come. */
export function useCallAttachments(idAtendimento: Id | undefined, isSchedule: boolean): PlatformFile[] {
  const [files, setFiles] = useState<PlatformFile[]>([]);
  const update = useAppSelector(selectUpdateVonage);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a file that was just sent is looked for at once.
  useEffect(() => {
    const state = store.getState();
    const node = `filaAtendimento/${selectClinicId(state)}`;
    const path = isSchedule
      ? `${node}/agendado/${selectPatientId(state)}/${idAtendimento}`
      : `${node}/imediato/${selectPatientId(state)}`;
    return firebaseApp.watchValue(path, (value) => {
      // The queue's node goes before the call does.
      if (!value && !isSchedule) return;
      const { filaAtendimento } = (value ?? {}) as ScheduledQueueEntry;
      setFiles(Object.values(filaAtendimento?.anexos ?? {}));
    });
  }, [idAtendimento, isSchedule, update]);

  return files;
}
