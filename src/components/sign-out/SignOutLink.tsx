import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { fullSignOut } from '@/flows/sign-out/fullSignOut';
import { logCustomEvent } from '@/store/analytics';
import { Link } from '../link/Link';
import { SimpleModal } from '../modal/SimpleModal';

/** Signs the patient out, after a confirmation. */
export function SignOutLink() {
  const { t } = useTranslation();
  const [isAsking, setIsAsking] = useState(false);

  function ask() {
    logCustomEvent('BTN_Perfil_Sair');
    setIsAsking(true);
  }

  function signOut() {
    setIsAsking(false);
    if (fullSignOut(['Splash'])) logCustomEvent('clique_sair_t');
  }

  return (
    <>
      <Link label={t('auth:profile.logout')} onPress={ask} />
      <SimpleModal
        modalVisible={isAsking}
        modalMessage={t('auth:profile.logout')}
        subtitle={t('auth:profile.hasSure')}
        twoButtons
        titleButton1={t('auth:profile.goBack')}
        onPress1={() => setIsAsking(false)}
        titleButton2={t('auth:profile.goOut')}
        onPress2={signOut}
      />
    </>
  );
}
