import { Touchable } from 'kairu-app-components/shared';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Icon } from '@/assets/kit/Icon';
import { Button } from '@/components/button/Button';
import { Header } from '@/components/header/Header';
import { FormPage } from '@/components/page/FormPage';
import { ProgressStatus } from '@/components/progress-status/ProgressStatus';
import { Steps } from '@/components/text/ScreenHeading';
import { Text } from '@/components/text/Text';
import { makeStyles, useColors } from '@/core/theme';
import type { TextKey } from '@/locales/types';
import { ApsSurveyLeave } from '../parts/ApsSurveyLeave';
import { ApsSurveyDoubtInfo } from './ApsSurveyDoubtInfo';
import { ApsSurveySteps } from './ApsSurveySteps';
import { ApsSurveySuccess } from './ApsSurveySuccess';
import { isAnswered, stepCount } from './answers';
import { useCatalogues } from './useCatalogues';
import { useSurvey } from './useSurvey';

type StepTexts = Record<'header' | 'title' | 'doubtInfo', TextKey>;

const stepTexts: StepTexts[] = [
  {
    header: 'home:apsSurvey.aboutYou',
    title: 'home:apsSurvey.whatYourProfession',
    doubtInfo: 'home:apsSurvey.toCreateHealthHistory',
  },
  {
    header: 'home:apsSurvey.aboutYou',
    title: 'home:apsSurvey.physicalActivity',
    doubtInfo: 'home:apsSurvey.thePhysicalActivity',
  },
  {
    header: 'home:apsSurvey.aboutHealth',
    title: 'home:apsSurvey.youHaveHealthProblems',
    doubtInfo: 'home:apsSurvey.healthProblems',
  },
  {
    header: 'home:apsSurvey.aboutHabits',
    title: 'home:apsSurvey.youSmoke',
    doubtInfo: 'home:apsSurvey.smokeHabit',
  },
  {
    header: 'home:apsSurvey.aboutMentalHealth',
    title: 'home:apsSurvey.mentalHealthNote',
    doubtInfo: 'home:apsSurvey.mentalHealthInfo',
  },
  {
    header: 'home:apsSurvey.aboutPhysicalHealth',
    title: 'home:apsSurvey.howYouClassify',
    doubtInfo: 'home:apsSurvey.physicalHealthInfo',
  },
];

/** The care team's questions to a new patient, in six steps. */
export default function ApsSurvey() {
  const { t } = useTranslation();
  const styles = useStyles();
  const colors = useColors();
  const { progress, answer, isSaving, sheet, ...actions } = useSurvey();
  const { step } = progress;
  const catalogues = useCatalogues(step);
  /** Whether the patient is dragging the knob of the rating. The page must not scroll meanwhile. */
  const [isMoving, setMoving] = useState(false);
  const texts = stepTexts[step - 1] as StepTexts;

  return (
    <>
      <Steps>
        <FormPage
          // A new key for each step, so that each begins at the top of the page.
          key={step}
          bar={
            <Header
              label={t(texts.header)}
              titleOnLeft
              icon="back"
              handlePress={actions.goBack}
              img={<Icon name="close" />}
              imgLabel={t('home:apsSurvey.apsSurveyLeave.interruptQuestions')}
              handlePressImg={actions.askToLeave}
            />
          }
          progress={
            <ProgressStatus
              // A space, because no word belongs before the number of the step.
              label=" "
              step={step}
              totalSteps={stepCount}
              progress={`${(step / stepCount) * 100}%`}
            />
          }
          isSending={isSaving}
          isScrollLocked={isMoving}
          before={
            <Text role="heading" aria-level={1} face="semiBold">
              {t(texts.title)}
            </Text>
          }
          footer={
            <Button
              title={t(step === stepCount ? 'home:apsSurvey.finish' : 'home:apsSurvey.next')}
              busy={isSaving}
              disabled={!isAnswered(progress)}
              onPress={actions.goToNext}
              fullWidth
            />
          }
        >
          <ApsSurveySteps {...progress} {...catalogues} answer={answer} setMoving={setMoving} />
          <Touchable onPress={actions.explain} style={styles.why}>
            <Text face="bold" style={styles.whyText}>
              {t('home:apsSurvey.whyWeNeed')}
            </Text>
            <Icon name="help" color={colors.primary[300]} />
          </Touchable>
        </FormPage>
      </Steps>
      <ApsSurveyLeave
        visible={sheet === 'leave'}
        setInvisible={actions.closeSheet}
        interrupt={actions.interrupt}
      />
      <ApsSurveyDoubtInfo
        visible={sheet === 'doubt'}
        setInvisible={actions.closeSheet}
        doubtText={t(texts.doubtInfo)}
      />
      <ApsSurveySuccess visible={sheet === 'success'} setInvisible={actions.closeAfterSaving} />
    </>
  );
}

const useStyles = makeStyles((colors) => ({
  why: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44, marginTop: 12 },
  whyText: { flexShrink: 1, color: colors.primary[300] },
}));
