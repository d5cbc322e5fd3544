import { useTranslation } from 'react-i18next';
import { Button } from '../../button/Button';
import { SimpleModal } from '../../modal/SimpleModal';
import { Sheet } from '../../page/Sheet';
import type { useFileChoice } from './useFileChoice';

type Props = ReturnType<typeof useFileChoice>['dialogs'];

const texts = 'components:buttonAttachment';

/** The sheets and messages of `useFileChoice`: where to take the file from, or why it can't be sent. */
export function FileQuestions({ question, close, ...sources }: Props) {
  const { t } = useTranslation();
  return (
    <>
      <Sheet
        isVisible={question === 'source'}
        title={t(`${texts}.whatToDo`)}
        onClose={close}
        footer={
          <>
            <Button title={t(`${texts}.takePicture`)} onPress={sources.takePhoto} fullWidth />
            <Button title={t(`${texts}.import`)} onPress={sources.import} fullWidth outline />
          </>
        }
      />
      <Sheet
        isVisible={question === 'import'}
        title={t(`${texts}.whatImport`)}
        onClose={close}
        footer={
          <>
            <Button title={t(`${texts}.files`)} onPress={sources.pickDocument} fullWidth />
            <Button title={t(`${texts}.gallery`)} onPress={sources.pickPhoto} fullWidth outline />
          </>
        }
      />
      <SimpleModal
        modalVisible={question === 'tooLarge'}
        modalMessage={t(`${texts}.bigFile`)}
        subtitle={t(`${texts}.maxSize`)}
        onPress={close}
      />
      <SimpleModal
        modalVisible={question === 'offline'}
        modalMessage={t(`${texts}.noConnectionTitle`)}
        subtitle={t(`${texts}.noConnectionDescription`)}
        onPress={close}
      />
    </>
  );
}
