import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Button } from '@/components/button/Button';
import { Sheet } from '@/components/page/Sheet';
import { RadioList } from '@/components/selection/RadioList';

export type ExamAction = 'download' | 'view';

type Props = { isVisible: boolean; onChosen: (action: ExamAction) => void; onClose: () => void };

const texts = 'home:labExams.labExamsDashboard.downloadOrVisualizationModal';

/** Asks whether to download a result or to view it. Without a choice, it is viewed. */
export function ActionSheet({ isVisible, onChosen, onClose }: Props) {
  const { t } = useTranslation();
  const [action, setAction] = useState<ExamAction>('view');
  const title = t(`${texts}.selectOneOption`);
  return (
    <Sheet
      isVisible={isVisible}
      title={title}
      onClose={onClose}
      closesBy="tapBeside"
      footer={<Button title={t(`${texts}.apply`)} onPress={() => onChosen(action)} fullWidth />}
    >
      <RadioList
        label={title}
        data={[
          { label: t(`${texts}.downloadExams`), value: 'download' },
          { label: t(`${texts}.seeExams`), value: 'view' },
        ]}
        // No option is selected at first, because the positions begin with 1.
        initial={0}
        isRow={false}
        style={{ gap: 24, paddingVertical: 8 }}
        onChosen={({ value }) => setAction(value)}
      />
    </Sheet>
  );
}
