import { t } from '@/core/i18n';
import { currentAppState } from '@/platform/appState';
import type { PushNotice } from '@/platform/push/types';
import { stopRinging } from '@/platform/ringtone';
import { leaveIncomingCall } from '@/screens/call/incoming-call/leaveIncomingCall';
import { showNotification } from '../notices/showNotification';
import { endNativeCalls, ringNatively } from './nativeCall';
import type { PushStep } from './pushSteps';
import { dropWaitingCall, ringOnScreen } from './waitingCall';

/** Takes the steps one after the other. If one fails, the others are skipped. */
export async function takeSteps(steps: PushStep[], onNotification: (notice: PushNotice) => void = () => {}) {
  for (const step of steps) {
    switch (step.kind) {
      case 'endNativeCalls':
        endNativeCalls();
        break;
      case 'dropWaitingCall':
        await dropWaitingCall();
        break;
      case 'leaveCallScreen':
        stopRinging();
        leaveIncomingCall();
        break;
      case 'ringNatively':
        await ringNatively({
          callerName: step.professional,
          professional: step.professional,
          onAnswered() {
            if (currentAppState() !== 'background') return;
            showNotification(undefined, undefined, t('others:index.shareVideo'));
          },
        });
        break;
      case 'ringOnScreen':
        await ringOnScreen(step.data);
        break;
      case 'repeatNotice':
        await showNotification(undefined, step.title, step.body);
        break;
      case 'handOverNotice':
        onNotification(step.notice);
        break;
    }
  }
}
