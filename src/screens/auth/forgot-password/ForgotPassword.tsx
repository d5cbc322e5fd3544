/*
 * Asks for an e-mail address or a CPF and requests the link for a new password. State and
 * decisions lie in `useForgotPassword`; the component only passes them on. Pressing the button or
 * sending from the keyboard runs `checkFields`, which starts the robot check, and the request
 * follows once that has passed. The result is an error below the field, a dialog that offers the
 * activation, or another screen.
 */
import { useTranslation } from 'react-i18next';
import { Button } from '@/components/button/Button';
import { Inputfield } from '@/components/inputfield/Inputfield';
import { Loader } from '@/components/loader/Loader';
import { AuthConfirmationModal } from '@/components/modal/AuthConfirmationModal';
import { FormPage } from '@/components/page/FormPage';
import { RobotCheck } from '@/components/recaptcha/RobotCheck';
import { useForgotPassword } from './useForgotPassword';

export default function ForgotPassword() {
  const { t } = useTranslation();
  const form = useForgotPassword();
  // `mistake` is both flag and text: the empty string marks the field as valid. `isBusy` covers
  // the robot check as well as the request, so the button stays disabled through both.
  const { identifier, setIdentifier, mistake, isBusy, checkFields, closeModal } = form;

  // The check and the dialog stand beside the page, not inside it. Closing the dialog in either
  // way only returns to the form, with the typed text kept.
  return (
    <>
      <FormPage
        title={t('auth:forgotPassword.forgotPassword')}
        onBack={form.goBack}
        isSending={isBusy}
        hasPatient={false}
        heading={`${t('auth:forgotPassword.giveMe')} ${t('auth:forgotPassword.email')} ${t('auth:forgotPassword.or')} ${t('auth:forgotPassword.cpf')}?`}
        text={t('auth:forgotPassword.recoverLink')}
        footer={
          <Button
            title={t('auth:forgotPassword.continue')}
            disabled={isBusy}
            aria-busy={isBusy}
            onPress={checkFields}
            fullWidth
          />
        }
      >
        <Inputfield
          label={t('auth:forgotPassword.emailOrCpf')}
          placeholder={t('auth:forgotPassword.typeHere')}
          value={identifier}
          onChangeText={setIdentifier}
          isValid={mistake === ''}
          errorMessage={mistake}
          maskType="email"
          autoComplete="username"
          textContentType="username"
          autoCorrect={false}
          returnKeyType="send"
          onSubmitEditing={checkFields}
          rightComponent={isBusy ? <Loader loading outline style={{ marginRight: 12 }} /> : undefined}
        />
      </FormPage>
      <RobotCheck check={form.robotCheck} />
      <AuthConfirmationModal
        visible={form.isInactive}
        onChangeVisible={closeModal}
        title={t('auth:forgotPassword.activeAccount')}
        description={t('auth:forgotPassword.firstCall')}
        textPrimaryButton={t('auth:forgotPassword.active')}
        onPressPrimaryButton={form.activate}
        textSecondaryButton={t('auth:forgotPassword.not')}
        onPressSecondaryButton={closeModal}
      />
    </>
  );
}
