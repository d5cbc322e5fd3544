import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Icon } from '@/assets/kit/Icon';
import { Page } from '@/components/page/Page';
import { Row } from '@/components/page/Row';
import type { ClinicData } from '@/core/api/types';
import { professionalTypesID } from '@/core/codes/professionals';
import { serviceKeys } from '@/core/codes/services';
import { useScreen } from '@/core/navigation';
import { useColors } from '@/core/theme';
import { beginBooking } from '@/flows/booking/beginBooking';
import { useAppDispatch, useAppSelector } from '@/store';
import { logCustomEvent } from '@/store/analytics';
import { selectClinicData } from '@/store/slices/clinicConfig';
import { selectScheduled, storeAttendanceData, storeScheduleData } from '@/store/slices/scheduled';

/** Asks whether the patient wants to choose a professional, or accepts any who is free. */
export default function HasPreference() {
  const { t } = useTranslation();
  const colors = useColors();
  const dispatch = useAppDispatch();
  const { navigation, params } = useScreen<'HasPreference'>();
  const { professionalTypeId, professionalTypeLabel } = useAppSelector(
    (state) => selectScheduled(state).attendanceData,
  );
  const isDoctor = professionalTypeId === professionalTypesID.MED;
  const hasNoPreferenceOption = useAppSelector((state) =>
    canSkipChoice(selectClinicData(state), professionalTypeId),
  );

  // The choices of an abandoned booking must not become part of this one.
  useFocusEffect(
    useCallback(() => {
      beginBooking({ professional: {} });
      dispatch(storeScheduleData({}));
    }, [dispatch]),
  );

  const openNext =
    (screen: 'Schedule' | 'Specialties' | 'Professionals', hasPreference: boolean, event?: string) => () => {
      if (event) logCustomEvent(event);
      dispatch(storeAttendanceData({ hasPreference, professionalTypeId, professionalTypeLabel }));
      navigation.navigate(screen);
    };

  return (
    <Page
      background="light"
      title={professionalTypeLabel}
      onBack={() =>
        params.chooseRedirect ? navigation.goBack() : navigation.replace('Home', { screen: 'BottomTabs' })
      }
      heading={t(
        isDoctor
          ? 'home:newScheduledAttendance.hasPreference.hasPreferenceSpecialty'
          : 'home:newScheduledAttendance.hasPreference.hasPreference',
      )}
      // The hint is only for doctors: patients without a preference see a general practitioner.
      text={isDoctor ? t('home:newScheduledAttendance.hasPreference.inCase') : undefined}
    >
      <View style={{ gap: 12 }}>
        {hasNoPreferenceOption && (
          <Row
            picture={<Icon name="calendarCheck" color={colors.primary[300]} />}
            title={t('home:newScheduledAttendance.hasPreference.noPreference')}
            onPress={openNext('Schedule', false)}
          />
        )}
        {isDoctor && (
          <Row
            picture={<Icon name="search" color={colors.primary[300]} />}
            title={t('home:newScheduledAttendance.hasPreference.searchSpecialty')}
            onPress={openNext('Specialties', true, 'Pac_Especialidade_CliqueEspecialidade')}
          />
        )}
        <Row
          picture={<Icon name="user" color={colors.primary[300]} />}
          title={t('home:newScheduledAttendance.hasPreference.searchName')}
          onPress={openNext('Professionals', true, 'Pac_Especialidade_CliqueProfissional')}
        />
      </View>
    </Page>
  );
}

/**
 * Whether the patient can book without choosing a professional. Clinics offer that for all types with
 * immediate consultations.
 */
const canSkipChoice = (clinic: ClinicData | null | undefined, typeId?: string) =>
  serviceKeys.some((key) => {
    const service = clinic?.[key];
    return service?.id === typeId && service?.atendimentoImediato === true;
  });
