import { useTranslation } from 'react-i18next';
import { Button } from '@/components/button/Button';
import { Link } from '@/components/link/Link';
import { Sheet } from '@/components/page/Sheet';
import { Text } from '@/components/text/Text';

type Props = { isVisible: boolean; setInvisible: () => void; goForward: () => void };

const texts = 'components:freeAttendanceModal';

/** Tells the patient that a campaign of the clinic makes this consultation free. */
export function FreeAttendanceModal({ isVisible, setInvisible, goForward }: Props) {
  const { t } = useTranslation();
  return (
    <Sheet
      isVisible={isVisible}
      title={t(`${texts}.freeQuery`)}
      onClose={setInvisible}
      closesBy="tapBeside"
      footer={
        <>
          <Button title={t(`${texts}.confirm`)} onPress={goForward} fullWidth />
          <Link label={t(`${texts}.notNow`)} onPress={setInvisible} />
        </>
      }
    >
      <Text>{t(`${texts}.freeQueryNow`)}</Text>
    </Sheet>
  );
}
