import { useEffect, useRef, useState } from 'react';
import { Platform } from 'react-native';
import { host, type PickedFile } from '../host';
import { extensionOf, fileKey, sizeOf } from '../shared';
import { type Attachment, MAX_TOTAL_BYTES, totalOf } from './attachments';

/** Why a file is not attached. */
export type Refusal = 'duplicate' | 'size' | 'offline' | 'unreadable';

export type Question = 'action' | 'import' | Refusal;

type Source = 'takePhoto' | 'pickPhoto' | 'pickDocument';

type Picked = PickedFile & { content: string };

/** How long (ms) a dialog takes to close before a picker or the next dialog can open. */
const closingTimes = { camera: 600, import: 600, gallery: 500, refusal: 300 };

type Options = { attachments: readonly Attachment[]; onPicked: (file: Picked) => void };

/** Asks where the file comes from, opens the picker and reads the file. */
export function useAttachmentChoice({ attachments, onPicked }: Options) {
  const [question, setQuestion] = useState<Question>();
  const isMounted = useRef(true);
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
      clearTimeout(pause.current);
    };
  }, []);

  const close = () => setQuestion(undefined);
  const closeThen = (ms: number, next: () => void) => {
    close();
    clearTimeout(pause.current);
    pause.current = setTimeout(next, ms);
  };

  // Reading a file can take seconds, and other files may be attached meanwhile.
  const latest = useRef({ attachments, onPicked });
  useEffect(() => {
    latest.current = { attachments, onPicked };
  }, [attachments, onPicked]);
  const isTooLarge = (size: number) => size + totalOf(latest.current.attachments) > MAX_TOTAL_BYTES;
  const isKnown = (content: string) =>
    latest.current.attachments.some(({ conteudoBase64 }) => conteudoBase64 === content);

  async function choose(source: Source): Promise<Picked | Refusal | undefined> {
    const pickers = await host.pickers();
    const file = await pickers[source]();
    if (!file || !isMounted.current) return;
    if (isTooLarge(file.size)) return 'size';
    const content = await pickers.readFile(file.uri);
    if (!content) return 'unreadable';
    const size = file.size || sizeOf(content);
    if (isTooLarge(size)) return 'size';
    // Only documents are compared, because two photos are never identical.
    if (source === 'pickDocument' && isKnown(content)) return 'duplicate';
    return { ...file, size, content };
  }

  async function pick(source: Source) {
    const chosen = await choose(source).catch(() => 'unreadable' as const);
    if (!chosen || !isMounted.current) return;
    if (typeof chosen === 'string') return closeThen(closingTimes.refusal, () => setQuestion(chosen));
    close();
    latest.current.onPicked(chosen);
  }

  return {
    question,
    close,
    openMenu: async () => setQuestion((await host.isConnected()) ? 'action' : 'offline'),
    takePhoto: () => closeThen(closingTimes.camera, () => pick('takePhoto')),
    pickPhoto: () => closeThen(closingTimes.gallery, () => pick('pickPhoto')),
    pickDocument: () => pick('pickDocument'),
    import() {
      // Android shows photos and documents in one place.
      if (Platform.OS !== 'android') return closeThen(closingTimes.import, () => setQuestion('import'));
      close();
      pick('pickDocument');
    },
  };
}

export const attachmentOf = ({ name, uri, size, content }: Picked): Attachment => ({
  idAnexo: fileKey(),
  nomeExtensao: extensionOf(name) || name,
  uri,
  uriDownload: '',
  size,
  conteudoBase64: content,
});
