import { useHasBeenTrue } from 'kairu-app-components/shared';
import { ImageGallery } from './ImageGallery';
import { PdfPreview } from './PdfPreview';
import type { AttachmentPreviewState } from './types';
import { useDownload } from './useDownload';

type Props = {
  attachment?: AttachmentPreviewState;
  setShowAttachment: (next: AttachmentPreviewState) => void;
  /**
   * Set to report every download to the platform. By default, only files marked as the professional's are reported.
   */
  isProfessionalAttachment?: boolean;
};

/** Shows clinical files over the whole screen: pictures to swipe through, or a document. */
export function AttachmentPreview({
  attachment,
  setShowAttachment,
  isProfessionalAttachment = false,
}: Props) {
  const downloads = useDownload(isProfessionalAttachment);
  const hasBeenOpen = useHasBeenTrue(Boolean(attachment?.show));
  if (!attachment || !hasBeenOpen) return null;
  const View = attachment.type === 'pdf' ? PdfPreview : ImageGallery;
  return (
    <View {...attachment} {...downloads} onClose={() => setShowAttachment({ ...attachment, show: false })} />
  );
}
