import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { Button } from '@/components/button/Button';
import { AttachmentPreview } from '@/components/files/preview/AttachmentPreview';
import { usePreview } from '@/components/files/preview/usePreview';
import { FormPage } from '@/components/page/FormPage';
import { useScreen } from '@/core/navigation';
import { shareFile } from '@/flows/consultation-files/consultationFiles';
import { FileForm, type FileFormHandle } from './FileForm';

/** Asks for details of the picked files, and sends them to the professional. */
export default function AttachedItems() {
  const { t } = useTranslation();
  const { navigation, params } = useScreen<'AttachedItems'>();
  const { items, consultation } = params;
  const forms = useRef<Record<string, FileFormHandle | null>>({});
  const { preview, openerOf } = usePreview(items);

  function handleSubmit() {
    // Checks every form, so that all error messages show at once.
    const files = items.map(({ idAnexo }) => forms.current[idAnexo]?.read());
    if (!files.every((file) => file !== undefined)) return;
    // The uploads continue while the patient waits for the consultation.
    for (const file of files) shareFile(consultation, file);
    navigation.goBack();
  }

  return (
    <>
      <FormPage
        title={t('screens:attachedItems.filesAttached')}
        onBack={navigation.goBack}
        text={t('screens:attachedItems.pressInfo')}
        footer={
          <>
            <Button title={t('screens:attachedItems.attachFiles')} onPress={handleSubmit} fullWidth />
            <Button title={t('screens:attachedItems.cancel')} onPress={navigation.goBack} outline fullWidth />
          </>
        }
      >
        {items.map((item) => (
          <FileForm
            key={item.idAnexo}
            ref={(form) => {
              forms.current[item.idAnexo] = form;
            }}
            item={item}
            onOpen={openerOf(item)}
          />
        ))}
      </FormPage>
      <AttachmentPreview {...preview} />
    </>
  );
}
