import { useTranslation } from 'react-i18next';
import { type InfoProps, InfoSheet } from '../parts/InfoSheet';

const texts = 'home:apsTeam.apsInfoModal';

/** Explains what a care team is. */
export function ApsInfoModal(props: InfoProps) {
  const { t } = useTranslation();
  return (
    <InfoSheet
      {...props}
      title={t(`${texts}.whatIs`)}
      text={t(`${texts}.itIs`)}
      button={t(`${texts}.okUnderstand`)}
    />
  );
}
