import { useTranslation } from 'react-i18next';
import { CareTeam } from '@/assets/drawings/home';
import { type InfoProps, InfoSheet } from '../parts/InfoSheet';

const texts = 'home:apsSurvey.apsSurveySuccess';

/** The answers have reached the team. */
export function ApsSurveySuccess(props: InfoProps) {
  const { t } = useTranslation();
  return (
    <InfoSheet
      {...props}
      title={t(`${texts}.formFinished`)}
      text={t(`${texts}.nowTheAnswers`)}
      button={t(`${texts}.okUnderstand`)}
      drawing={<CareTeam />}
    />
  );
}
