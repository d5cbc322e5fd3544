import { useTranslation } from 'react-i18next';
import { SimpleModal } from '@/components/modal/SimpleModal';
import { useAppDispatch, useAppSelector } from '@/store';
import { modalConnectionOut, selectIsConnectionNoticeShown } from '@/store/slices/modalConnection';

/** The message that the next step needs a connection. It can appear on any screen. */
export function ConnectionModal() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  return (
    <SimpleModal
      modalVisible={useAppSelector(selectIsConnectionNoticeShown)}
      modalMessage={t('others:routes.youNeedBeConnected')}
      onPress={() => dispatch(modalConnectionOut())}
    />
  );
}
