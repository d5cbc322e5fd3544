import { useTranslation } from 'react-i18next';
import { Icon } from '@/assets/kit/Icon';
import { Button } from '@/components/button/Button';
import { Inputfield } from '@/components/inputfield/Inputfield';
import { Sheet } from '@/components/page/Sheet';
import { Text } from '@/components/text/Text';
import { useColors } from '@/core/theme';
import { useForm } from '@/flows/forms/useForm';
import { isMobileNumber } from '@/flows/registration/missingData';

type Props = { isVisible: boolean; setInvisible: () => void; handleContactForm: (phone: string) => void };

const texts = 'home:attendanceAttachment';

/** Asks for a mobile number, because the clinic has none on which the professional could reach the patient. */
export function PhoneSheet({ isVisible, setInvisible, handleContactForm }: Props) {
  const { t } = useTranslation();
  const { primary } = useColors();
  const { form, check, fieldOf } = useForm(
    { phone: '' },
    {
      checkedOnce: 'sent',
      marksSuccess: false,
      mistakeIn: (_, { phone }) =>
        isMobileNumber(phone) ? undefined : t('home:saveBasicInformations.invalidPhone'),
    },
  );

  return (
    <Sheet
      isVisible={isVisible}
      title={t(`${texts}.phone`)}
      onClose={setInvisible}
      footer={
        <Button title={t(`${texts}.ok`)} onPress={() => check() && handleContactForm(form.phone)} fullWidth />
      }
    >
      <Text>{t(`${texts}.toContinue`)}</Text>
      <Inputfield
        {...fieldOf('phone')}
        label={t('home:newScheduledAttendance.contactData.phone')}
        maskType="phone"
        autoComplete="tel"
        rightComponent={<Icon name="phone" color={primary[300]} style={{ marginRight: 12 }} />}
      />
    </Sheet>
  );
}
