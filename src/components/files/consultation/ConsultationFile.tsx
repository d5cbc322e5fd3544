import { sharedIdOf } from '@/core/api/fileIds';
import type { Consultation } from '@/core/api/types';
import { getFileSize } from '@/core/format/fileSize';
import { retrySharing, unshareFile } from '@/flows/consultation-files/consultationFiles';
import type { StoredAttachment } from '@/store/types';
import { Text } from '../../text/Text';
import { FailedFile } from '../list/FailedFile';
import { FileRow } from '../list/FileRow';
import { UploadBar } from '../list/UploadBar';
import { useRemoval } from '../list/useRemoval';

type Props = { consultation: Consultation; file: StoredAttachment; isLast: boolean; onOpen?: () => void };

export function ConsultationFile({ consultation, file, isLast, onOpen }: Props) {
  const { loading, hasFailed, anexoProfissional } = file;
  const { isRemoving, remove } = useRemoval(() => unshareFile(consultation, file));
  return (
    <FileRow
      file={file}
      isRemoving={isRemoving}
      isLast={isLast}
      onRemove={anexoProfissional ? undefined : remove}
      onOpen={loading || hasFailed ? undefined : onOpen}
    >
      {loading ? (
        <UploadBar kilobytes={file.size} />
      ) : hasFailed ? (
        <FailedFile onRetry={() => retrySharing(consultation, sharedIdOf(file))} />
      ) : (
        <Details {...file} />
      )}
    </FileRow>
  );
}

function Details({ size, dataExame, nomeExtensao }: StoredAttachment) {
  const details = [dataExame && nomeExtensao, dataExame, getFileSize(size)].filter(Boolean);
  if (details.length === 0) return null;
  return (
    <Text quiet size="small" numberOfLines={1}>
      {details.join(' - ')}
    </Text>
  );
}
