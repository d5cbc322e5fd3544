import { useTranslation } from 'react-i18next';
import { Button } from '../button/Button';
import { Sheet } from '../page/Sheet';
import { Text } from '../text/Text';

type Props = { isVisible: boolean; setInvisible: () => void };

const texts = 'components:finishedCampaignModal';

/** Says that the campaign for recommending the app to friends has ended. */
export function FinishedCampaignModal({ isVisible, setInvisible }: Props) {
  const { t } = useTranslation();
  return (
    <Sheet
      isVisible={isVisible}
      title={t(`${texts}.indicateFriend`)}
      onClose={setInvisible}
      closesBy="tapBeside"
      footer={<Button title={t(`${texts}.ok`)} onPress={setInvisible} fullWidth />}
    >
      <Text>
        {t(`${texts}.promotionEnded`)} <Text face="bold">R$50</Text>!
      </Text>
    </Sheet>
  );
}
