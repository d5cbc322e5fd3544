import { watchTaps } from 'kairu-app-components/shared';
import { requestPartnerLink } from '@/core/api/partners';
import { t } from '@/core/i18n';
import { isCalled } from '@/core/navigation';
import { forPatient } from '@/flows/loading/forPatient';
import { showAlert } from '@/platform/alert';
import { openInApp } from './openAddress';

/** Opens a partner's service, with the patient signed in. `setBusy` blocks further taps during the request. */
export async function openPartner(service: 'visit' | 'register', setBusy: (isBusy: boolean) => void) {
  const hasGoneOn = watchTaps();
  setBusy(true);
  const answer = await forPatient((token) => requestPartnerLink(service, token));
  setBusy(false);
  if (answer.kind === 'overtaken' || hasGoneOn() || isCalled()) return;
  if (answer.kind === 'unanswered') return showAlert({ title: t('auth:login.connectionProblem') });
  // The link is used whatever the status of the answer is.
  const address =
    'object' in answer ? (answer.object as { linkMagico?: string } | null)?.linkMagico : undefined;
  if (address) await openInApp(address, { isVelmora: true });
}
