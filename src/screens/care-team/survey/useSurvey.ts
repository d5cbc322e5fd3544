import { useRef, useState } from 'react';
import { useAfterSheet } from '@/components/page/useAfterSheet';
import { type Answer, outageAsNoAnswer, resultOf } from '@/core/api/answer';
import { readSurveyAnswered, saveSurvey } from '@/core/api/primaryCare';
import { reasonOf } from '@/core/api/reasonOf';
import type { ApsSurveyAnswers } from '@/core/api/types';
import { t } from '@/core/i18n';
import { goHome, useBackGuard, useOnceInFront, useScreen } from '@/core/navigation';
import { rememberSurveySent } from '@/flows/care-team/sentSurvey';
import { forPatient, type Overtaken } from '@/flows/loading/forPatient';
import { showAlert } from '@/platform/alert';
import { type Answers, formOf, type Progress, progressAt, stepCount } from './answers';

/** Saves the form once, also when the patient has to try again because the platform's answer was lost. */
function useSaving() {
  /** The last form, if it is not known whether the platform has saved it. */
  const unconfirmed = useRef<string>(undefined);

  return async (form: ApsSurveyAnswers, token: string): Promise<Answer<unknown>> => {
    const sent = JSON.stringify(form);
    // Answers that have changed since then have to be saved in any case.
    if (unconfirmed.current === sent) {
      const check = await readSurveyAnswered(token);
      const isSaved = resultOf(check);
      // Without an answer, nothing is sent, because the form may be saved already. The patient can try again.
      if (isSaved || isSaved === undefined) return check;
    }
    const reply = await saveSurvey(form, token);
    unconfirmed.current = outageAsNoAnswer(reply).kind === 'unanswered' ? sent : undefined;
    return reply;
  };
}

/** The state of the survey, and all that its buttons do. */
export function useSurvey() {
  const { navigation } = useScreen<'ApsSurvey'>();
  const afterSheet = useAfterSheet();
  const save = useSaving();
  const [progress, setProgress] = useState<Progress>(() => progressAt(1, {}));
  const [stage, setStage] = useState<'answering' | 'saving' | 'saved'>('answering');
  const [sheet, setSheet] = useState<'leave' | 'doubt' | 'success'>();
  const { step, answers } = progress;

  const answer = (changes: Partial<Answers>) =>
    setProgress((before) => ({ ...before, answers: { ...before.answers, ...changes } }));

  function goBack() {
    if (stage === 'saving' || sheet) return;
    if (stage === 'saved') return goHome();
    if (step === 1) return setSheet('leave');
    setProgress(progressAt(step - 1, answers));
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

  async function goToNext() {
    if (step < stepCount) return setProgress(progressAt(step + 1, answers));
    const form = formOf(answers);
    if (!form) return;
    setStage('saving');
    const reply = await forPatient((token) => save(form, token));
    if (reply.kind === 'accepted') rememberSurveySent();
    finish(reply);
  }

  function closeAfterSaving() {
    setSheet(undefined);
    afterSheet(goHome);
  }

  return {
    progress,
    answer,
    isSaving: stage === 'saving',
    goToNext,
    goBack,
    askToLeave,
    sheet,
    explain: () => setSheet('doubt'),
    closeSheet: () => setSheet(undefined),
    interrupt,
    closeAfterSaving,
  };
}
