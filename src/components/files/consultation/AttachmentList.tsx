import { useTranslation } from 'react-i18next';
import { sharedIdOf } from '@/core/api/fileIds';
import type { Consultation } from '@/core/api/types';
import { belongsTo, selectFilesOf } from '@/flows/consultation-files/consultationFiles';
import { useAppSelector } from '@/store';
import { Card } from '../../page/Card';
import { newAttachmentItem } from '../list/attachmentItem';
import { FilesTitle } from '../list/FilesTitle';
import { AttachmentPreview } from '../preview/AttachmentPreview';
import { usePreview } from '../preview/usePreview';
import { ConsultationFile } from './ConsultationFile';

/** The files that patient and professional have shared for a consultation that has not begun yet. */
export function AttachmentList({ consultation }: { consultation: Consultation }) {
  const { t } = useTranslation();
  const files = useAppSelector(selectFilesOf(consultation)).filter(belongsTo(consultation));
  const { preview, openerOf } = usePreview(files, (file) => newAttachmentItem(file, true, consultation.id));
  if (files.length === 0) return null;

  const sending = files.filter(({ loading }) => loading).length;
  const sent = files.filter(({ loading, hasFailed }) => !loading && !hasFailed).length;
  const title = sending
    ? t('controls:attachingFiles', { count: sending })
    : t('controls:filesAttached', { count: sent });

  return (
    <Card>
      <FilesTitle title={title} />
      {files.map((file, index) => (
        <ConsultationFile
          key={sharedIdOf(file)}
          consultation={consultation}
          file={file}
          isLast={index === files.length - 1}
          onOpen={openerOf(file)}
        />
      ))}
      <AttachmentPreview {...preview} />
    </Card>
  );
}
