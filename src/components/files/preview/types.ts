import type { newAttachmentItem } from '../list/attachmentItem';

export type PreviewItem = Partial<ReturnType<typeof newAttachmentItem>>;

/** What the preview shows. Whoever opens it keeps this, and hears of each change. */
export type AttachmentPreviewState = {
  /** Of the picture that comes first. */
  index?: number;
  show: boolean;
  type: 'pdf' | 'image' | '';
  images: PreviewItem[];
  file: PreviewItem;
};
