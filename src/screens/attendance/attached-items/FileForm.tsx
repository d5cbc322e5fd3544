import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { FileRow } from '@/components/files/list/FileRow';
import { Inputfield } from '@/components/inputfield/Inputfield';
import { Checkbox } from '@/components/selection/Checkbox';
import type { AttachmentItem } from '@/core/api/types';
import type { Draft, mistakesIn } from './attachedRules';

type Props = {
  item: AttachmentItem;
  onOpen?: () => void;
  draft: Draft;
  mistakes?: ReturnType<typeof mistakesIn>;
  onChange: (change: Partial<Draft>) => void;
};

const texts = 'components:attachmentInputList';

/** One file, and what the patient says of it. */
export function FileForm({ item, onOpen, draft, mistakes, onChange }: Props) {
  const { t } = useTranslation();
  const told = (keys: NonNullable<Props['mistakes']>['caption' | 'date'] = []) => ({
    isValid: keys.length === 0,
    errorMessage: keys.map((key) => t(key)).join('. '),
  });
  return (
    <View style={{ gap: 16 }}>
      <FileRow file={item} onOpen={onOpen} />
      <Inputfield
        label={t(`${texts}.fileCaption`)}
        placeholder={t(`${texts}.exemplePhoto`)}
        value={draft.legenda}
        onChangeText={(legenda) => onChange({ legenda })}
        {...told(mistakes?.caption)}
      />
      <Checkbox
        text={t(`${texts}.exam`)}
        value={draft.isExame}
        setValue={(isExame) => onChange({ isExame, data: undefined })}
      />
      {draft.isExame && (
        <Inputfield
          label={t(`${texts}.fileDate`)}
          placeholder="01/01/2021"
          maskType="date"
          value={draft.data ?? ''}
          onChangeText={(data) => onChange({ data })}
          {...told(mistakes?.date)}
          style={{ marginTop: 8 }}
        />
      )}
    </View>
  );
}
