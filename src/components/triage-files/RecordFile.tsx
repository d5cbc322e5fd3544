import { Touchable } from 'kairu-app-components/shared';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { AttachmentItem } from '@/core/api/types';
import { formatBytes } from '@/core/format/fileSize';
import { useColors } from '@/core/theme';
import { removeFile, sendFile } from '@/flows/triage-files/recordFiles';
import type { RecordName } from '@/flows/triage-files/records';
import { showAlert } from '@/platform/alert';
import { FileRow } from '../attachments/FileRow';
import { Text } from '../text/Text';
import { kindLabel } from './fileKinds';
import { UploadBar } from './UploadBar';

type Props = {
  record: RecordName;
  file: AttachmentItem;
  isSent: boolean;
  isRemovable: boolean;
  onOpen?: () => void;
};

export function RecordFile({ record, file, isSent, isRemovable, onOpen }: Props) {
  const { t } = useTranslation();
  const [isLeaving, setIsLeaving] = useState(false);

  async function remove() {
    setIsLeaving(true);
    if (await removeFile(record, file.idAnexo)) return;
    setIsLeaving(false);
    showAlert({
      title: t('components:attachmentListScheduled.deleteAlertTitle'),
      message: t('components:attachmentListScheduled.deleteAlertDescription'),
    });
  }

  return (
    <FileRow
      file={file}
      isLeaving={isLeaving}
      onRemove={isRemovable ? remove : undefined}
      onOpen={isSent ? onOpen : undefined}
    >
      {isSent ? (
        <SentFile {...file} />
      ) : file.loading ? (
        <UploadBar kilobytes={file.size} />
      ) : (
        <FailedFile onRetry={() => sendFile(record, file.idAnexo)} />
      )}
    </FileRow>
  );
}

function SentFile({ tipoAnexo, date, size = 0 }: AttachmentItem) {
  const details = [kindLabel(tipoAnexo), date, formatBytes(size * 1024)];
  return (
    <Text quiet size="small" numberOfLines={1}>
      {details.filter(Boolean).join(' - ')}
    </Text>
  );
}

function FailedFile({ onRetry }: { onRetry: () => void }) {
  const { t } = useTranslation();
  const colors = useColors();
  return (
    <>
      <Text size="small" style={{ color: colors.danger[300] }}>
        {t('controls:fileNotSent')}
      </Text>
      <Touchable onPress={onRetry} reach={11} style={{ alignSelf: 'flex-start' }}>
        <Text size="small" face="bold" style={{ color: colors.primary[300] }}>
          {t('controls:sendAgain')}
        </Text>
      </Touchable>
    </>
  );
}
