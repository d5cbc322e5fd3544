import { Platform } from 'react-native';
import { ThemeAssets } from '@/core/brand';
import { environment } from '@/core/environment';
import { digitsOf } from '@/core/format/digitsOf';
import { t } from '@/core/i18n';
import { openInOtherApp } from '@/flows/web-office/openAddress';
import { showAlert } from '@/platform/alert';
import { openInSheet } from '@/platform/browserSheet';
import { store } from '@/store';
import { selectChosenProfile } from '@/store/slices/chosenClinic';

const appLink = (number: string) => `whatsapp://send?phone=${encodeURIComponent(number)}`;
const webLink = (number: string) => `${environment.whatsappUrl}/send?phone=${digitsOf(number)}`;

/** The support of "orquilo" has another number in Brazil than abroad. */
function supportNumber() {
  if (ThemeAssets.appType !== 'orquilo') return environment.messenger;
  const { isBrasil } = selectChosenProfile(store.getState());
  return isBrasil === true ? environment.messengerInBrazil : environment.messengerAbroad;
}

/** The support, in the messenger on the phone. */
export async function openMessenger() {
  const number = supportNumber();
  const isOpen =
    Platform.OS === 'web' ? await openInSheet(webLink(number)) : await openInOtherApp(appLink(number));
  if (!isOpen) showAlert({ title: t('screens:faq.youNeedWhatsInstalled') });
}

/** Somebody's number in the messenger, or on its web page where it is not installed. False: neither has opened. */
export async function openConversation(digits: string): Promise<boolean> {
  if (Platform.OS === 'web') return openInSheet(webLink(digits));
  return (await openInOtherApp(appLink(digits))) || openInOtherApp(webLink(digits));
}
