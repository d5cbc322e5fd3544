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

/** The support of "orquilo" has one number for Brazil and another one for patients abroad. */
function supportNumber() {
  if (ThemeAssets.appType !== 'orquilo') return environment.messenger;
  const { isBrasil } = selectChosenProfile(store.getState());
  return isBrasil === true ? environment.messengerInBrazil : environment.messengerAbroad;
}

/** Opens a conversation with the support in the messenger. */
export async function openMessenger() {
  const number = supportNumber();
  const isOpen =
    Platform.OS === 'web' ? await openInSheet(webLink(number)) : await openInOtherApp(appLink(number));
  if (!isOpen) showAlert({ title: t('screens:faq.youNeedWhatsInstalled') });
}

/**
 * Opens a conversation with this number in the messenger, or on the messenger's web page if it is not installed.
 * Resolves to false if neither has opened.
 */
export async function openConversation(digits: string): Promise<boolean> {
  if (Platform.OS === 'web') return openInSheet(webLink(digits));
  return (await openInOtherApp(appLink(digits))) || openInOtherApp(webLink(digits));
}
