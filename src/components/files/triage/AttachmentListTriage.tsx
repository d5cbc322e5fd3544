import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { useAppSelector } from '@/store';
import { selectScheduled } from '@/store/slices/scheduled';
import { selectTriage } from '@/store/slices/triage';
import { FilesTitle } from '../list/FilesTitle';
import { AttachmentPreview } from '../preview/AttachmentPreview';
import { usePreview } from '../preview/usePreview';
import { TriageFile } from './TriageFile';

type Props = {
  showTitle?: boolean;
  hideDelete?: boolean;
  /** The files of the booking instead of those of the triage. */
  scheduled?: boolean;
};

/** The files that the patient shares before a consultation. */
export function AttachmentListTriage({ showTitle = true, hideDelete = false, scheduled = false }: Props) {
  const { t } = useTranslation();
  const select = scheduled ? selectScheduled : selectTriage;
  const files = useAppSelector((state) => select(state).attachments);
  const sent = useAppSelector((state) => select(state).attachmentsUploaded);

  const { preview, openerOf } = usePreview(files);

  const title = files.some(({ loading }) => loading)
    ? t('components:attachmentListTriage.attaching')
    : t('controls:filesAttached', { count: sent.length });

  return (
    <View>
      {showTitle && <FilesTitle title={title} />}
      {files.map((file, index) => (
        <TriageFile
          key={file.idAnexo}
          slice={scheduled ? 'scheduled' : 'triage'}
          file={file}
          isSent={sent.some(({ idAnexo }) => idAnexo === file.idAnexo)}
          isRemovable={!hideDelete}
          isLast={index === files.length - 1}
          onOpen={openerOf(file)}
        />
      ))}
      <AttachmentPreview {...preview} />
    </View>
  );
}
