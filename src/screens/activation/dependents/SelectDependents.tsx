import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { Text } from '@/components/text/Text';
import { useScreen } from '@/core/navigation';
import { ActivationPage } from '../shell/ActivationPage';
import { useActivation } from '../shell/activation';
import { progress } from '../shell/progress';

const section = 'auth:accountActivation.selectDependents';

/** Lists the dependants who still have to be activated, one after the other. */
export default function SelectDependents() {
  const { t } = useTranslation();
  const { navigation } = useScreen<'SelectDependents'>();
  const { dependents } = useActivation();
  const isDone = dependents.every((dependent) => dependent.isDone);

  return (
    <ActivationPage
      section="selectDependents"
      step={progress.dependents}
      hasVersion={false}
      heading={t(isDone ? 'controls:dependentsActive' : `${section}.nowWillActiveDependents`)}
      text={t(isDone ? 'controls:dependentsActiveText' : `${section}.toFinish`)}
      // If all dependants are active, the patient has come back from the terms and can return there.
      footer={
        isDone && (
          <Button
            title={t('auth:accountActivation.registerPassword.continue')}
            onPress={() => navigation.navigate('TermsConfirmation')}
            fullWidth
          />
        )
      }
    >
      {!isDone && (
        <View style={{ gap: 12 }}>
          <Text face="bold" style={{ textAlign: 'center' }}>
            {t(`${section}.selectDependent`)}
          </Text>
          {dependents.map(
            ({ token, nome, isDone }, dependentAt) =>
              !isDone && (
                <Button
                  key={token}
                  title={nome || t('auth:accountActivation.selectDependentAccount.dependent')}
                  onPress={() => navigation.navigate('SelectDependentAccount', { dependentAt })}
                  outline
                  fullWidth
                />
              ),
          )}
        </View>
      )}
    </ActivationPage>
  );
}
