import { fieldMasks, maskText } from 'kairu-app-components/shared';
import { useTranslation } from 'react-i18next';
import { Icon } from '@/assets/kit/Icon';
import { Button } from '@/components/button/Button';
import { Inputfield } from '@/components/inputfield/Inputfield';
import { FormPage } from '@/components/page/FormPage';
import { Sheet } from '@/components/page/Sheet';
import { Text } from '@/components/text/Text';
import { resetToHome, useBackGuard } from '@/core/navigation';
import { useAppSelector } from '@/store';
import { selectPatientId } from '@/store/slices/chosenClinic';
import { useContactInfo } from './useContactInfo';

const texts = 'components:confirmContactInfo';

type Props = {
  /** Stands over another screen. */
  isModal?: boolean;
  /** Takes the place of the way home where it is one. */
  onSubmit?: () => void;
};

/** Where she is told that her consultation begins. She leaves by the button only. */
export default function ConfirmContactInfo(props: Props) {
  // A call may bring in somebody else of the family: what was typed for one must not become another's.
  return <ContactInfo key={useAppSelector(selectPatientId)} {...props} />;
}

function ContactInfo({ isModal = false, onSubmit }: Props) {
  const { t } = useTranslation();
  const form = useContactInfo(() => (isModal ? onSubmit?.() : resetToHome()));
  useBackGuard(() => {});

  const phone = form.fieldOf('phone');
  const fields = (
    <>
      <Text role="heading" face="bold" size="subtitle" style={{ paddingBottom: 8 }}>
        {t(`${texts}.contactInfo`)}
      </Text>
      <Inputfield
        {...phone}
        // As it stands on file where there is little room.
        {...(!isModal && 'editable' in phone && { value: maskText(phone.value, fieldMasks.phone.mask) })}
        label={t(`${texts}.phone`)}
        placeholder={t(`${texts}.phonePlaceholder`)}
        maxLength={fieldMasks.phone.mask.length}
        rightComponent={<Icon name="phone" style={sign} />}
      />
      <Inputfield
        {...form.fieldOf('email')}
        label={t(`${texts}.email`)}
        placeholder={t(`${texts}.informEmail`)}
        autoCapitalize="none"
        rightComponent={<Icon name="mail" style={sign} />}
      />
    </>
  );
  const button = <Button title={t(`${texts}.ok`)} busy={form.isBusy} onPress={form.handleSubmit} fullWidth />;

  if (isModal) {
    return (
      <Sheet isVisible title={t(`${texts}.notifications`)} foot={button}>
        <Text>{t(`${texts}.description2`)}</Text>
        {fields}
      </Sheet>
    );
  }
  return (
    <FormPage heading={t(`${texts}.nowAwait`)} text={t(`${texts}.description1`)} foot={button}>
      {fields}
    </FormPage>
  );
}

const sign = { marginRight: 12 };
