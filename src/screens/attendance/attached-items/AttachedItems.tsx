import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Button } from '@/components/button/Button';
import { AttachmentPreview } from '@/components/files/preview/AttachmentPreview';
import { usePreview } from '@/components/files/preview/usePreview';
import { FormPage } from '@/components/page/FormPage';
import { useScreen } from '@/core/navigation';
import { shareFile } from '@/flows/consultation-files/consultationFiles';
import { type Draft, mistakesIn, noDraft } from './attachedRules';
import { FileForm } from './FileForm';

/** Says what the picked files are, and sends them to the professional. */
export default function AttachedItems() {
  const { t } = useTranslation();
  const { navigation, params } = useScreen<'AttachedItems'>();
  const { items, consultation } = params;
  const [drafts, setDrafts] = useState<Record<string, Draft>>({});
  const [mistakes, setMistakes] = useState<Record<string, ReturnType<typeof mistakesIn>>>({});
  const { preview, openerOf } = usePreview(items);
  const draftOf = (id: string) => drafts[id] ?? noDraft;

  function handleSubmit() {
    const found = items.map(({ idAnexo }) => [idAnexo, mistakesIn(draftOf(idAnexo))] as const);
    setMistakes(Object.fromEntries(found));
    if (found.some(([, { caption, date }]) => caption.length + date.length > 0)) return;
    for (const item of items) {
      const { legenda, isExame, data } = draftOf(item.idAnexo);
      // The uploads go on while she waits for her turn.
      shareFile(consultation, {
        ...item,
        legenda,
        tipoAnexoSibs: isExame ? 'EXAME' : 'OUTROS',
        dataExame: isExame ? data : undefined,
      });
    }
    navigation.goBack();
  }

  return (
    <>
      <FormPage
        title={t('screens:attachedItems.filesAttached')}
        onBack={navigation.goBack}
        text={t('screens:attachedItems.pressInfo')}
        foot={
          <>
            <Button title={t('screens:attachedItems.attachFiles')} onPress={handleSubmit} fullWidth />
            <Button title={t('screens:attachedItems.cancel')} onPress={navigation.goBack} outline fullWidth />
          </>
        }
      >
        {items.map((item) => (
          <FileForm
            key={item.idAnexo}
            item={item}
            onOpen={openerOf(item)}
            draft={draftOf(item.idAnexo)}
            mistakes={mistakes[item.idAnexo]}
            onChange={(change) =>
              setDrafts((before) => ({
                ...before,
                [item.idAnexo]: { ...noDraft, ...before[item.idAnexo], ...change },
              }))
            }
          />
        ))}
      </FormPage>
      <AttachmentPreview {...preview} />
    </>
  );
}
