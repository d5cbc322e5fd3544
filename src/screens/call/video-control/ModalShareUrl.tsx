import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Button } from '@/components/button/Button';
import { Inputfield } from '@/components/inputfield/Inputfield';
import { Sheet } from '@/components/page/Sheet';
import { Text } from '@/components/text/Text';

type Props = { isVisible: boolean; setInvisible: () => void; onPress: (guestName: string) => void };

/** Asks for the name of a guest who is to be invited into the call. */
export function ModalShareUrl({ isVisible, setInvisible, onPress }: Props) {
  const { t } = useTranslation();
  const [name, setName] = useState('');

  function close() {
    setName('');
    setInvisible();
  }

  function confirm() {
    onPress(name);
    setName('');
  }

  return (
    <Sheet
      isVisible={isVisible}
      title={t('components:videoControl.modalShareUrl.shareCallLink')}
      onClose={close}
      footer={
        <Button
          title={t('components:videoControl.modalShareUrl.confirm')}
          onPress={confirm}
          disabled={name === ''}
          fullWidth
        />
      }
    >
      <Text>{t('components:videoControl.modalShareUrl.toShareCallLink')}</Text>
      <Inputfield
        label={t('components:videoControl.modalShareUrl.guestName')}
        placeholder={t('components:videoControl.modalShareUrl.guestNameExample')}
        value={name}
        onChangeText={setName}
      />
    </Sheet>
  );
}
