import { useEffect, useEffectEvent } from 'react';
import type { AppointmentDetails, Consultation } from '@/core/api/types';
import { belongsTo, selectFilesOf, showPlatformFiles } from '@/flows/consultation-files/consultationFiles';
import { useAppSelector } from '@/store';
import type { StoredAttachment } from '@/store/types';
import { inOrder } from './appointmentFiles';

type Asked = {
  consultation: Consultation;
  details: AppointmentDetails;
  /** Files can still be added. */
  isScheduled: boolean;
  reload: () => void;
};

/** What the patient has sent, and what is still on its way. */
export function usePatientFiles({ consultation, details, isScheduled, reload }: Asked): StoredAttachment[] {
  const shared = useAppSelector(selectFilesOf(consultation)).filter(belongsTo(consultation));
  const sending = shared.filter(({ loading }) => loading).length;

  const showRecord = useEffectEvent((files: AppointmentDetails['anexosPaciente']) => {
    if (isScheduled) showPlatformFiles(consultation, files ?? []);
  });
  useEffect(() => showRecord(details.anexosPaciente), [details.anexosPaciente]);

  // The platform has its own number for a file, by which alone it lets go of it.
  const askAnew = useEffectEvent(reload);
  useEffect(() => {
    if (sending > 0) return () => askAnew();
  }, [sending]);

  return inOrder(isScheduled ? shared : (details.anexosPaciente ?? []));
}
