import { useTranslation } from 'react-i18next';
import { Button } from '@/components/button/Button';
import { Link } from '@/components/link/Link';
import { Sheet } from '@/components/page/Sheet';
import type { Channel } from '@/core/api/activation';

const section = 'auth:accountActivation.codeConfirmation.otherMethodModal';

type Props = {
  isVisible: boolean;
  /** The channels that can deliver another code. */
  channels: Channel[];
  setMethod: (channel: Channel) => void;
  closeModal: () => void;
};

/** Asks how the next code should be sent. */
export function OtherMethodModal({ isVisible, channels, setMethod, closeModal }: Props) {
  const { t } = useTranslation();
  return (
    <Sheet
      isVisible={isVisible}
      title={t(`${section}.whatWay`)}
      onClose={closeModal}
      footer={
        <>
          {channels.map((channel) => (
            <Button
              key={channel}
              title={t(`${section}.${channel}`)}
              onPress={() => setMethod(channel)}
              outline
              fullWidth
            />
          ))}
          <Link label={t(`${section}.cancel`)} onPress={closeModal} />
        </>
      }
    />
  );
}
