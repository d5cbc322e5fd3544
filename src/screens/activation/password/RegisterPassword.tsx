import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Icon } from '@/assets/kit/Icon';
import { Button } from '@/components/button/Button';
import { Inputfield, type InputHandle } from '@/components/inputfield/Inputfield';
import { newPassword } from '@/components/inputfield/newPassword';
import { StrengthMeter } from '@/components/strength-meter/StrengthMeter';
import { accented } from '@/components/text/Accent';
import { Text } from '@/components/text/Text';
import { ThemePalette } from '@/core/brand';
import { passwordStrength } from '@/core/format/passwordStrength';
import { ActivationPage } from '../shell/ActivationPage';
import { firstNameOf } from '../shell/firstNameOf';
import { dependentProgress, progress } from '../shell/progress';
import { useRegisterPassword } from './useRegisterPassword';

const section = 'auth:accountActivation.registerPassword';

/** Asks for the password of the new account. */
export default function RegisterPassword() {
  const { t } = useTranslation();
  const form = useRegisterPassword();
  const { dependent, isSaving } = form;
  const confirmation = useRef<InputHandle>(null);

  return (
    <ActivationPage
      section="registerPassword"
      step={(dependent ? dependentProgress : progress).password}
      isForm
      messages={form.messages}
      isSending={isSaving}
      heading={
        dependent
          ? accented([
              `${t(`${section}.createPassword`)} `,
              firstNameOf(dependent) || t(`${section}.dependent`),
            ])
          : t(`${section}.createPasswordAccount`)
      }
      text={t(`${section}.${dependent ? 'dependentsPassword' : 'createSafetyPassword'}`)}
      before={<Tips />}
      footer={
        <Button
          title={t(`${section}.${isSaving ? 'checking' : 'continue'}`)}
          disabled={isSaving || !form.mayContinue}
          aria-busy={isSaving}
          onPress={form.submit}
          fullWidth
        />
      }
    >
      <View style={{ paddingBottom: 12 }}>
        <Inputfield
          {...newPassword}
          label={t(`${section}.password`)}
          placeholder={t(`${section}.typeHere`)}
          value={form.password}
          onChangeText={form.setPassword}
          next={confirmation}
        />
        <StrengthMeter
          password={form.password}
          score={passwordStrength}
          labels={[`${section}.weakPassword`, `${section}.okPassword`, `${section}.strongPassword`]}
        />
      </View>
      <Inputfield
        {...newPassword}
        ref={confirmation}
        label={t(`${section}.confirmPassword`)}
        placeholder={t(`${section}.typeHere`)}
        value={form.confirmation}
        onChangeText={form.setConfirmation}
        isValid={!form.mistake}
        errorMessage={form.mistake}
        returnKeyType="done"
        onSubmitEditing={form.submit}
      />
    </ActivationPage>
  );
}

/** Tips for a good password. Their ticks are decoration, and are green whatever the patient types. */
function Tips() {
  const { t } = useTranslation();
  return (
    <View style={{ gap: 4 }}>
      <Text face="bold" size="small">
        {t(`${section}.passwordTypes`)}
      </Text>
      {(['minCharacters', 'useLetters'] as const).map((tip) => (
        <View key={tip} style={{ flexDirection: 'row', alignItems: 'center', gap: 8 }}>
          <Icon name="check" size={16} color={ThemePalette.success300} />
          <Text size="small">{t(`${section}.${tip}`)}</Text>
        </View>
      ))}
    </View>
  );
}
