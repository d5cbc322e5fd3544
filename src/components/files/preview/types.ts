import type { newAttachmentItem } from '../list/attachmentItem';

export type PreviewItem = Partial<ReturnType<typeof newAttachmentItem>>;

/** The state of the preview. The component that opens the preview stores it. */
export type AttachmentPreviewState = {
  /** Index of the picture to show first. */
  index?: number;
  show: boolean;
  type: 'pdf' | 'image' | '';
  images: PreviewItem[];
  file: PreviewItem;
};
