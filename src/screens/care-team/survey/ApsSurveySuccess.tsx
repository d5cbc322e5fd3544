import { useTranslation } from 'react-i18next';
import { CareTeam } from '@/assets/drawings/home';
import { type InfoProps, InfoSheet } from '../parts/InfoSheet';

const texts = 'home:apsSurvey.apsSurveySuccess';

/** Confirms that the answers have reached the care team. */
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
