import { reasonOf } from '@/core/api/reasonOf';
import { saveTriageSection } from '@/core/api/triage';
import type { TriageSection } from '@/core/api/types';
import { t } from '@/core/i18n';
import { forPatient } from '@/flows/loading/forPatient';
import { showOutsideCall } from '@/flows/loading/showOutsideCall';
import { store } from '@/store';
import { selectTriage, storeAccepted } from '@/store/slices/triage';
import { contentOf, unsavedSections } from './sections';

const read = () => selectTriage(store.getState());

const note = (section: TriageSection, content: object | null) =>
  store.dispatch(storeAccepted({ ...read().accepted, [section]: content }));

/** Sends what the triage holds of a section. When it is not accepted, the patient has been told why. */
export async function saveSection(section: TriageSection): Promise<boolean> {
  const triage = read();
  const content = contentOf(section, triage);
  if (!triage.accepted[section]) note(section, null);
  const answer = await forPatient((token) => saveTriageSection(triage.triageToken, section, content, token));
  // Meanwhile another triage may have begun.
  if (answer.kind === 'overtaken' || read().triageToken !== triage.triageToken) return false;
  if (answer.kind === 'accepted') {
    note(section, content);
    return true;
  }
  showOutsideCall({ title: t('home:triage.userData.error'), message: reasonOf(answer) });
  return false;
}

/** Sends whatever the platform lacks, one section after the other, until one is not accepted. */
export async function saveUnsavedSections(): Promise<boolean> {
  for (const section of unsavedSections(read())) {
    if (!(await saveSection(section))) return false;
  }
  return true;
}
