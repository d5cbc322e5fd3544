import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { BusySign } from '@/components/loader/BusySign';
import { waysEnum } from '@/core/codes/attendance';
import { preventGoBack, useScreen } from '@/core/navigation';
import { statusOf } from '@/flows/queue/queueEntry';
import { useWaitedEntry } from '@/flows/queue/useWaitedEntry';
import { logCustomEvent } from '@/store/analytics';
import { CancelControl } from '../end/CancelControl';
import { CancelledByClinicNotice } from '../end/CancelledByClinicNotice';
import { CancelledPage } from '../end/CancelledPage';
import { useWaitEnd } from '../end/useWaitEnd';
import { AppointmentGuideCarousel } from './AppointmentGuideCarousel';

/** Tips for the consultation, shown before the waiting room opens. */
export default function AppointmentGuide() {
  const { t } = useTranslation();
  const { navigation, params } = useScreen<'AppointmentGuide'>();
  useEffect(() => preventGoBack(navigation), [navigation]);

  const isScheduled = params.way === waysEnum.WAITING_ROOM_SCHEDULED;
  const idAttendance = isScheduled ? (params.idAttendance ?? '') : undefined;
  const waited = useWaitedEntry(idAttendance);
  const { isCancelledByClinic, isCancelled } = useWaitEnd(waited, { idAttendance, isArriving: true });

  // Replaces the guide with the waiting room. Reuses the home navigator below, if there is one.
  function handleNavigation() {
    if (isScheduled) logCustomEvent('entrar_na_sala_agendado_t');
    navigation.popTo('Home', { screen: isScheduled ? 'WaitingRoomScheduled' : 'WaitingRoom', params });
  }

  const queue = waited.entry.filaAtendimento;
  const status = statusOf(waited.entry);
  if (isCancelled) return <CancelledPage title={t('screens:appointmentGuide.header')} status={status} />;
  return (
    <>
      <AppointmentGuideCarousel navigate={handleNavigation}>
        {isScheduled || queue ? (
          <CancelControl
            queue={queue ?? {}}
            status={status}
            idAttendance={idAttendance}
            inTipsScreen={!params.scheduledNoPreference}
          />
        ) : (
          // The queue entry has not arrived yet. The loader is as high as the `CancelControl` that replaces it.
          <View style={styles.loader}>
            <BusySign size="md" />
          </View>
        )}
      </AppointmentGuideCarousel>
      <CancelledByClinicNotice
        isVisible={isCancelledByClinic}
        queue={queue ?? {}}
        status={status}
        isScheduled={isScheduled}
      />
    </>
  );
}

const styles = StyleSheet.create({
  loader: { alignItems: 'flex-end', justifyContent: 'center', height: 56 },
});
