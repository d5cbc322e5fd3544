/*
 * Shows choosing, uploading and deleting files, and a recaptcha check with its messages.
 * AttachmentExample simulates a server with timers: the list of files and the list of uploaded ids
 * are separate states, and a file counts as uploaded once its id is in the second list.
 * RecaptchaExample opens the check through a ref and prints what it reports.
 */
import {
  AttachmentButton,
  KairuAttachmentList,
  KairuButton,
  KairuRecaptcha,
  Space,
  Text,
} from 'kairu-app-components';
import { type ComponentProps, useRef, useState } from 'react';
import { environment } from '@/core/environment';
import type { Group } from '../types';

/**
 * Taken from the component's own prop, so the sample files follow the type that AttachmentButton
 * expects. NonNullable removes the undefined of the optional prop before [number] picks the
 * element type.
 */
type Attachment = NonNullable<ComponentProps<typeof AttachmentButton>['attachments']>[number];

const sent: Attachment[] = [
  { codigoAnexo: '1', legenda: 'Hemograma de março', nomeExtensao: 'pdf', size: 1_500_000 },
  { codigoAnexo: '2', legenda: 'Mancha no braço', nomeExtensao: 'png', size: 340_000 },
];

/** A list of files. Each new file takes some seconds to upload. */
function AttachmentExample() {
  const [attachments, setAttachments] = useState(sent);
  // Holds the ids of both sample files, so they start as finished. The "uploading" example passes
  // an empty list instead.
  const [uploaded, setUploaded] = useState(['1', '2']);
  // Uses codigoAnexo and falls back to idAnexo if that is null or undefined. For the first sample
  // file, hasId('1') gives true.
  const hasId = (id?: string) => (each: Attachment) => (each.codigoAnexo ?? each.idAnexo) === id;
  return (
    <>
      <AttachmentButton
        fileName="Meu arquivo"
        attachments={attachments}
        handleUploadAttachment={(file) => {
          // The file is listed at once, but its id joins the uploaded ones only 6 seconds later.
          setAttachments((before) => [...before, file]);
          // The updater function matters here: by the time the timer fires, other files may have
          // been added, and a list captured earlier would drop their ids.
          setTimeout(() => setUploaded((before) => [...before, file.idAnexo ?? '']), 6000);
        }}
      />
      <Space size={16} />
      <KairuAttachmentList
        attachments={attachments}
        itemsUploaded={uploaded}
        handleDeleteAttachment={(id) =>
          setTimeout(() => {
            // Runs 1.5 seconds after the press, like a slow server. The id leaves both lists, so
            // they stay in step.
            setAttachments((before) => before.filter((each) => !hasId(id)(each)));
            setUploaded((before) => before.filter((each) => each !== id));
          }, 1500)
        }
      />
    </>
  );
}

export const kairuAttachments: Group = {
  name: 'AttachmentButton, KairuAttachmentList',
  about: 'Lets the patient choose a photo or a document, and lists the files that were sent.',
  examples: [
    { state: 'interactive', isWide: true, sample: <AttachmentExample /> },
    { state: 'busy', isWide: true, sample: <AttachmentButton busy title="Enviando" /> },
    { state: 'disabled', isWide: true, sample: <AttachmentButton disabled /> },
    { state: 'without files', isWide: true, sample: <KairuAttachmentList /> },
    {
      state: 'uploading',
      isWide: true,
      sample: <KairuAttachmentList attachments={sent} itemsUploaded={[]} />,
    },
  ],
};

function RecaptchaExample() {
  // The check is controlled by calls and not by props. Until the component has mounted, current is
  // null and the optional call does nothing.
  const check = useRef<{ show: () => void; hide: () => void }>(null);
  // Keeps all messages in order of arrival: after "a" and "b" the text reads "onMessage a, b".
  const [messages, setMessages] = useState<string[]>([]);
  return (
    <>
      <KairuButton outline title="Mostrar a verificação" onPress={() => check.current?.show()} />
      <Text typography="microCopy" aria-live="polite" label={`onMessage ${messages.join(', ')}`} />
      <Space size={620} />
      <KairuRecaptcha
        ref={check}
        siteKey={environment.recaptchaSiteKey}
        baseUrl={environment.webAppUrl}
        languageCode="pt-BR"
        onMessage={(message) => setMessages((before) => [...before, message])}
      />
    </>
  );
}

export const kairuRecaptchas: Group = {
  name: 'KairuRecaptcha',
  about:
    'Checks in the background that the user is a person. Only visible if the user has to solve a challenge.',
  examples: [{ state: 'the check and its messages', isWide: true, sample: <RecaptchaExample /> }],
};
