import { Linking } from 'react-native';
import { environment } from '@/core/environment';
import { t } from '@/core/i18n';
import { showAlert } from '@/platform/alert';
import { store } from '@/store';
import { selectChosenProfile } from '@/store/slices/chosenClinic';

/** The support of "orquilo" answers in a messenger, in Brazil under another number than abroad. */
export async function openMessenger() {
  const { isBrasil } = selectChosenProfile(store.getState());
  const number = isBrasil === true ? environment.messengerInBrazil : environment.messengerAbroad;
  try {
    await Linking.openURL(`whatsapp://send?phone=${encodeURIComponent(number)}`);
  } catch {
    showAlert({ title: t('home:chooseAttendance.callTest.youNeedWhatsInstalled') });
  }
}
