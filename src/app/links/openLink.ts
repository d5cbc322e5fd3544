import { type LinkTarget, linkTarget } from '@/core/api/linkTarget';
import { t } from '@/core/i18n';
import {
  isCalled,
  navigationRef,
  personalDataForm,
  resetToActivation,
  resetToFreshHome,
  resetToLogin,
} from '@/core/navigation';
import { leadOn } from '@/flows/gate/leadOn';
import { offerRetry } from '@/flows/gate/offerRetry';
import { newestRun } from '@/flows/loading/newestRun';
import { selectIsWaiting } from '@/flows/queue/isWaiting';
import { showAlert } from '@/platform/alert';
import { readLaunchLink } from '@/platform/launchLink';
import { crashes, tours } from '@/platform/telemetry';
import { forgetActivation } from '@/screens/activation/shell/activation';
import { store } from '@/store';
import { selectIsSignedIn } from '@/store/slices/auth';
import { selectClinicToken, selectPatientId } from '@/store/slices/chosenClinic';
import { modalOut } from '@/store/slices/modal';
import { resetSignup } from '@/store/slices/signup';
import { getUserDetails } from '@/store/slices/userDetails';
import { readIsWaiting } from '../queue/readIsWaiting';
import { type Arrival, followLink, mayEndSession } from './followLink';
import { isOldLaunch } from './isOldLaunch';
import { isOwnLink } from './isOwnLink';
import { showOpening } from './opening';

let openedAtLaunch: string | null = null;

/** Opens the link that started the app. It is used once: a later start of the screens is no new launch. */
export async function openLaunchLink() {
  const link = await readLaunchLink();
  if (!link || link === openedAtLaunch) return;
  openedAtLaunch = link;
  if (!isOldLaunch()) await openLink(link);
}

/** Leaves the patient where she is when the link is none that the app knows. */
export async function openLink(link: string) {
  if (!isOwnLink(link)) {
    await tours.didHandleURL(link);
    return;
  }
  // Most links end the session first, and with it the call. This one still works when she taps it again.
  if (isCalled()) return;
  const target = linkTarget(link);
  if (!target) return;
  // A tap on a link of somebody else in the family would end her wait, and nobody can see whose it is.
  const endsHerWait = mayEndSession(target) && (selectIsWaiting(store.getState()) || (await readIsWaiting()));
  if (endsHerWait && !(await isMeant(link))) return;
  if (!isCalled()) await follow(link, target);
}

let asked: string | undefined;

/** Whether she wants the link all the same. An impatient second tap asks nothing more. */
async function isMeant(link: string) {
  if (link === asked) return false;
  asked = link;
  const choice = await new Promise<boolean>((answer) =>
    showAlert({
      title: t('controls:linkWhileWaiting'),
      message: t('controls:linkEndsSession'),
      buttons: [
        { text: t('controls:goOnWaiting'), style: 'cancel', onPress: () => answer(false) },
        { text: t('controls:openLink'), style: 'destructive', onPress: () => answer(true) },
      ],
    }),
  );
  asked = undefined;
  return choice;
}

const begin = newestRun();
let underWay: string | undefined;

/** One link at a time: a newer one takes the place of those before it. */
async function follow(link: string, target: LinkTarget) {
  // An impatient second tap would only sign out whom the first one is signing in.
  if (link === underWay) return;
  underWay = link;
  const isNewest = begin();
  // The link itself holds a token.
  crashes.setAttribute('MagicLink', target.kind);

  showOpening({ isBusy: true, message: '' });
  // Nothing may leave the logo over the app.
  const arrival = await followLink(link, target, isNewest).catch((): Arrival => ({ at: 'unreachable' }));
  if (!isNewest()) return;
  underWay = undefined;
  // A call may have come meanwhile.
  if (!isCalled()) {
    lead(arrival, () => follow(link, target));
    // An activation holds a new password. One that goes on still needs it.
    if (arrival.at !== 'samePlace') forgetActivation();
  }
  showOpening({ isBusy: false, message: (arrival.at === 'login' && arrival.message) || '' });
}

function lead(arrival: Arrival, retry: () => void) {
  switch (arrival.at) {
    case 'home':
      return openHome(arrival.page);
    case 'terms':
      return leadOn({ kind: 'terms', clinic: arrival.clinic }, 'link');
    case 'newPassword':
      return navigationRef.navigate('Auth', { screen: 'ChangePassword', params: arrival.params });
    case 'activation':
      // The CPF of a sign-up that was broken off may be somebody else's.
      store.dispatch(resetSignup());
      // It begins anew: below it, the screens of one that was under way would have nothing left to show.
      return resetToActivation('UserActivation');
    case 'login':
      if (selectIsSignedIn(store.getState())) return;
      return openLogin();
    case 'unreachable':
      // The login's own message has no way to try again.
      store.dispatch(modalOut());
      if (!selectIsSignedIn(store.getState())) openLogin();
      return offerRetry(retry);
  }
}

/** A login that is there keeps what was typed. Where there is none, nothing of an activation may stay below it. */
function openLogin() {
  const auth = navigationRef.getRootState()?.routes.find(({ name }) => name === 'Auth');
  const isThere = auth?.state?.routes.some(({ name }) => name === 'Login');
  if (isThere) navigationRef.navigate('Auth', { screen: 'Login' });
  else resetToLogin(['Splash']);
}

function openHome(page: string) {
  const state = store.getState();
  store.dispatch(getUserDetails(selectPatientId(state), selectClinicToken(state)));
  if (page !== 'perfil') return resetToFreshHome({ path: page });

  resetToFreshHome(undefined, 'splash');
  setTimeout(() => {
    // A call may have come meanwhile.
    if (navigationRef.getRootState()?.routes.at(-1)?.name !== 'Home') return;
    navigationRef.navigate('Auth', personalDataForm);
  }, 1000);
}
