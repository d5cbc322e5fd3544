import { type Tab, TabView } from 'kairu-app-components';
import { useIsLate } from 'kairu-app-components/shared';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { ModalConfirmAppointment } from '@/components/appointment/ModalConfirmAppointment';
import { Header } from '@/components/header/Header';
import { BusySign } from '@/components/loader/BusySign';
import { useIsVersionInBody, VersionFooter } from '@/components/version-footer/VersionFooter';
import type { AppointmentDetails } from '@/core/api/types';
import { ThemeAssets } from '@/core/brand';
import { useScreen } from '@/core/navigation';
import { makeStyles } from '@/core/theme';
import { AppointmentFiles } from './AppointmentFiles';
import { DetailsOQ } from './DetailsOQ';
import { Guidance } from './Guidance';
import { NextDayModal } from './NextDayModal';
import { Payment } from './Payment';
import { useAppointment } from './useAppointment';

/**
 * How long (ms) a loader covers the page at first. After that, the page shows what is known, even if the record
 * is still loading.
 */
const loaderTime = 1000;
/**
 * Delay (ms) before the instructions of a link are cleared. Longer than `loaderTime`, because the page behind the
 * loader still needs them.
 */
const linkResetDelay = 2000;
/** Delay (ms) between the patient's confirmation and the thanks, so that the first sheet has closed by then. */
const sheetDelay = 1000;

const empty: AppointmentDetails = {};

/** One appointment: guidance, payment, files. */
export default function Details() {
  const { t } = useTranslation();
  const styles = useStyles();
  const { navigation, params } = useScreen<'Details'>();
  const { appointment, type, magicCancel, isConfirmSchedule, showAttachments } = params;
  const record = useAppointment(appointment);
  const details = record.value ?? empty;
  const scrollsVersion = useIsVersionInBody();
  const isReady = useIsLate(true, loaderTime);
  const [confirmation, setConfirmation] = useState<'asked' | 'confirmed' | 'closed'>(
    isConfirmSchedule ? 'asked' : 'closed',
  );
  const isThanksVisible = useIsLate(confirmation === 'confirmed', sheetDelay);

  // Clears the instruction of an e-mail link to cancel or confirm the appointment, so that it is followed only once.
  useEffect(() => {
    if (!magicCancel && !isConfirmSchedule) return;
    const timer = setTimeout(
      () => navigation.setParams({ magicCancel: false, isConfirmSchedule: false }),
      linkResetDelay,
    );
    return () => clearTimeout(timer);
  }, [magicCancel, isConfirmSchedule, navigation]);

  const { id, cupom, finalCartao } = details.pagamento ?? {};
  const tabs: Tab[] = [
    {
      name: t('myAppointments:details.guidance'),
      Page: <Guidance type={type} appointment={appointment} record={record} magicCancel={magicCancel} />,
    },
  ];
  if (id || cupom || finalCartao) {
    tabs.push({ name: t('myAppointments:details.payment'), Page: <Payment details={details} /> });
  }
  // A psychologist's files are confidential. "CRP" is the council of psychologists.
  if (appointment.tipoProfissional?.tipoConselho !== 'CRP') {
    tabs.push({
      name: t('myAppointments:details.attachment'),
      Page: <AppointmentFiles type={type} record={record} openAttachments={showAttachments} />,
    });
  }

  return (
    <View style={styles.screen}>
      <Header
        label={t('myAppointments:details.details')}
        titleOnLeft
        icon="back"
        handlePress={navigation.goBack}
      />
      {!isReady ? (
        <BusySign style={styles.waiting} />
      ) : ThemeAssets.appType === 'orquilo' ? (
        <DetailsOQ appointment={appointment} />
      ) : (
        <TabView
          tabs={tabs}
          initialIndex={showAttachments ? tabs.length - 1 : 0}
          tabHeaderContainer={styles.tabs}
        />
      )}
      {!scrollsVersion && (
        <View style={styles.footer}>
          <VersionFooter />
        </View>
      )}
      <NextDayModal
        isVisible={confirmation === 'asked'}
        appointment={appointment}
        record={record}
        close={() => setConfirmation('closed')}
        onConfirmed={() => setConfirmation('confirmed')}
      />
      <ModalConfirmAppointment
        isVisible={isThanksVisible}
        id={details.id}
        close={() => setConfirmation('closed')}
      />
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  screen: { flex: 1, backgroundColor: colors.extra.lightBackground },
  footer: {
    borderTopWidth: 1,
    borderTopColor: colors.neutral[100],
    backgroundColor: colors.common.white,
  },
  tabs: { backgroundColor: colors.common.white },
  waiting: { flex: 1, justifyContent: 'center' },
}));
