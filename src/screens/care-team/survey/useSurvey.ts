import { useState } from 'react';
import { useAfterSheet } from '@/components/page/useAfterSheet';
import type { Answer } from '@/core/api/answer';
import { saveSurvey } from '@/core/api/primaryCare';
import { reasonOf } from '@/core/api/reasonOf';
import { t } from '@/core/i18n';
import { goHome, useBackGuard, useOnceInFront, useScreen } from '@/core/navigation';
import { noteSurveySent } from '@/flows/care-team/sentSurvey';
import { forPatient, type Overtaken } from '@/flows/loading/forPatient';
import { showAlert } from '@/platform/alert';
import { type Answers, formOf, type Place, placeAt, stepCount } from './answers';

/** The way through the survey: one step after the other, back again, out of it, and to the platform. */
export function useSurvey() {
  const { navigation } = useScreen<'ApsSurvey'>();
  const afterSheet = useAfterSheet();
  const [place, setPlace] = useState<Place>(() => placeAt(1, {}));
  const [stage, setStage] = useState<'answering' | 'saving' | 'saved'>('answering');
  const [sheet, setSheet] = useState<'leave' | 'doubt' | 'success'>();
  const { step, answers } = place;

  const answer = (news: Partial<Answers>) =>
    setPlace((before) => ({ ...before, answers: { ...before.answers, ...news } }));

  function goBack() {
    if (stage === 'saving' || sheet) return;
    if (stage === 'saved') return goHome();
    if (step === 1) return setSheet('leave');
    setPlace(placeAt(step - 1, answers));
  }
  useBackGuard(goBack);

  function askToLeave() {
    if (stage === 'answering') setSheet('leave');
  }

  function interrupt() {
    setSheet(undefined);
    afterSheet(() => navigation.pop());
  }

  const finish = useOnceInFront((reply: Answer<unknown> | Overtaken) => {
    const isSaved = reply.kind === 'accepted';
    setStage(isSaved ? 'saved' : 'answering');
    if (isSaved) setSheet('success');
    else if (reply.kind !== 'overtaken') {
      showAlert({ title: t('home:apsSurvey.erro'), message: reasonOf(reply) });
    }
  });

  async function goOn() {
    if (step < stepCount) return setPlace(placeAt(step + 1, answers));
    const form = formOf(answers);
    if (!form) return;
    setStage('saving');
    const reply = await forPatient((token) => saveSurvey(form, token));
    if (reply.kind === 'accepted') noteSurveySent();
    finish(reply);
  }

  function leaveSaved() {
    setSheet(undefined);
    afterSheet(goHome);
  }

  return {
    place,
    answer,
    isSaving: stage === 'saving',
    goOn,
    goBack,
    askToLeave,
    sheet,
    explain: () => setSheet('doubt'),
    closeSheet: () => setSheet(undefined),
    interrupt,
    leaveSaved,
  };
}
