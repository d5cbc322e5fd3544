import { useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import type { ScheduledQueueList } from '@/core/api/types';
import { ThemePalette } from '@/core/brand';
import { waysEnum } from '@/core/codes/attendance';
import { getSpecialistLabel } from '@/core/codes/specialistTexts';
import { capitalizeWords } from '@/core/format/capitalizeWords';
import { navigate, type RootRoutes } from '@/core/navigation';
import { isCallStatus, statusOf } from '@/flows/queue/queueEntry';
import { Sheet } from '../page/Sheet';
import { Photo } from '../photo/Photo';

/** The screens that take the parameters of an attendance. */
type NoticeRoute = 'AppointmentGuide' & keyof RootRoutes;

export type ScheduledNoticeProps = {
  visible: boolean;
  /** The consultations that are starting. The notice is about the first one. */
  atendance: ScheduledQueueList;
  /** The screen that opens after `READING_MS`. Null to stay on the current screen. */
  routeName: NoticeRoute | null;
  text: string;
};

/** How long the notice is shown, so that the patient can read it. */
const READING_MS = 4000;

/** Announces that the consultation is about to start, then opens its screen. */
export function ScheduledNotice({ visible, atendance, routeName, text }: ScheduledNoticeProps) {
  const { t } = useTranslation();
  // Shows the consultation for which the notice appeared, even if the list changes.
  const [shown, setShown] = useState({ visible, entry: atendance[0], isOpen: visible });
  if (shown.visible !== visible) {
    setShown({ visible, entry: visible ? atendance[0] : shown.entry, isOpen: visible });
  }

  const [idAttendance, { filaAtendimento: queue = {} } = {}] = shown.entry ?? [];
  const isOpen = shown.isOpen && idAttendance !== undefined;

  const closeAndOpen = useEffectEvent(() => {
    setShown({ ...shown, isOpen: false });
    if (!routeName) return;
    const params = {
      professionalTypeId: queue.idTipoProfissional,
      professionalTypeLabel: getSpecialistLabel(queue.idTipoProfissional),
      professionalSpecialty: queue.especialidadeProfissional,
      professionalName: queue.nomeProfissional,
      imgProfile: queue.fotoProfissional,
      idAttendance,
      way: waysEnum.WAITING_ROOM_SCHEDULED,
    };
    const [, entry = {}] = atendance.find(([id]) => id === idAttendance) ?? [];
    // The professional is already in the call, so the guide is skipped.
    if (isCallStatus(statusOf(entry))) navigate('Home', { screen: 'WaitingRoomScheduled', params });
    else navigate(routeName, params);
  });

  useEffect(() => {
    if (!isOpen) return;
    const reading = setTimeout(closeAndOpen, READING_MS);
    return () => clearTimeout(reading);
  }, [isOpen]);

  const yourSchedule = t('components:slideNotificationModal.yourScheduleWith');
  const isStarting = t('components:slideNotificationModal.isStarting');
  const sentence = `${yourSchedule} ${capitalizeWords(queue.nomeProfissional ?? '')} ${isStarting}`;
  return (
    <Sheet isVisible={isOpen} label={sentence}>
      <View style={styles.row}>
        <Photo source={queue.fotoProfissional} />
        <View style={styles.texts}>
          <Text style={styles.text}>{sentence}</Text>
          <View style={styles.rule} />
          <Text style={[styles.text, styles.lastText]}>{text}</Text>
        </View>
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  texts: { flex: 1 },
  text: {
    fontFamily: ThemePalette.nexaBold,
    fontSize: 17.5,
    lineHeight: 27,
    color: ThemePalette.neutral500,
  },
  rule: { height: StyleSheet.hairlineWidth, marginTop: 5, backgroundColor: ThemePalette.neutral500 },
  lastText: { marginTop: 5 },
});
