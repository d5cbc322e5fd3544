import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useWindowDimensions } from 'react-native';
import { Button } from '@/components/button/Button';
import { Document } from '@/components/document/Document';
import { Sheet } from '@/components/page/Sheet';
import type { LabExam } from '@/core/api/types';
import { isSafeAddress } from '@/core/environment/isSafeAddress';

type Props = {
  exam?: LabExam;
  isVisible: boolean;
  onClose: () => void;
  /** Returns a new address for the document, because addresses expire. */
  renewAddress: (exam: LabExam) => Promise<string | undefined>;
};

/** Shows the document of a result. */
export function ExamPdf({ exam, isVisible, onClose, renewAddress }: Props) {
  const { t } = useTranslation();
  const { height } = useWindowDimensions();
  const [fresh, setFresh] = useState<string>();
  const address = fresh ?? exam?.pathS3DownloadFile ?? '';

  return (
    <Sheet
      isVisible={isVisible}
      title={exam?.descricaoExame}
      onClose={onClose}
      closesBy="tapBeside"
      footer={
        <Button title={t('home:labExams.labExamsDashboard.examPdfModal.close')} onPress={onClose} fullWidth />
      }
      // On phones, the sheet would scroll instead of the document.
      scrolls={false}
    >
      <Document
        uri={isSafeAddress(address) ? address : ''}
        title={exam?.descricaoExame ?? ''}
        style={{ flexShrink: 1, height: height * 0.6, margin: 16, marginBottom: 0 }}
        renew={async () => exam && setFresh(await renewAddress(exam))}
      />
    </Sheet>
  );
}
