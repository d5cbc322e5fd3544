import { useEffect, useState } from 'react';
import type { Id, PlatformFile } from '@/core/api/types';
import { watchAttendance } from '@/flows/admission/watchAttendance';
import { useAppSelector } from '@/store';
import { selectUpdateVonage } from '@/store/slices/updateVonage';

/**
 * The files that patient and professional have sent each other. They stay visible when the platform removes
 * the queue entry.
 */
export function useCallAttachments(idAtendimento?: Id): PlatformFile[] {
  const [files, setFiles] = useState<PlatformFile[]>([]);
  const update = useAppSelector(selectUpdateVonage);

  // biome-ignore lint/correctness/useExhaustiveDependencies: `update` is not read here. It changes when the patient has sent a file, and the new subscription loads that file.
  useEffect(
    () =>
      watchAttendance(idAtendimento, {
        onChange({ filaAtendimento }) {
          if (filaAtendimento) setFiles(Object.values(filaAtendimento.anexos ?? {}));
        },
        onGone: () => {},
      }),
    [idAtendimento, update],
  );

  return files;
}
