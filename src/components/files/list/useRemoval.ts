import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { showOutsideCall } from '@/flows/loading/showOutsideCall';

/** Removes a file from its list. If this fails, a message says so and the patient can try again. */
export function useRemoval(removeFile: () => Promise<boolean>) {
  const { t } = useTranslation();
  const [isRemoving, setIsRemoving] = useState(false);

  async function remove() {
    setIsRemoving(true);
    // `isRemoving` stays true after a success, because the row disappears with its file.
    if (await removeFile()) return;
    setIsRemoving(false);
    showOutsideCall({
      title: t('components:attachmentListScheduled.deleteAlertTitle'),
      message: t('components:attachmentListScheduled.deleteAlertDescription'),
    });
  }

  return { isRemoving, remove };
}
