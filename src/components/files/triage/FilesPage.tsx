import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { AttachedFiles } from '@/assets/drawings/triage';
import { isExamDate } from '@/core/format/isExamDate';
import { makeStyles, ThemedSvgImage } from '@/core/theme';
import type { SliceName } from '@/flows/triage-files/slices';
import { useAppSelector } from '@/store';
import { selectScheduled } from '@/store/slices/scheduled';
import { selectTriage } from '@/store/slices/triage';
import { Inputfield } from '../../inputfield/Inputfield';
import { FormPage } from '../../page/FormPage';
import type { PageProps } from '../../page/Page';
import { Reveal } from '../../page/Reveal';
import { RadioButton } from '../../selection/RadioButton';
import { Text } from '../../text/Text';
import { AttachmentListTriage } from './AttachmentListTriage';
import { ButtonAttachmentTriage } from './ButtonAttachmentTriage';
import { type FileKind, fileKinds, kindLabel } from './fileKinds';

type Props = Pick<PageProps, 'title' | 'bar' | 'onBack' | 'progress' | 'footer' | 'hasVersion'> & {
  slice: SliceName;
  /** The question about the type of the next file. */
  question: string;
};

const texts = 'home:triage.sharedFiles';
type NextFile = { kind?: FileKind; name: string; date: string };
const noFile: NextFile = { name: '', date: '' };

/** The files that a professional should see before or during the consultation. */
export function FilesPage({ slice, question, ...page }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  const select = slice === 'scheduled' ? selectScheduled : selectTriage;
  const hasFiles = useAppSelector((state) => select(state).attachments.length > 0);
  const isUploading = useAppSelector((state) => select(state).attachments.some(({ loading }) => loading));
  const [{ kind, name, date }, setFile] = useState(noFile);
  const [attachedCount, setAttachedCount] = useState(0);
  const change = (field: 'name' | 'date') => (text: string) =>
    setFile((before) => ({ ...before, [field]: text }));

  const isExam = kind === 'Exame';
  const hasDate = isExamDate(date);

  function clearFile() {
    setFile(noFile);
    setAttachedCount((count) => count + 1);
  }

  return (
    <FormPage
      {...page}
      heading={t(`${texts}.anyFilesToShare`)}
      text={t(`${texts}.shareFilesOrPhotos`)}
      before={
        <View style={styles.kinds}>
          <Text face="bold">{question}</Text>
          <RadioButton
            // The new key clears the choice for the next file.
            key={attachedCount}
            unstyled
            label={question}
            data={fileKinds.map((value) => ({ value, label: kindLabel(value) }))}
            selectedRadio={({ value }) => value && setFile((before) => ({ ...before, kind: value }))}
            boxStyle={styles.kind}
          />
        </View>
      }
    >
      <Reveal of={kind}>
        {kind && (
          <View style={styles.next}>
            <Inputfield
              label={t(`${texts}.label`)}
              placeholder={t(`${texts}.placeholder`)}
              value={name}
              onChangeText={change('name')}
            />
            {isExam && (
              <Inputfield
                label={t(`${texts}.examDate`)}
                placeholder={t(`${texts}.placeholderDate`)}
                maskType="date"
                value={date}
                onChangeText={change('date')}
                isValid={date === '' || hasDate}
                success={hasDate}
                errorMessage={t('components:attachmentInputList.invalidDate')}
              />
            )}
            <View style={styles.box}>
              <ThemedSvgImage svg={<AttachedFiles height={96} />} />
              <Text face="bold">{t(`${texts}.${isUploading ? 'waitFiles' : 'selectFile'}`)}</Text>
              <ButtonAttachmentTriage
                title={t(`${texts}.title`)}
                fileName={name}
                type={kind}
                date={isExam ? date : ''}
                scheduled={slice === 'scheduled'}
                disabled={name.trim() === '' || (isExam && !hasDate)}
                onAttached={clearFile}
                style={styles.button}
              />
              <Text quiet size="small">
                {t(`${texts}.maxSize`)}
              </Text>
            </View>
            <Text quiet size="small">
              {t(`${texts}.supportedFormats`)}
            </Text>
          </View>
        )}
      </Reveal>
      {hasFiles && (
        <View style={styles.files}>
          <AttachmentListTriage scheduled={slice === 'scheduled'} />
        </View>
      )}
    </FormPage>
  );
}

const useStyles = makeStyles((colors) => ({
  kinds: { gap: 8 },
  kind: { minHeight: 44 },
  next: { gap: 12 },
  box: {
    alignItems: 'center',
    gap: 8,
    padding: 16,
    borderWidth: 2,
    borderStyle: 'dashed',
    borderColor: colors.neutral[200],
    borderRadius: 8,
  },
  button: { alignSelf: 'center' },
  files: { marginTop: 16 },
}));
