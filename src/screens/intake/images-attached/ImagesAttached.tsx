import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { Thumbnail } from '@/components/files/list/Thumbnail';
import { Inputfield } from '@/components/inputfield/Inputfield';
import { FormPage } from '@/components/page/FormPage';
import { waysEnum } from '@/core/codes/attendance';
import { useScreen } from '@/core/navigation';
import { nextConsultation } from '@/flows/consultation-files/consultationFiles';
import { useForm } from '@/flows/forms/useForm';
import { useAppDispatch } from '@/store';
import { logCustomEvent } from '@/store/analytics';
import { storeAttachment, storeAttachmentOfSchedule } from '@/store/slices/attachments';

const texts = 'home:attendanceAttachment.imagesAttached';

/** Asks for a caption for each picked file, then stores the files for the screen that sends them. */
export default function ImagesAttached() {
  const { t } = useTranslation();
  const { navigation, params } = useScreen<'ImagesAttached'>();
  const { items = [], way } = params ?? {};
  const dispatch = useAppDispatch();
  const {
    form: captions,
    check,
    fieldOf,
  } = useForm<Record<string, string>>(() => Object.fromEntries(items.map(({ idAnexo }) => [idAnexo, ''])), {
    checkedOnce: 'sent',
    marksSuccess: false,
    mistakeIn: (id, typed) => (typed[id] ? undefined : t(`${texts}.mandatoryField`)),
  });

  function openNext() {
    if (way === waysEnum.MEDICINES) logCustomEvent('clique_add_anexo_t');
    if (way === waysEnum.WAITING_ROOM) navigation.navigate('WaitingRoom');
    else if (way === waysEnum.WAITING_ROOM_SCHEDULED) navigation.navigate('WaitingRoomScheduled');
    else navigation.goBack();
  }

  function handleSubmit() {
    if (!check()) return;
    // Files from the intake are sent only after the patient has entered the queue.
    const consultationId = way === waysEnum.MEDICINES ? nextConsultation.id : undefined;
    const files = items.map((item) => ({ ...item, legenda: captions[item.idAnexo], consultationId }));
    const store = way === waysEnum.SCHEDULE_FINISHED ? storeAttachmentOfSchedule : storeAttachment;
    dispatch(store(files));
    openNext();
  }

  return (
    <FormPage
      title={t(`${texts}.filesAttached`)}
      onBack={navigation.goBack}
      footer={
        <>
          <Button title={t(`${texts}.attachFiles`)} onPress={handleSubmit} fullWidth />
          <Button title={t(`${texts}.cancel`)} onPress={navigation.goBack} outline fullWidth />
        </>
      }
    >
      {items.map((item) => (
        <View key={item.idAnexo} style={{ flexDirection: 'row', gap: 12 }}>
          <Thumbnail file={item} />
          <Inputfield {...fieldOf(item.idAnexo)} label={t(`${texts}.defineSubtitle`)} style={{ flex: 1 }} />
        </View>
      ))}
    </FormPage>
  );
}
