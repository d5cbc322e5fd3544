import { ThemeAssets } from '@/core/brand';
import { t } from '@/core/i18n';
import { callRoute, isInCall, navigationRef } from '@/core/navigation';
import { delay } from '@/core/time/delay';
import { currentAppState, watchAppState } from '@/platform/appState';
import { notices } from '@/platform/notices';
import type { PushData } from '@/platform/push/types';
import { longestRinging } from '@/platform/ringtone/longestRinging';
import { crashes } from '@/platform/telemetry';
import { showOverLockScreen, wakeUpApp } from '@/platform/wakeUp';
import { buildNotice } from '../notices/noticeRecord';

/** What a woken app needs until it stands in front. */
const wakeUpTime = 1700;

const callNoticeId = 'incoming-call';

type WaitingCall = {
  data: PushData;
  receivedAt: number;
  /** The call screen that was open then: of an earlier call of the same professional. */
  earlierScreen?: string;
  isDue: boolean;
};
let waiting: WaitingCall | null = null;

/** Wakes the app and opens the incoming-call screen once the app can show it. */
export async function ringOnScreen(data: PushData) {
  const call: WaitingCall = { data, receivedAt: Date.now(), earlierScreen: callRoute()?.key, isDue: false };
  waiting = call;
  showOverLockScreen(true);
  const isAwake = await wakeUpApp().catch(() => false);
  if (!isAwake) await announce(call);
  await delay(wakeUpTime);
  call.isDue = true;
  openWaitingCall();
  // Some makers' phones keep an app behind even if the system says that it may come to the front.
  if (isAwake && currentAppState() !== 'active') await announce(call);
}

/** The attendance whose call rings, or is about to. */
export function attendanceRinging(): string | undefined {
  const route = navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined;
  const { fcmDataMessage } = (route?.params ?? {}) as { fcmDataMessage?: PushData };
  return (waiting?.data ?? fcmDataMessage)?.idAtendimento;
}

async function announce(call: WaitingCall) {
  if (waiting !== call) return;
  await postCallNotice(call.data);
  // The call may have ended while its notice was on the way.
  if (!waiting) removeCallNotice();
}

/**
 * A call that has ended must not open any more, nor ring on. Its notice may have been posted by a process
 * that the system has ended since, and of which nothing else is left.
 */
export async function dropWaitingCall() {
  waiting = null;
  // The room of a call stays there itself.
  if (!isInCall()) showOverLockScreen(false);
  await removeCallNotice();
}

function openWaitingCall() {
  if (!waiting?.isDue) return;
  // She may have found the way into the call by herself.
  const hasEntered = callRoute()?.key !== waiting.earlierScreen && callRoute() !== undefined;
  if (hasEntered || Date.now() - waiting.receivedAt >= longestRinging) {
    dropWaitingCall();
    return;
  }
  if (!navigationRef.isReady() || currentAppState() !== 'active') return;
  const { data } = waiting;
  waiting = null;
  removeCallNotice();
  navigationRef.navigate('CallManager', { fcmDataMessage: data });
}

/** From now on a waiting call opens as soon as there are screens and the app is in front. */
export function watchForScreens() {
  navigationRef.addListener('ready', openWaitingCall);
  watchAppState(openWaitingCall);
}

const postCallNotice = ({ nomeProfissional = '' }: PushData) =>
  notices
    .post({
      ...buildNotice(callNoticeId, ThemeAssets.appName, `${nomeProfissional} ${t('others:index.isCalling')}`),
      playSound: true,
      isIncomingCall: true,
    })
    .catch(crashes.record);

const removeCallNotice = () => notices.remove(callNoticeId).catch(crashes.record);
