import { useEffect, useEffectEvent } from 'react';
import type { AppointmentDetails, Consultation } from '@/core/api/types';
import { belongsTo, mergePlatformFiles, selectFilesOf } from '@/flows/consultation-files/consultationFiles';
import { useAppSelector } from '@/store';
import type { StoredAttachment } from '@/store/types';
import { sortFiles } from './appointmentFiles';

type Options = {
  consultation: Consultation;
  details: AppointmentDetails;
  /** Whether the patient can still add files. */
  isScheduled: boolean;
  reload: () => void;
};

/** The files that the patient has sent, and those that are still uploading. */
export function usePatientFiles({ consultation, details, isScheduled, reload }: Options): StoredAttachment[] {
  const shared = useAppSelector(selectFilesOf(consultation)).filter(belongsTo(consultation));
  const sending = shared.filter(({ loading }) => loading).length;

  const storeFiles = useEffectEvent((files: AppointmentDetails['anexosPaciente']) => {
    if (isScheduled) mergePlatformFiles(consultation, files ?? []);
  });
  useEffect(() => storeFiles(details.anexosPaciente), [details.anexosPaciente]);

  // Reloads the record after each upload. The patient can delete a file only with the id that the platform has given
  // it, and the record contains this id.
  const reloadRecord = useEffectEvent(reload);
  useEffect(() => {
    if (sending > 0) return () => reloadRecord();
  }, [sending]);

  return sortFiles(isScheduled ? shared : (details.anexosPaciente ?? []));
}
