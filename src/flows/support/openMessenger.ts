import { Linking, Platform } from 'react-native';
import { ThemeAssets } from '@/core/brand';
import { environment } from '@/core/environment';
import { t } from '@/core/i18n';
import { showAlert } from '@/platform/alert';
import { openInSheet } from '@/platform/browserSheet';
import { store } from '@/store';
import { selectChosenProfile } from '@/store/slices/chosenClinic';

const appLink = (number: string) => `whatsapp://send?phone=${encodeURIComponent(number)}`;
const webLink = (number: string) => `${environment.whatsappUrl}/send?phone=${number.replace(/[^0-9]/g, '')}`;

/** The support of "orquilo" has another number in Brazil than abroad. */
function supportNumber() {
  if (ThemeAssets.appType !== 'orquilo') return environment.messenger;
  const { isBrasil } = selectChosenProfile(store.getState());
  return isBrasil === true ? environment.messengerInBrazil : environment.messengerAbroad;
}

/** Whether an app has taken the link. Asked beforehand, a phone may say no although one would. */
const opens = (link: string) =>
  Linking.openURL(link).then(
    () => true,
    () => false,
  );

/** The support, in the messenger on the phone. */
export async function openMessenger() {
  const number = supportNumber();
  const isOpen = Platform.OS === 'web' ? await openInSheet(webLink(number)) : await opens(appLink(number));
  if (!isOpen) showAlert({ title: t('screens:faq.youNeedWhatsInstalled') });
}

/** Somebody's number in the messenger, or on its web page where it is not installed. */
export async function openConversation(digits: string) {
  if (Platform.OS === 'web') await openInSheet(webLink(digits));
  else if (!(await opens(appLink(digits)))) await opens(webLink(digits));
}
