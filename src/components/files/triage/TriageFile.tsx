import type { AttachmentItem } from '@/core/api/types';
import { formatBytes } from '@/core/format/fileSize';
import type { SliceName } from '@/flows/triage-files/slices';
import { removeFile, sendFile } from '@/flows/triage-files/triageFiles';
import { Text } from '../../text/Text';
import { FailedFile } from '../list/FailedFile';
import { FileRow } from '../list/FileRow';
import { UploadBar } from '../list/UploadBar';
import { useRemoval } from '../list/useRemoval';
import { kindLabel } from './fileKinds';

type Props = {
  slice: SliceName;
  file: AttachmentItem;
  isSent: boolean;
  isRemovable: boolean;
  isLast: boolean;
  onOpen?: () => void;
};

export function TriageFile({ slice, file, isSent, isRemovable, isLast, onOpen }: Props) {
  const { isRemoving, remove } = useRemoval(() => removeFile(slice, file.idAnexo));
  return (
    <FileRow
      file={file}
      isRemoving={isRemoving}
      isLast={isLast}
      onRemove={isRemovable ? remove : undefined}
      onOpen={isSent ? onOpen : undefined}
    >
      {isSent ? (
        <SentFile {...file} />
      ) : file.loading ? (
        <UploadBar kilobytes={file.size} />
      ) : (
        <FailedFile onRetry={() => sendFile(slice, file.idAnexo)} />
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
