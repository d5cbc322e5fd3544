import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { Text } from '@/components/text/Text';
import { useScreen } from '@/core/navigation';
import { ActivationPage } from '../shell/ActivationPage';
import { useActivation } from '../shell/activation';

const section = 'auth:accountActivation.selectDependents';

/** The dependants who are still to be activated, one after the other. */
export default function SelectDependents() {
  const { t } = useTranslation();
  const { navigation } = useScreen<'SelectDependents'>();
  const { dependents } = useActivation();
  const isDone = dependents.every((dependent) => dependent.isDone);

  return (
    <ActivationPage
      section="selectDependents"
      step={6}
      hasVersion={false}
      heading={t(`${section}.nowWillActiveDependents`)}
      text={t(`${section}.toFinish`)}
      // Whoever comes back here once all are active goes on to the terms.
      foot={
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
