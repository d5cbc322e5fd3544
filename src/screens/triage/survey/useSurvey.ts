import { useEffect, useState } from 'react';
import { saveTriageSection } from '@/core/api/triage';
import { t } from '@/core/i18n';
import { preventGoBack, useOnceInFront, useScreen } from '@/core/navigation';
import { forPatient } from '@/flows/loading/forPatient';
import { showAlert } from '@/platform/alert';
import { store, useAppDispatch } from '@/store';
import { selectTriage, storeSentNps } from '@/store/slices/triage';

export function useSurvey() {
  const { navigation, params } = useScreen<'SatisfactionSurvey'>();
  const dispatch = useAppDispatch();
  const [nota, setNota] = useState(0);
  const [comentario, setComentario] = useState('');
  const [isSending, setIsSending] = useState(false);

  useEffect(() => preventGoBack(navigation), [navigation]);

  function leave() {
    if (params.fromWaitingRoom) {
      navigation.navigate('Home', { screen: 'WaitingRoom', params: { fromWaitingRoom: true } });
    } else navigation.navigate('Home', { screen: 'TriageSuccess' });
  }

  /** Closes the survey without an answer. The waiting room offers it again. */
  function skip() {
    dispatch(storeSentNps(false));
    leave();
  }

  // A call may have covered the survey, and the patient may have declined it.
  const finish = useOnceInFront((isSent: boolean) => {
    if (isSent) return leave();
    showAlert({
      title: t('home:triage.satisfactionSurvey.error'),
      message: t('home:triage.satisfactionSurvey.errorSendTriage'),
    });
  });

  async function handleSendSurvey() {
    setIsSending(true);
    const { triageToken } = selectTriage(store.getState());
    const answer = await forPatient((token) =>
      saveTriageSection(triageToken, 'NPS_TRIAGEM', { comentario, nota }, token),
    );
    setIsSending(false);
    // Ignores the answer if another patient is in use or another triage has begun.
    if (answer.kind === 'overtaken' || triageToken !== selectTriage(store.getState()).triageToken) return;
    const isSent = answer.kind === 'accepted';
    if (isSent) dispatch(storeSentNps(true));
    finish(isSent);
  }

  return { nota, setNota, setComentario, isSending, handleSendSurvey, skip };
}
