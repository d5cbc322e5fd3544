import { t } from '@/core/i18n';
import { reportsEndOf } from '@/flows/admission/reportsEndOf';
import type { AppPhase } from '@/platform/appState';
import type { PushData, PushMessage, PushNotice } from '@/platform/push/types';

export type PushStep =
  | { kind: 'endNativeCalls' }
  /** Cancels a call that has not opened its screen yet. */
  | { kind: 'dropWaitingCall' }
  /** Stops the ringing and closes the call screen. */
  | { kind: 'leaveCallScreen' }
  | { kind: 'ringNatively'; professional: string }
  | { kind: 'ringOnScreen'; data: PushData }
  /** Posts the notice again, because iOS does not show it while the app is in front. */
  | { kind: 'repeatNotice'; title: string; body: string }
  /** Passes the notice to the `onNotification` of `takeSteps`. */
  | { kind: 'handOverNotice'; notice: PushNotice };

export type Situation = {
  platform: string;
  appState: AppPhase;
  /** Undefined while the app has no screens. */
  focusedRoute?: string;
  /** The attendance whose call screen is open. Calls of other attendances do not ring then, as on a busy phone. */
  attendanceInCall?: string;
  /** The attendance whose call is ringing or about to ring. */
  attendanceRinging?: string;
};

/** The title of the platform's notice about a missed call. It does not depend on the app's language. */
export const missedCallTitle = 'Chamada não atendida';

/** Returns the steps to take for a push message, in order. */
export const stepsFor = (message: PushMessage, situation: Situation): PushStep[] =>
  situation.appState === 'active'
    ? stepsInForeground(message, situation)
    : stepsInBackground(message, situation);

function stepsInBackground({ data, notification }: PushMessage, situation: Situation): PushStep[] {
  const { platform, focusedRoute, attendanceInCall } = situation;
  const attendance = String(data?.idAtendimento ?? attendanceInCall);
  const isBusy = attendanceInCall !== undefined && attendance !== attendanceInCall;
  const isCall = data?.status === 'CHAMADA_ATIVA' && !isBusy;
  const steps: PushStep[] = [];

  if (platform === 'ios') {
    // In the background, the same title in the app's language counts as well.
    const isMissed = [missedCallTitle, t('others:index.callDontAccepted')].includes(
      notification?.title ?? '',
    );
    if (data?.chamadaEncerrada || isMissed) steps.push({ kind: 'endNativeCalls' });
    if (isCall) steps.push({ kind: 'ringNatively', professional: data.nomeProfissional ?? '' });
    return steps;
  }

  if (reportsEndOf(situation.attendanceRinging, data)) {
    steps.push({ kind: 'dropWaitingCall' });
    if (data?.chamadaEncerrada === 'true' && focusedRoute === 'CallManager') {
      steps.push({ kind: 'leaveCallScreen' });
    }
  }
  if (isCall) steps.push({ kind: 'ringOnScreen', data });
  return steps;
}

/** While the app is in front, calls come through the realtime database, so push messages only show notices. */
function stepsInForeground(
  { data, notification }: PushMessage,
  { platform, attendanceRinging }: Situation,
): PushStep[] {
  const steps: PushStep[] = [];
  if (platform !== 'ios') {
    if (reportsEndOf(attendanceRinging, data)) steps.push({ kind: 'dropWaitingCall' });
    if (notification) steps.push({ kind: 'handOverNotice', notice: notification });
    return steps;
  }

  if (!notification) return steps;
  const { title, body } = notification;
  if (notification.data?.chamadaEncerrada || title === missedCallTitle) {
    steps.push({ kind: 'endNativeCalls' });
  }
  if (title && body) steps.push({ kind: 'repeatNotice', title, body });
  else if (isNotice(data?.notification)) steps.push({ kind: 'handOverNotice', notice: data.notification });
  return steps;
}

const isNotice = (value: unknown): value is PushNotice => typeof value === 'object' && value !== null;
