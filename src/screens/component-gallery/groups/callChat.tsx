/*
 * Runs the call chat without a messaging service. ChatModal gets a stand-alone object with a
 * publish function in place of a real client, and ChatExample appends what is published to its own
 * state. Each sample renders the chat only while isOpen is true, so closing unmounts it and the
 * next opening starts again from the first messages.
 */
import { useState } from 'react';
import { ChatModal } from '@/components/call-chat/ChatModal';
import type { ChatMessage, ChatRecord } from '@/components/call-chat/types';
import { MessageOpener } from '../MessageOpener';
import type { Group } from '../types';

const patient = 'PATIENT-7';
/**
 * Milliseconds in an hour. With a clock at 1700000000000, one hour ago is 1699996400000, and the
 * four added zeros make the timetoken 16999964000000000.
 */
const hour = 3_600_000;

/** The messaging service counts time in steps of 100 ns, which adds four digits to the time in ms. */
const messageFrom = (uuid: string, text: string, hoursAgo: number, file?: string): ChatMessage => ({
  timetoken: `${Date.now() - hoursAgo * hour}0000`,
  uuid,
  message: { id: text, text, file },
});

const advice =
  'Tome um comprimido a cada oito horas, sempre depois de comer, por cinco dias. Beba bastante água, pelo menos dois litros por dia, e evite sol forte. Se a febre passar de 38,5 graus, tome também o antitérmico que eu receitei. Durma com a cabeceira um pouco mais alta. Se tiver falta de ar, manchas na pele ou dor forte no peito, procure um pronto-socorro na hora. Não deixe de tomar o remédio antes dos cinco dias, mesmo que você já esteja se sentindo bem, e volte a falar comigo na semana que vem.';

/**
 * Ordered from oldest to newest, with ages counted back from the moment the module loads. The ages
 * span several days, and 25.9 against 26 puts the file six minutes after the text before it. An
 * age must come to whole milliseconds, or a decimal point would end up inside the timetoken.
 */
const conversation = [
  messageFrom('DOCTOR-3', 'Bom dia! Como você passou a noite?', 74),
  messageFrom(patient, 'Melhor, mas a tosse continua.', 26),
  messageFrom(patient, 'Arquivo enviado pelo paciente.', 25.9, 'file'),
  messageFrom('DOCTOR-3', advice, 0.1),
];

/** Shows each sent message at once, as the messaging service would return it. */
function ChatExample({ first, onClose }: { first: ChatMessage[]; onClose: () => void }) {
  const [messages, setMessages] = useState(first);
  // Takes only the message from what the chat publishes, and adds the current time and the
  // patient's uuid, the same one that ChatModal receives as its own.
  const publish = ({ message }: { message: ChatRecord }) =>
    setMessages([...messages, { timetoken: `${Date.now()}0000`, uuid: patient, message }]);
  return (
    <ChatModal channel="7-3" uuid={patient} messages={messages} pubnub={{ publish }} closeChat={onClose} />
  );
}

export const callChat: Group = {
  name: 'Chat',
  about: 'The chat beside a video call. No screen opens it yet.',
  examples: [
    {
      state: 'a conversation',
      sample: (
        <MessageOpener title="Conversa">
          {(isOpen, close) => isOpen && <ChatExample first={conversation} onClose={close} />}
        </MessageOpener>
      ),
    },
    {
      state: 'no messages',
      sample: (
        <MessageOpener title="Sem mensagens">
          {(isOpen, close) => isOpen && <ChatExample first={[]} onClose={close} />}
        </MessageOpener>
      ),
    },
    {
      state: 'loading',
      sample: (
        <MessageOpener title="Mensagens a caminho">
          {(isOpen, close) =>
            isOpen && (
              <ChatModal
                channel="7-3"
                uuid={patient}
                loading
                pubnub={{ publish: () => {} }}
                closeChat={close}
              />
            )
          }
        </MessageOpener>
      ),
    },
  ],
};
