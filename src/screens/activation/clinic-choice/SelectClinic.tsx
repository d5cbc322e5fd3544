import { useIsLate } from 'kairu-app-components/shared';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { BusySign } from '@/components/loader/BusySign';
import { ActivationPage } from '../shell/ActivationPage';
import { useWaitingClinics } from '../shell/activation';
import { progress } from '../shell/progress';
import { useBanner } from '../shell/useBanner';
import { useClinicOpening } from '../shell/useClinicOpening';
import { ButtonClinics } from './ButtonClinics';

/** How long (ms) a loader covers the clinic list when the screen opens. */
const loaderTime = 2000;

/** Asks at which clinic the patient wants to activate the account. */
export default function SelectClinic() {
  const { t } = useTranslation();
  const clinics = useWaitingClinics();
  const messages = useBanner();
  const { openClinic, isOpening } = useClinicOpening(messages.showFailure);
  const isReady = useIsLate(true, loaderTime);
  const isBusy = isOpening || !isReady;

  return (
    <ActivationPage
      section="selectClinic"
      step={progress.clinicChoice}
      hasProgress={isReady}
      hasVersion={false}
      messages={messages}
      heading={isBusy ? undefined : t('auth:accountActivation.selectClinic.whatAccount')}
      text={isBusy ? undefined : t('auth:accountActivation.selectClinic.moreAccounts')}
    >
      {isBusy ? (
        <View style={{ flexGrow: 1, justifyContent: 'center' }}>
          <BusySign />
        </View>
      ) : (
        <View style={{ gap: 12 }}>
          {clinics.map((clinic) => (
            <ButtonClinics
              key={clinic.id}
              title={clinic.nome}
              subtitle={clinic.nomePaciente}
              onPress={() => openClinic(clinic)}
            />
          ))}
        </View>
      )}
    </ActivationPage>
  );
}
