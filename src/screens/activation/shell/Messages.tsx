import { useTranslation } from 'react-i18next';
import { AlertModal } from '@/components/alert-modal/AlertModal';
import type { useBanner } from './useBanner';

/** Shows the messages of `useBanner`. */
export function Messages({ banner, close }: ReturnType<typeof useBanner>) {
  const { t } = useTranslation();
  return (
    <AlertModal
      key={banner.count}
      isVisible={banner.isVisible}
      status={banner.status}
      title={banner.text}
      buttonTitle={t('controls:close')}
      onButtonPress={close}
    />
  );
}
