import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Icon } from '@/assets/kit/Icon';
import { Button } from '@/components/button/Button';
import { Inputfield } from '@/components/inputfield/Inputfield';
import { Sheet } from '@/components/page/Sheet';
import { Text } from '@/components/text/Text';
import { useColors } from '@/core/theme';
import { isMobileNumber } from '@/flows/registration/missingData';

type Props = { isVisible: boolean; setInvisible: () => void; handleContactForm: (phone: string) => void };

const texts = 'home:attendanceAttachment';

/** The clinic has no number under which the professional could reach the patient. */
export function PhoneSheet({ isVisible, setInvisible, handleContactForm }: Props) {
  const { t } = useTranslation();
  const { primary } = useColors();
  const [phone, setPhone] = useState('');
  const [isChecked, setIsChecked] = useState(false);

  function handleSubmit() {
    setIsChecked(true);
    if (isMobileNumber(phone)) handleContactForm(phone);
  }

  return (
    <Sheet
      isVisible={isVisible}
      title={t(`${texts}.phone`)}
      onClose={setInvisible}
      foot={<Button title={t(`${texts}.ok`)} onPress={handleSubmit} fullWidth />}
    >
      <Text>{t(`${texts}.toContinue`)}</Text>
      <Inputfield
        label={t('home:newScheduledAttendance.contactData.phone')}
        maskType="phone"
        autoComplete="tel"
        value={phone}
        onChangeText={setPhone}
        isValid={!isChecked || isMobileNumber(phone)}
        errorMessage={t('home:saveBasicInformations.invalidPhone')}
        rightComponent={<Icon name="phone" color={primary[300]} style={{ marginRight: 12 }} />}
      />
    </Sheet>
  );
}
