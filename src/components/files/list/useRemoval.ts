import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { showOutsideCall } from '@/flows/loading/showOutsideCall';

/** Takes a file out of its list. When the platform keeps it, the patient is told and can try again. */
export function useRemoval(removeFile: () => Promise<boolean>) {
  const { t } = useTranslation();
  const [isLeaving, setIsLeaving] = useState(false);

  async function remove() {
    setIsLeaving(true);
    if (await removeFile()) return;
    setIsLeaving(false);
    showOutsideCall({
      title: t('components:attachmentListScheduled.deleteAlertTitle'),
      message: t('components:attachmentListScheduled.deleteAlertDescription'),
    });
  }

  return { isLeaving, remove };
}
