import { type RefObject, useState } from 'react';
import type { ScrollView } from 'react-native';
import { t } from '@/core/i18n';
import { useScreen } from '@/core/navigation';
import { useAppDispatch, useAppSelector } from '@/store';
import { logCustomBrazeEvent } from '@/store/analytics';
import { resetStep, selectQuizAnswers } from '@/store/slices/quiz';
import { profileOf, type QuizAnswer } from './profileOf';

export const lastStep = 5;

/** The `index` of the topic (see `topics`) that offers the quiz. */
const topicOfQuiz = 3;

const tags = 'tags:maternalSupport.quiz';

export function useQuiz(page: RefObject<ScrollView | null>) {
  const { navigation } = useScreen<'Quiz'>();
  const dispatch = useAppDispatch();
  const answers = useAppSelector(selectQuizAnswers);
  const [step, setStep] = useState(1);
  const [result, setResult] = useState<QuizAnswer>();

  const scrollUp = () => page.current?.scrollTo({ y: 0, animated: true });

  function handleAnswers() {
    logCustomBrazeEvent(t(`${tags}.showResult`));
    scrollUp();
    setResult(profileOf(answers));
  }

  /** Leaves the quiz and deletes its answers. The back gesture of the phone does not call this, so it keeps them. */
  function leave() {
    dispatch(resetStep());
    navigation.goBack();
  }

  return {
    step,
    result,
    isAnswered: answers.length >= step,

    goToNext() {
      if (step === lastStep) return handleAnswers();
      if (step > 1) scrollUp();
      logCustomBrazeEvent(t(`${tags}.goToNextQuestion`));
      setStep(step + 1);
    },
    /** For the back button in the top bar. */
    goBack() {
      if (step === 1 || result) return leave();
      logCustomBrazeEvent(t(`${tags}.returnPreviousQuestion`));
      setStep(step - 1);
    },
    /** For the back button beside the progress. */
    goOneStepBack: () => (step === 1 ? leave() : setStep(step - 1)),
    returnToTopic() {
      logCustomBrazeEvent(t(`${tags}.goInitialMenu`));
      dispatch(resetStep());
      navigation.navigate('SupportOptions', { paramKey: topicOfQuiz });
    },
  };
}
