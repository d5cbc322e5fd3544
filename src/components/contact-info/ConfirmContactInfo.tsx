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
  /** Renders a sheet on top of another screen instead of a page. */
  isModal?: boolean;
  /** Called instead of going home, if `isModal` is set. */
  onSubmit?: () => void;
};

/**
 * Asks for the phone number and the e-mail address to which the platform reports that the consultation begins. The
 * patient can leave the screen only with its button.
 */
export default function ConfirmContactInfo(props: Props) {
  // A call may switch to another patient of the family. The new key drops what was typed for the first one.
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
        // The page shows a saved number formatted. The sheet has less space and shows it as it is stored.
        {...(!isModal && 'editable' in phone && { value: maskText(phone.value, fieldMasks.phone.mask) })}
        label={t(`${texts}.phone`)}
        placeholder={t(`${texts}.phonePlaceholder`)}
        maxLength={fieldMasks.phone.mask.length}
        rightComponent={<Icon name="phone" style={iconStyle} />}
      />
      <Inputfield
        {...form.fieldOf('email')}
        label={t(`${texts}.email`)}
        placeholder={t(`${texts}.informEmail`)}
        autoCapitalize="none"
        rightComponent={<Icon name="mail" style={iconStyle} />}
      />
    </>
  );
  const button = <Button title={t(`${texts}.ok`)} busy={form.isBusy} onPress={form.handleSubmit} fullWidth />;

  if (isModal) {
    return (
      <Sheet isVisible title={t(`${texts}.notifications`)} isSending={form.isBusy} footer={button}>
        <Text>{t(`${texts}.description2`)}</Text>
        {fields}
      </Sheet>
    );
  }
  return (
    <FormPage
      heading={t(`${texts}.nowAwait`)}
      text={t(`${texts}.description1`)}
      isSending={form.isBusy}
      footer={button}
    >
      {fields}
    </FormPage>
  );
}

const iconStyle = { marginRight: 12 };
