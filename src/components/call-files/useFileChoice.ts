import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { AttachmentItem } from '@/core/api/types';
import { showAlert } from '@/platform/alert';
import { pickers } from '@/platform/pickers';
import type { PickedFile } from '@/platform/pickers/types';
import { attachmentOf, refusalOf } from './fileRules';

/** iOS opens no dialog while another one is still closing. */
const changeOfDialogs = 600;

export const afterDialog = () => new Promise((resolve) => setTimeout(resolve, changeOfDialogs));

/** A file that the patient has picked, on its way to the professional. */
export function useFileChoice() {
  const { t } = useTranslation();
  const [item, setItem] = useState<AttachmentItem>();
  const [isOpen, setIsOpen] = useState(false);
  const [isTooLarge, setIsTooLarge] = useState(false);

  const refuse = (message: string) =>
    showAlert({ title: t('components:buttonAttachmentAttendance.ops'), message });

  async function choose(pick: () => Promise<PickedFile | null>) {
    const file = await pick().catch(() => 'unreadable' as const);
    if (!file) return;
    if (file === 'unreadable') return refuse(t('controls:fileUnreadable'));
    const refusal = refusalOf(file);
    if (refusal === 'type') return refuse(t('components:buttonAttachmentAttendance.invalidFile'));
    if (refusal === 'size') {
      await afterDialog();
      return setIsTooLarge(true);
    }
    const content = await pickers.readFile(file.uri).catch(() => undefined);
    if (content === undefined) return refuse(t('controls:fileUnreadable'));
    await afterDialog();
    setItem(attachmentOf(file, content));
    setIsOpen(true);
  }

  return {
    choose,
    item,
    isOpen,
    close: () => setIsOpen(false),
    isTooLarge,
    acceptLimit: () => setIsTooLarge(false),
  };
}
