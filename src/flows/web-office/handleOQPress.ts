import { requestWebOffice, type WebOffice, webOfficeOfBrand } from '@/core/api/partners';
import { t } from '@/core/i18n';
import { isCalled, navigate } from '@/core/navigation';
import { forPatient } from '@/flows/loading/forPatient';
import { showAlert } from '@/platform/alert';
import { openInApp, openOutside } from './openAddress';

type Traits = {
  /** Where a screen doesn't name one, the brand decides. */
  office?: WebOffice;
  opensIn: 'browser' | 'app';
};

/** Takes the patient to the web office, signed in. */
export async function handleOQPress({ office = webOfficeOfBrand, opensIn }: Traits) {
  const answer = await forPatient((token) => requestWebOffice(office, token));
  // A professional may have called meanwhile.
  if (answer.kind === 'overtaken' || isCalled()) return;
  // The start signs her in anew. For some patients this is the only button of the app.
  if (answer.kind === 'unauthorized') return navigate('Splash');
  const notPossible = t('components:professionalTypeList.notPossible');
  if (answer.kind === 'refused') return showAlert({ title: answer.msg || notPossible });

  const address = (answer.kind === 'accepted' && answer.object) || '';
  const isOpen = opensIn === 'browser' ? await openOutside(address) : await openInApp(address);
  if (!isOpen) showAlert({ title: notPossible });
}
