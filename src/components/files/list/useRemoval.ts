import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { showOutsideCall } from '@/flows/loading/showOutsideCall';

/** Removes a file from its list. If this fails, a message says so and the patient can try again. */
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
