import { type RouteProp, useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent, useState } from 'react';
import {
  type HomeRoutes,
  openScheduledBooking,
  personalDataForm,
  type RootRoutes,
  tabNames,
} from '@/core/navigation';
import { useAppDispatch, useAppSelector } from '@/store';
import { selectClinicServices } from '@/store/slices/clinicConfig';
import { storeAttendanceData } from '@/store/slices/scheduled';
import { type LinkPage, linkPage } from './linkPage';

type ShellNavigation = NativeStackNavigationProp<HomeRoutes & RootRoutes, 'BottomTabs'>;
type Booking = Extract<LinkPage, { kind: 'booking' }>;

/** Takes the patient to the page that a mailed link has named. A link acts once. */
export function useLinkPath() {
  const navigation = useNavigation<ShellNavigation>();
  const { params } = useRoute<RouteProp<HomeRoutes, 'BottomTabs'>>();
  const isInFront = useIsFocused();
  const path = typeof params?.path === 'string' ? params.path : '';
  const [booking, setBooking] = useState<Booking>();
  useBooking(booking, navigation, () => setBooking(undefined));

  const follow = useEffectEvent(() => {
    navigation.setParams({ path: '' });
    const page = linkPage(path);
    switch (page?.kind) {
      case 'booking':
        return setBooking(page);
      case 'appointments':
        return navigation.navigate('BottomTabs', {
          screen: tabNames.appointments(),
          params: page.params,
        });
      case 'personalData':
        return navigation.navigate('Auth', personalDataForm);
    }
  });
  useEffect(() => {
    if (isInFront && path) follow();
  }, [isInFront, path]);
}

/** A booking can begin once the clinic is known to offer it. Until then it waits. */
function useBooking(booking: Booking | undefined, navigation: ShellNavigation, onBegun: () => void) {
  const dispatch = useAppDispatch();
  const services = useAppSelector(selectClinicServices);

  const begin = useEffectEvent(() => {
    const service = services.find(({ id }) => id === booking?.professionalTypeId);
    if (!booking || !service) return;
    onBegun();
    const { servicoAgendamentoManual: isManual, servicAgendamentoAutomatico: isAutomatic } = service;
    const type = { professionalTypeId: service.id, professionalTypeLabel: service.descricao };
    dispatch(storeAttendanceData({ hasPreference: isManual, ...type }));
    openScheduledBooking(isManual, isAutomatic, type, navigation);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: another list may hold the type.
  useEffect(() => begin(), [booking, services]);
}
