import { useTranslation } from 'react-i18next';
import { Button } from '@/components/button/Button';
import { Link } from '@/components/link/Link';
import { Sheet } from '@/components/page/Sheet';
import { Text } from '@/components/text/Text';
import { navigate, tabNames } from '@/core/navigation';
import { initZendesk } from '@/flows/support/initZendesk';
import type { Problem } from './useLabExams';

type Props = { problem: Problem; isVisible: boolean; onClose: () => void; onRetry: () => void };

const refusedTexts = 'home:labExams.labExamsDashboard.errorModal';
const brokenTexts = 'home:labExams.labExamsDashboard.errorStatusModal';

const openStartTab = () => navigate('Home', { screen: 'BottomTabs', params: { screen: tabNames.start() } });

/** Opens the start tab below the form, so that the patient gets home when they go back. */
function correctLab() {
  openStartTab();
  navigate('Home', { screen: 'ConnectLabForm' });
}

const contents = {
  refusedByLab: {
    title: `${refusedTexts}.errorToConnect`,
    text: `${refusedTexts}.verifyTheInfo`,
    action: [`${refusedTexts}.speakWithSupport`, initZendesk],
    secondAction: [`${refusedTexts}.correctTheLab`, correctLab],
  },
  notReleased: {
    title: `${refusedTexts}.examsNotAvailable`,
    text: `${refusedTexts}.youCanContact`,
    action: [`${refusedTexts}.verify`, undefined],
    secondAction: [`${refusedTexts}.goBack`, openStartTab],
  },
  brokenConnection: {
    title: `${brokenTexts}.error`,
    text: `${brokenTexts}.tryAgain`,
    action: [`${brokenTexts}.speakSupport`, initZendesk],
    secondAction: [`${brokenTexts}.cancel`, undefined],
  },
} as const;

/** Explains why there are no results, and what the patient can do. */
export function ProblemSheet({ problem, isVisible, onClose, onRetry }: Props) {
  const { t } = useTranslation();
  const { title, text, action, secondAction } = contents[problem];
  const closeThen = (callback?: () => unknown) => () => {
    onClose();
    callback?.();
  };
  return (
    <Sheet
      isVisible={isVisible}
      label={t(title)}
      // The other two problems can only be closed with the buttons at the bottom.
      onClose={problem === 'brokenConnection' ? onClose : undefined}
      closesBy="tapBeside"
      footer={
        <>
          <Button
            title={t(action[0])}
            onPress={closeThen(action[1] ? () => action[1]() : onRetry)}
            fullWidth
          />
          <Link label={t(secondAction[0])} onPress={closeThen(secondAction[1])} />
        </>
      }
    >
      <Text role="heading" face="bold" size="title">
        {t(title)}
      </Text>
      <Text quiet>{t(text)}</Text>
    </Sheet>
  );
}
