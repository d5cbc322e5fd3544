/*
 * Builds one group from two kinds of samples: a `FileRow` for each entry of a map, and a preview
 * that opens on request. The key of an entry becomes the caption, and its props are spread over a
 * default PDF file and a default `onRemove`, so an entry lists only what differs.
 */
import type { ComponentProps } from 'react';
import { FailedFile } from '@/components/files/list/FailedFile';
import { FileRow } from '@/components/files/list/FileRow';
import { UploadBar } from '@/components/files/list/UploadBar';
import { AttachmentPreview } from '@/components/files/preview/AttachmentPreview';
import { Text } from '@/components/text/Text';
import { MessageOpener } from '../MessageOpener';
import type { Group } from '../types';

/**
 * Fills callback props where a press should change nothing in the gallery.
 */
const doNothing = () => {};

// A small picture that needs no server.
const picture =
  'data:image/png;base64,iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mP8z5Dwn4EIwDiqEAAM1wMByqlk7QAAAABJRU5ErkJggg==';

/**
 * Because these props are spread last, the explicit `onRemove: undefined` replaces the default
 * handler; an empty object would keep it. The `UploadBar` entry, in contrast, keeps the default
 * file and handler and adds only its children.
 */
const rows: Record<string, Partial<ComponentProps<typeof FileRow>>> = {
  'onOpen, onRemove': {
    file: { idAnexo: 'a', legenda: 'Mancha no braço', nomeExtensao: 'png', uri: picture },
    onOpen: doNothing,
    children: (
      <Text quiet size="small">
        Foto - 44.5 KB
      </Text>
    ),
  },
  UploadBar: { children: <UploadBar kilobytes={900} /> },
  FailedFile: { children: <FailedFile onRetry={doNothing} /> },
  isRemoving: { isRemoving: true },
  'without onRemove': { onRemove: undefined },
};

export const appFiles: Group = {
  name: 'Files',
  about: 'The files that a patient shares with the professional, during the upload and after it.',
  examples: [
    ...Object.entries(rows).map(([state, props]) => ({
      state,
      isWide: true,
      sample: (
        <FileRow
          file={{ idAnexo: 'b', legenda: 'Hemograma de março', nomeExtensao: 'pdf' }}
          onRemove={doNothing}
          {...props}
        />
      ),
    })),
    {
      state: 'AttachmentPreview',
      sample: (
        <MessageOpener title="Ver foto">
          {(show, close) => {
            // The same object is both `file` and the only entry of `images`, so index 0 fits. Keep
            // the three in step if more pictures are added.
            const file = { key: 1, name: 'Mancha no braço', uri: '', haveName: true };
            return (
              <AttachmentPreview
                attachment={{ index: 0, show, type: 'image', images: [file], file }}
                setShowAttachment={close}
              />
            );
          }}
        </MessageOpener>
      ),
    },
  ],
};
