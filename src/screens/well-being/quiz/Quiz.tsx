import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { type ScrollView, useWindowDimensions, View } from 'react-native';
import { HalfReadyForWork, MotherInDoubt, NotYetAtWork, ReadyForWork } from '@/assets/drawings/motherhood';
import type { Drawing } from '@/assets/kit/Canvas';
import { Button } from '@/components/button/Button';
import { Page } from '@/components/page/Page';
import { ProgressStatus } from '@/components/progress-status/ProgressStatus';
import { News } from '@/components/text/News';
import { Text } from '@/components/text/Text';
import { ThemePalette } from '@/core/brand';
import type { TextKey } from '@/core/i18n';
import { makeStyles, ThemedSvgImage, useColors } from '@/core/theme';
import type { QuizAnswer } from './profileOf';
import { FifthQuestion, FirstQuestion, FourthQuestion, SecondQuestion, ThirdQuestion } from './questions';
import { lastStep, useQuiz } from './useQuiz';

const texts = 'screens:oqPartnersContent.maternalOptionsContainer.supportOptions.quiz';

const questions = [FirstQuestion, SecondQuestion, ThirdQuestion, FourthQuestion, FifthQuestion];

/** Five questions for a mother who is thinking about going back to work. */
export default function Quiz() {
  const { t } = useTranslation();
  const page = useRef<ScrollView>(null);
  const quiz = useQuiz(page);
  const Question = questions[quiz.step - 1] ?? FirstQuestion;

  return (
    <Page
      title={t(`${texts}.maternalNetwork`)}
      onBack={quiz.goBack}
      heading={t(`${texts}.quiz`)}
      text={t(`${texts}.itsTime`)}
      scrollRef={page}
      progress={
        !quiz.result && (
          <ProgressStatus
            label={t(`${texts}.question`)}
            step={quiz.step}
            totalSteps={lastStep}
            progress={`${(100 * quiz.step) / lastStep}%`}
            chevron
            goBackFunction={quiz.goOneStepBack}
          />
        )
      }
      footer={
        quiz.result ? (
          <Button outline fullWidth title={t(`${texts}.goBack`)} onPress={quiz.returnToTopic} />
        ) : (
          <Button fullWidth title={t(`${texts}.next`)} disabled={!quiz.isAnswered} onPress={quiz.goToNext} />
        )
      }
    >
      {/* Each question replaces the one before, while the focus stays on the button below. */}
      <News aria-live="polite" style={{ gap: 24 }}>
        {quiz.result ? (
          <Result profile={quiz.result} />
        ) : (
          <>
            <Illustration Art={MotherInDoubt} />
            <Question key={quiz.step} />
          </>
        )}
      </News>
    </Page>
  );
}

/** Height of everything that has to be visible without scrolling: bar, progress, question, answers and button. */
const questionHeight = 690;

/**
 * A drawing in the height that the question leaves free. On small phones nothing is left, and there is no drawing.
 */
function Illustration({ Art, minHeight = 0 }: { Art: Drawing; minHeight?: number }) {
  const { height } = useWindowDimensions();
  const artHeight = Math.max(minHeight, Math.min(223, height - questionHeight));
  if (artHeight < 90) return null;
  return (
    <View style={{ alignItems: 'center' }}>
      <ThemedSvgImage svg={<Art height={artHeight} />} />
    </View>
  );
}

type Profile = { Art: Drawing; headline: TextKey; texts: TextKey[] };

const profiles: Record<QuizAnswer, Profile> = {
  1: { Art: ReadyForWork, headline: `${texts}.ready`, texts: [`${texts}.phrase1`] },
  2: { Art: HalfReadyForWork, headline: `${texts}.hum`, texts: [`${texts}.phrase2.1`, `${texts}.phrase2.2`] },
  3: { Art: NotYetAtWork, headline: `${texts}.moreMinutes`, texts: [`${texts}.phrase3`] },
};

function Result({ profile }: { profile: QuizAnswer }) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { secondary } = useColors();
  const { Art, headline, texts: advice } = profiles[profile];
  const color = {
    1: secondary[300],
    2: ThemePalette.orquiloPrimaryDarkColor,
    3: ThemePalette.orquiloPurple,
  }[profile];
  return (
    <>
      <Illustration Art={Art} minHeight={120} />
      <View style={styles.result}>
        <Text style={styles.label}>{t(`${texts}.result`)}</Text>
        <Text role="heading" aria-level={2} face="bold" size="heading" style={{ color }}>
          {t(headline)}
        </Text>
        <Text style={styles.advice}>{advice.map((key) => t(key)).join('\n')}</Text>
      </View>
    </>
  );
}

const useStyles = makeStyles((colors) => ({
  result: { alignItems: 'center', gap: 8 },
  label: { color: colors.primary[300] },
  advice: { alignSelf: 'stretch', fontSize: 18, lineHeight: 26 },
}));
