import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useIsLate } from 'kairu-app-components/shared';
import { useTranslation } from 'react-i18next';
import { SimpleModal } from '@/components/modal/SimpleModal';
import { useAppDispatch, useAppSelector } from '@/store';
import { selectIsSignInUnanswered, selectSignInMessage, signFailure } from '@/store/slices/auth';
import { modalOut, selectIsSignInFailureShown } from '@/store/slices/modal';
import type { LoginNavigation } from './useSignIn';
import { webOffice } from './webOffice';

/** The busy layer must be gone first: iOS shows one of the two at a time. */
const delay = 600;

/** Says why nobody was signed in, here or by a link that led here. */
export function SignInFailure() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const navigation = useNavigation<LoginNavigation>();
  const msg = useAppSelector(selectSignInMessage);
  const isUnanswered = useAppSelector(selectIsSignInUnanswered);
  const isRaised = useAppSelector(selectIsSignInFailureShown);
  const isVisible = useIsLate(useIsFocused() && isRaised, delay);
  const isInactive = msg === 'STATUS_USUARIO_INATIVO';

  function close() {
    dispatch(modalOut());
    // A renewal behind the message may have signed in again whom the platform had refused.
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
