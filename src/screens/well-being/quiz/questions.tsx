import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Choice } from '@/components/selection/Choice';
import { Text } from '@/components/text/Text';
import type { TextKey } from '@/core/i18n';
import { makeStyles } from '@/core/theme';
import { store, useAppDispatch, useAppSelector } from '@/store';
import { selectQuizAnswers, setAnswer } from '@/store/slices/quiz';

const texts = 'screens:oqPartnersContent.maternalOptionsContainer.supportOptions.quiz';

type Props = { number: number; question: TextKey; options: [TextKey, TextKey, TextKey] };

/** One question of the quiz. Shows the answer that the patient has already given, if any. */
function Question({ number, question, options }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const value = useAppSelector((state) => selectQuizAnswers(state)[number - 1]);

  function choose(answer: string) {
    const answers = [...selectQuizAnswers(store.getState())];
    answers[number - 1] = answer;
    dispatch(setAnswer(answers));
  }

  return (
    <View style={styles.question}>
      <Text face="bold" style={styles.text}>
        {t(question)}
      </Text>
      <Choice
        label={t(question)}
        options={options.map((key, index) => ({ label: t(key), value: String(index + 1) }))}
        value={value}
        onChosen={(option) => choose(String(option.value))}
      />
    </View>
  );
}

const optionsOf = <Part extends `${'first' | 'second' | 'third' | 'fourth' | 'fifth'}Question`>(part: Part) =>
  [`${texts}.${part}.phrase1`, `${texts}.${part}.phrase2`, `${texts}.${part}.phrase3`] as [
    TextKey,
    TextKey,
    TextKey,
  ];

export const FirstQuestion = () => (
  <Question
    number={1}
    question={`${texts}.firstQuestion.takeCareBaby`}
    options={optionsOf('firstQuestion')}
  />
);

export const SecondQuestion = () => (
  <Question
    number={2}
    question={`${texts}.secondQuestion.currentlyIs`}
    options={optionsOf('secondQuestion')}
  />
);

export const ThirdQuestion = () => (
  <Question number={3} question={`${texts}.thirdQuestion.inScale`} options={optionsOf('thirdQuestion')} />
);

export const FourthQuestion = () => (
  <Question
    number={4}
    question={`${texts}.fourthQuestion.whenYouThing`}
    options={optionsOf('fourthQuestion')}
  />
);

export const FifthQuestion = () => (
  <Question number={5} question={`${texts}.fifthQuestion.newFaces`} options={optionsOf('fifthQuestion')} />
);

const useStyles = makeStyles((colors) => ({
  question: { gap: 16, paddingTop: 16, borderTopWidth: 1, borderTopColor: colors.neutral[100] },
  text: { color: colors.primary[300] },
}));
