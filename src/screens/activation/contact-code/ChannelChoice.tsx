import { useTranslation } from 'react-i18next';
import { Choice } from '@/components/selection/Choice';
import type { Channel } from '@/core/api/activation';

const section = 'auth:accountActivation.codeConfirmation';

type Props = {
  channels: Channel[];
  contacts: Record<Channel, string>;
  channel: Channel;
  setChannel: (channel: Channel) => void;
};

/** Lists the channels, each with the phone number or e-mail address that receives the code. */
export function ChannelChoice({ channels, contacts, channel, setChannel }: Props) {
  const { t } = useTranslation();
  return (
    <Choice
      label={t(`${section}.chooseOption`)}
      options={channels.map((each) => ({
        label: `${t(`${section}.${each}`)} ${contacts[each]}`,
        value: each,
      }))}
      value={channel}
      onChosen={({ value }) => setChannel(value === 'email' ? 'email' : 'sms')}
    />
  );
}
