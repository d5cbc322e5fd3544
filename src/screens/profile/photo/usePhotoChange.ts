import { useState } from 'react';
import { attachmentOf } from '@/components/files/choice/fileRules';
import { waitForDialogToClose } from '@/components/page/waitForDialogToClose';
import { savePhoto } from '@/core/api/patient';
import { t } from '@/core/i18n';
import { forPatient } from '@/flows/loading/forPatient';
import { inOrder } from '@/flows/loading/inOrder';
import { newestRun } from '@/flows/loading/newestRun';
import { showOutsideCall } from '@/flows/loading/showOutsideCall';
import { useIsMounted } from '@/flows/loading/useIsMounted';
import { pickers } from '@/platform/pickers';
import type { PickedFile } from '@/platform/pickers/types';
import { useAppDispatch, useAppSelector } from '@/store';
import { changeProfilePhoto } from '@/store/slices/chosenClinic';
import { selectUserDetails } from '@/store/slices/userDetails';

type Step = 'none' | 'choosing' | 'sending' | 'loading';

/**
 * Counts the uploads of all openings of the form, because a patient who goes back can send another photo before the
 * first one has arrived.
 */
const uploads = newestRun();

/**
 * Takes or picks a new photo and sends it at once. The screen is mounted again for each patient, so a photo that was
 * picked for one is never sent for another.
 */
export function usePhotoChange() {
  const dispatch = useAppDispatch();
  const photo = useAppSelector((state) => selectUserDetails(state).urlFoto);
  const [step, setStep] = useState<Step>('none');
  const isMounted = useIsMounted();

  async function change(source: 'takePhoto' | 'pickPhoto') {
    setStep('none');
    await waitForDialogToClose();
    const file = await pickers[source]().catch(() => 'unreadable' as const);
    if (!file || !isMounted.current) return;
    if (file === 'unreadable') return showError(t('controls:fileUnreadable'));
    setStep('sending');
    const isNewest = uploads.start();
    const answer = await forPatient((token) => inOrder('photo', () => send(file, token)));
    if (answer.kind === 'accepted' && answer.object) {
      dispatch(changeProfilePhoto(answer.object));
      // If the address is the same, the photo is already on the screen and does not load again.
      return setStep(answer.object === photo ? 'none' : 'loading');
    }
    setStep('none');
    if (answer.kind === 'accepted' || answer.kind === 'overtaken' || !isNewest()) return;
    const reason = answer.kind === 'refused' && answer.msg;
    showError(reason || t('auth:personalInformation.uploadError'));
  }

  return {
    photo,
    step,
    openSheet: () => setStep('choosing'),
    closeSheet: () => setStep('none'),
    change,
    endLoading: () => setStep((before) => (before === 'loading' ? 'none' : before)),
  };
}

const showError = (message: string) => showOutsideCall({ title: t('auth:personalInformation.ops'), message });

async function send(file: PickedFile, token: string) {
  const content = await pickers.readFile(file.uri).catch(() => '');
  if (!content) return { kind: 'unreadable' } as const;
  const { conteudoBase64, nomeExtensao } = attachmentOf(file, content);
  return savePhoto({ conteudoBase64, nomeExtensao }, token);
}
