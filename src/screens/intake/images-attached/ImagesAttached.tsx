import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { Thumbnail } from '@/components/files/list/Thumbnail';
import { Inputfield } from '@/components/inputfield/Inputfield';
import { FormPage } from '@/components/page/FormPage';
import { waysEnum } from '@/core/codes/attendance';
import { useScreen } from '@/core/navigation';
import { nextConsultation } from '@/flows/consultation-files/consultationFiles';
import { useAppDispatch } from '@/store';
import { logCustomEvent } from '@/store/analytics';
import { storeAttachment, storeAttachmentOfSchedule } from '@/store/slices/attachments';

const texts = 'home:attendanceAttachment.imagesAttached';

/** Gives picked files their captions and keeps them for the screen that sends them. */
export default function ImagesAttached() {
  const { t } = useTranslation();
  const { navigation, params } = useScreen<'ImagesAttached'>();
  const { items = [], way } = params ?? {};
  const dispatch = useAppDispatch();
  const [captions, setCaptions] = useState<Record<string, string>>({});
  const [isChecked, setIsChecked] = useState(false);

  function goOn() {
    if (way === waysEnum.MEDICINES) logCustomEvent('clique_add_anexo_t');
    if (way === waysEnum.WAITING_ROOM) navigation.navigate('WaitingRoom');
    else if (way === waysEnum.WAITING_ROOM_SCHEDULED) navigation.navigate('WaitingRoomScheduled');
    else navigation.goBack();
  }

  function handleSubmit() {
    setIsChecked(true);
    // The intake's files wait for the queue entry.
    const consultationId = way === waysEnum.MEDICINES ? nextConsultation.id : undefined;
    const files = items.map((item) => ({ ...item, legenda: captions[item.idAnexo], consultationId }));
    if (files.some(({ legenda }) => !legenda)) return;
    const store = way === waysEnum.SCHEDULE_FINISHED ? storeAttachmentOfSchedule : storeAttachment;
    dispatch(store(files));
    goOn();
  }

  return (
    <FormPage
      title={t(`${texts}.filesAttached`)}
      onBack={navigation.goBack}
      foot={
        <>
          <Button title={t(`${texts}.attachFiles`)} onPress={handleSubmit} fullWidth />
          <Button title={t(`${texts}.cancel`)} onPress={navigation.goBack} outline fullWidth />
        </>
      }
    >
      {items.map((item) => {
        const caption = captions[item.idAnexo] ?? '';
        return (
          <View key={item.idAnexo} style={{ flexDirection: 'row', gap: 12 }}>
            <Thumbnail file={item} />
            <Inputfield
              label={t(`${texts}.defineSubtitle`)}
              value={caption}
              onChangeText={(text) => setCaptions((before) => ({ ...before, [item.idAnexo]: text }))}
              isValid={!isChecked || caption !== ''}
              errorMessage={t(`${texts}.mandatoryField`)}
              style={{ flex: 1 }}
            />
          </View>
        );
      })}
    </FormPage>
  );
}
