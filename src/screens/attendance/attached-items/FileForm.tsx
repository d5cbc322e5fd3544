import { type Ref, useImperativeHandle, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { FileRow } from '@/components/files/list/FileRow';
import { Inputfield } from '@/components/inputfield/Inputfield';
import { Checkbox } from '@/components/selection/Checkbox';
import type { AttachmentItem } from '@/core/api/types';
import { useForm } from '@/flows/forms/useForm';
import { type Draft, mistakesIn } from './attachedRules';

export type FileFormHandle = {
  /** Returns the file with its details. If a field is invalid, returns undefined and shows the error messages. */
  read: () => AttachmentItem | undefined;
};

type Props = { ref: Ref<FileFormHandle>; item: AttachmentItem; onOpen?: () => void };

const texts = 'components:attachmentInputList';
const emptyForm = { legenda: '', data: '' };

/** The fields that describe one file. */
export function FileForm({ ref, item, onOpen }: Props) {
  const { t } = useTranslation();
  const [isExame, setIsExame] = useState(false);
  const [hasBegunDate, setHasBegunDate] = useState(false);
  const draftOf = ({ legenda, data }: typeof emptyForm): Draft => ({
    legenda,
    isExame,
    data: isExame && hasBegunDate ? data : undefined,
  });
  const { form, check, fieldOf } = useForm(emptyForm, {
    checkedOnce: 'sent',
    marksSuccess: false,
    mistakeIn(field, typed) {
      const mistakes = mistakesIn(draftOf(typed))[field].map((key) => t(key));
      return mistakes.length > 0 ? mistakes.join('. ') : undefined;
    },
  });
  useImperativeHandle(ref, () => ({
    read() {
      if (!check()) return undefined;
      const { legenda, data: dataExame } = draftOf(form);
      return { ...item, legenda, tipoAnexoSibs: isExame ? 'EXAME' : 'OUTROS', dataExame };
    },
  }));

  const date = fieldOf('data');
  const changeDate = (text: string, hasBegun = true) => {
    setHasBegunDate(hasBegun);
    date.onChangeText(text);
  };

  return (
    <View style={{ gap: 16 }}>
      <FileRow file={item} onOpen={onOpen} isLast />
      <Inputfield
        {...fieldOf('legenda')}
        label={t(`${texts}.fileCaption`)}
        placeholder={t(`${texts}.exemplePhoto`)}
        style={{ marginTop: 8 }}
      />
      <Checkbox
        text={t(`${texts}.exam`)}
        value={isExame}
        setValue={(isExam) => {
          setIsExame(isExam);
          changeDate('', false);
        }}
      />
      {isExame && (
        <Inputfield
          {...date}
          onChangeText={(text) => changeDate(text)}
          label={t(`${texts}.fileDate`)}
          placeholder="01/01/2021"
          maskType="date"
          style={{ marginTop: 8 }}
        />
      )}
    </View>
  );
}
