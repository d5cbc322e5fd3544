import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useIsLate } from 'kairu-app-components/shared';
import { useTranslation } from 'react-i18next';
import { SimpleModal } from '@/components/modal/SimpleModal';
import { useAppDispatch, useAppSelector } from '@/store';
import { selectIsSignInUnanswered, selectSignInMessage, signFailure } from '@/store/slices/auth';
import { modalOut, selectIsSignInFailureShown } from '@/store/slices/modal';
import type { LoginNavigation } from './useSignIn';
import { webOffice } from './webOffice';

/** How long (ms) the busy overlay needs to close. The message waits for it, because iOS shows only one of the two. */
const messageDelay = 600;

/** Shows why a sign-in has failed, whether it started here or with a link. */
export function SignInFailure() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const navigation = useNavigation<LoginNavigation>();
  const msg = useAppSelector(selectSignInMessage);
  const isUnanswered = useAppSelector(selectIsSignInUnanswered);
  const hasFailed = useAppSelector(selectIsSignInFailureShown);
  const isVisible = useIsLate(useIsFocused() && hasFailed, messageDelay);
  const isInactive = msg === 'STATUS_USUARIO_INATIVO';

  function close() {
    dispatch(modalOut());
    // Signs the patient out again. While the message was open, a silent renewal may have signed them in, although the
    // platform had refused them.
    if (msg && !isUnanswered) dispatch(signFailure({ msg }));
    if (!isInactive) return;
    if (webOffice) return webOffice.openLogin();
    navigation.navigate('UserActivation');
  }

  return (
    <SimpleModal
      modalVisible={isVisible}
      modalMessage={t(isInactive ? 'auth:login.activeAccount' : 'auth:login.authFail')}
      subtitle={isInactive ? t('auth:login.notice') : msg}
      onPress={close}
    />
  );
}
