import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { fullSignOut } from '@/flows/sign-out/fullSignOut';
import { logCustomEvent } from '@/store/analytics';
import { Link } from '../link/Link';
import { SimpleModal } from '../modal/SimpleModal';

/** Signs the patient out, after a confirmation. */
export function SignOutLink() {
  const { t } = useTranslation();
  const [isQuestionOpen, setIsQuestionOpen] = useState(false);

  function openQuestion() {
    logCustomEvent('BTN_Perfil_Sair');
    setIsQuestionOpen(true);
  }

  function signOut() {
    setIsQuestionOpen(false);
    if (fullSignOut(['Splash'])) logCustomEvent('clique_sair_t');
  }

  return (
    <>
      <Link label={t('auth:profile.logout')} onPress={openQuestion} />
      <SimpleModal
        modalVisible={isQuestionOpen}
        modalMessage={t('auth:profile.logout')}
        subtitle={t('auth:profile.hasSure')}
        twoButtons
        titleButton1={t('auth:profile.goBack')}
        onPress1={() => setIsQuestionOpen(false)}
        titleButton2={t('auth:profile.goOut')}
        onPress2={signOut}
      />
    </>
  );
}
