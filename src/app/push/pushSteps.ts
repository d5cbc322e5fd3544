import { t } from '@/core/i18n';
import { tellsEndOf } from '@/flows/admission/tellsEndOf';
import type { AppPhase } from '@/platform/appState';
import type { PushData, PushMessage, PushNotice } from '@/platform/push/types';

export type PushStep =
  | { kind: 'endNativeCalls' }
  /** A call that has not opened its screen yet never will. */
  | { kind: 'dropWaitingCall' }
  /** Stops the ringing and leads home. */
  | { kind: 'leaveCallScreen' }
  | { kind: 'ringNatively'; professional: string }
  | { kind: 'ringOnScreen'; data: PushData }
  /** A system that shows no notice while the app is in front is given one of the app's own. */
  | { kind: 'repeatNotice'; title: string; body: string }
  | { kind: 'handOverNotice'; notice: PushNotice };

export type Situation = {
  platform: string;
  appState: AppPhase;
  /** None while the app has no screens. */
  focusedRoute?: string;
  /** The attendance whose call screen is open: as on a busy phone, no other one rings. */
  attendanceInCall?: string;
  /** The attendance whose call rings, or is about to. */
  attendanceRinging?: string;
};

/** The title under which the platform reports a call that nobody took, whatever the app's language. */
export const missedCallTitle = 'Chamada não atendida';

/** What a push message leads to, in order. */
export const stepsFor = (message: PushMessage, situation: Situation): PushStep[] =>
  situation.appState === 'active' ? stepsInFront(message, situation) : stepsBehind(message, situation);

function stepsBehind({ data, notification }: PushMessage, situation: Situation): PushStep[] {
  const { platform, focusedRoute, attendanceInCall } = situation;
  const attendance = String(data?.idAtendimento ?? attendanceInCall);
  const isBusy = attendanceInCall !== undefined && attendance !== attendanceInCall;
  const isCall = data?.status === 'CHAMADA_ATIVA' && !isBusy;
  const steps: PushStep[] = [];

  if (platform === 'ios') {
    // In the background, a title in the app's language counts as well.
    const isMissed = [missedCallTitle, t('others:index.callDontAccepted')].includes(
      notification?.title ?? '',
    );
    if (data?.chamadaEncerrada || isMissed) steps.push({ kind: 'endNativeCalls' });
    if (isCall) steps.push({ kind: 'ringNatively', professional: data.nomeProfissional ?? '' });
    return steps;
  }

  if (tellsEndOf(situation.attendanceRinging, data)) {
    steps.push({ kind: 'dropWaitingCall' });
    if (data?.chamadaEncerrada === 'true' && focusedRoute === 'CallManager') {
      steps.push({ kind: 'leaveCallScreen' });
    }
  }
  if (isCall) steps.push({ kind: 'ringOnScreen', data });
  return steps;
}

/** In front, the realtime database brings up calls; only notices are shown. */
function stepsInFront(
  { data, notification }: PushMessage,
  { platform, attendanceRinging }: Situation,
): PushStep[] {
  const steps: PushStep[] = [];
  if (platform !== 'ios') {
    if (tellsEndOf(attendanceRinging, data)) steps.push({ kind: 'dropWaitingCall' });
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
