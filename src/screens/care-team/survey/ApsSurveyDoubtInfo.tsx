import { useTranslation } from 'react-i18next';
import { type InfoProps, InfoSheet } from '../parts/InfoSheet';

const texts = 'home:apsSurvey.apsSurveyDoubtInfo';

/** Explains why a question is asked. */
export function ApsSurveyDoubtInfo({ doubtText, ...props }: InfoProps & { doubtText: string }) {
  const { t } = useTranslation();
  return (
    <InfoSheet
      {...props}
      title={t(`${texts}.whyInfo`)}
      text={doubtText}
      button={t(`${texts}.okUnderstand`)}
    />
  );
}
