import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { Button } from '@/components/button/Button';
import { Document } from '@/components/document/Document';
import { Sheet } from '@/components/page/Sheet';
import type { LabExam } from '@/core/api/types';

type Props = {
  exam?: LabExam;
  isVisible: boolean;
  onClose: () => void;
  /** Addresses run out. */
  renew: () => Promise<LabExam[]>;
};

/** One result, to be read in the app. */
export function ExamPdf({ exam, isVisible, onClose, renew }: Props) {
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
      foot={
        <Button title={t('home:labExams.labExamsDashboard.examPdfModal.close')} onPress={onClose} fullWidth />
      }
    >
      <Document
        uri={address}
        title={exam?.descricaoExame ?? ''}
        style={[styles.page, { height: height * 0.6 }]}
        onRetry={async () => {
          const next = (await renew()).find(({ code }) => code === exam?.code);
          setFresh(next?.pathS3DownloadFile);
        }}
      />
    </Sheet>
  );
}

const styles = StyleSheet.create({ page: { width: '100%' } });
