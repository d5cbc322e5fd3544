import type { AttachmentItem } from '@/core/api/types';
import type { PickedFile } from '@/platform/pickers/types';

const pictureTypes = ['image/png', 'image/jpeg', 'image/jpg'];
const largestSize = 7 * 1_048_576;

/** Why the platform would not take a file. */
export function refusalOf({ mimeType, size }: PickedFile): 'type' | 'size' | undefined {
  if (mimeType.startsWith('image/') && !pictureTypes.includes(mimeType)) return 'type';
  return size > largestSize ? 'size' : undefined;
}

const randomKey = () => Math.random().toString(36).slice(-8).toUpperCase();

export function attachmentOf({ name, uri, mimeType }: PickedFile, conteudoBase64: string): AttachmentItem {
  const dot = name.lastIndexOf('.');
  const nomeExtensao = dot < 0 ? mimeType.split('/')[1] : name.slice(dot + 1);
  return { idAnexo: randomKey(), conteudoBase64, legenda: name, nomeExtensao, uri };
}
