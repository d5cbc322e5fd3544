import type { PushData } from '@/platform/push/types';
import { missedCallTitle } from '../push/pushSteps';

/** A notice that came while the app was in front, or that the patient has opened. */
export type ReportedNotice = { title?: string; data?: PushData; foreground: boolean };

type NoticeStep =
  | { kind: 'postMetric'; callId: string; token?: string }
  | { kind: 'endNativeCalls' }
  /** If the phone is busy with a call, it does not ring, and the steps after this one are skipped. */
  | { kind: 'ringNatively'; professional: string }
  | { kind: 'open'; data: unknown };

/** Returns the steps to take for a notice, in order. */
export function stepsForNotice({ title, data, foreground }: ReportedNotice, platform: string): NoticeStep[] {
  const steps: NoticeStep[] = [];
  if (data?.idChamada) steps.push({ kind: 'postMetric', callId: data.idChamada, token: data.tokenPaciente });
  if (platform === 'ios') {
    if (data?.chamadaEncerrada || title === missedCallTitle) steps.push({ kind: 'endNativeCalls' });
    if (!foreground && data?.action === 'INICIAR_ATENDIMENTO') {
      steps.push({ kind: 'ringNatively', professional: data.nomeProfissional ?? '' });
    }
  }
  // On iOS, `buildIOSNotification` puts the data into `item`.
  if (data) steps.push({ kind: 'open', data: platform === 'ios' ? data.item : data });
  return steps;
}
