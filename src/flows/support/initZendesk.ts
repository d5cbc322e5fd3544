import { readSupportProducts } from '@/core/api/support';
import { t } from '@/core/i18n';
import { resetToSupport } from '@/core/navigation';
import { forPatient } from '@/flows/loading/forPatient';
import { showAlert } from '@/platform/alert';
import { store } from '@/store';
import { selectClinicId } from '@/store/slices/chosenClinic';

/** Patients of these clinics are answered first. */
const highPriorityClinicIds = [1062, 1458, 1586, 1434, 420, 4173, 3873, 6439];

type Hints = { produtos: string; altaPrioridade: boolean };

/** Opens the support chat, with what it wants to know of the patient's clinic. */
export async function initZendesk(openSupport: (hints: Hints) => void = resetToSupport) {
  const altaPrioridade = highPriorityClinicIds.includes(Number(selectClinicId(store.getState())));
  const answer = await forPatient(readSupportProducts);
  if (answer.kind === 'overtaken' || (answer.kind === 'unanswered' && answer.isCancelled)) return;
  if (answer.kind === 'unanswered' || answer.kind === 'unauthorized') {
    return showAlert({ title: t('auth:login.connectionProblem') });
  }
  const { saas, redeVelmora, whiteLabel } = (answer.kind === 'accepted' && answer.object) || {};
  const suffix = whiteLabel ? '_whitelabel' : `${saas ? '_saas' : ''}${redeVelmora ? '_rede_velmora' : ''}`;
  openSupport({ produtos: suffix && `produtos${suffix}`, altaPrioridade });
}
