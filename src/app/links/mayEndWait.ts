import { t } from '@/core/i18n';
import { isCalled } from '@/core/navigation';
import { selectIsWaiting } from '@/flows/queue/isWaiting';
import { showAlert } from '@/platform/alert';
import { store } from '@/store';
import { readIsWaiting } from '../queue/readIsWaiting';

const isWaiting = () => selectIsWaiting(store.getState());

/**
 * Whether a link may end the session, and with it the patient's wait for a professional. Links don't show whose they
 * are, and this one may be for another family member. Therefore a patient who is waiting decides.
 */
export async function mayEndWait(): Promise<boolean> {
  // The patient may enter the queue while the database is being asked.
  const mustAsk = isWaiting() || (await readIsWaiting()) || isWaiting();
  // The professional may call meanwhile. The question must not cover the call, nor the link end it.
  if (mustAsk && !isCalled() && !(await confirm())) return false;
  return !isCalled();
}

const confirm = () =>
  new Promise<boolean>((answer) =>
    showAlert({
      title: t('controls:linkWhileWaiting'),
      message: t('controls:linkEndsSession'),
      buttons: [
        { text: t('controls:goOnWaiting'), style: 'cancel', onPress: () => answer(false) },
        { text: t('controls:openLink'), style: 'destructive', onPress: () => answer(true) },
      ],
    }),
  );
