import { useTranslation } from 'react-i18next';
import { Button } from '@/components/button/Button';
import { Sheet } from '@/components/page/Sheet';
import { Text } from '@/components/text/Text';

type Props = { visible: boolean; setInvisible: () => void; interrupt: () => void };

/** Asks the patient whether they really want to stop the survey. */
export function ApsSurveyLeave({ visible, setInvisible, interrupt }: Props) {
  const { t } = useTranslation();
  return (
    <Sheet
      isVisible={visible}
      title={t('home:apsSurvey.apsSurveyLeave.interruptQuestions')}
      footer={
        <>
          <Button
            title={t('home:apsSurvey.apsSurveyLeave.continueAnswering')}
            onPress={setInvisible}
            fullWidth
          />
          <Button
            title={t('home:apsSurvey.apsSurveyLeave.interruptQuestions')}
            onPress={interrupt}
            fullWidth
          />
        </>
      }
    >
      <Text>{t('home:apsSurvey.apsSurveyLeave.doYouReallyWantToInterrupt')}</Text>
    </Sheet>
  );
}
