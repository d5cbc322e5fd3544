import { useTranslation } from 'react-i18next';
import { Button } from '@/components/button/Button';
import { Inputfield } from '@/components/inputfield/Inputfield';
import { FormPage } from '@/components/page/FormPage';
import { Reveal } from '@/components/page/Reveal';
import { useStepFrame } from '@/components/page/stepFrame';
import { RobotCheck } from '@/components/recaptcha/RobotCheck';
import { Checkbox } from '@/components/selection/Checkbox';
import { accented } from '@/components/text/Accent';
import { Text } from '@/components/text/Text';
import { useColors } from '@/core/theme';
import { ActivateAccountModal } from './ActivateAccountModal';
import { ModalAlreadyActive } from './ModalAlreadyActive';
import { useAccountCheck } from './useAccountCheck';

const texts = 'auth:newSignup.cpf';

/** Asks for the patient's CPF, and checks whether there is already an account for it. */
export function CPF() {
  const { t } = useTranslation();
  const { danger } = useColors();
  const form = useAccountCheck();
  const { isBusy, check } = form;

  return (
    <>
      <FormPage
        {...useStepFrame()}
        heading={accented([`${t(`${texts}.typeTheNumberOf`)} `, t(`${texts}.cpf`)])}
        text={t(`${texts}.withIt`)}
        footer={
          <Button
            title={t(isBusy ? `${texts}.wait` : `${texts}.continue`)}
            busy={isBusy}
            disabled={!isBusy && !form.mayContinue}
            onPress={form.handleContinue}
            fullWidth
          />
        }
      >
        <Inputfield
          {...form.field}
          label={t(`${texts}.cpf`)}
          placeholder={t(`${texts}.cpfPlaceholder`)}
          maskType="cpf"
          returnKeyType="done"
        />
        <Checkbox text={t(`${texts}.notRobot`)} value={form.isTicked} setValue={form.tick} />
        <Reveal of={form.error}>
          {form.error && (
            <Text role="alert" size="small" style={{ color: danger[300] }}>
              {form.error}
            </Text>
          )}
        </Reveal>
      </FormPage>
      <RobotCheck check={form.robotCheck} />
      <ModalAlreadyActive
        isVisible={check === 'active'}
        setInvisible={form.resetCheck}
        accessAccount={form.accessAccount}
        createAccount={form.createAccount}
      />
      <ActivateAccountModal isVisible={check === 'inactive'} setInvisible={form.activateAccount} />
    </>
  );
}
