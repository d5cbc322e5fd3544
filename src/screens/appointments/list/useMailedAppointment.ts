import {
  type NavigationProp,
  type RouteProp,
  useIsFocused,
  useNavigation,
  useRoute,
} from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { type RootRoutes, useNavigationEffect } from '@/core/navigation';
import type { AppointmentsTabParams } from '@/core/navigation/routes/appointments';
import { store, useAppSelector } from '@/store';
import { selectAppointments } from '@/store/slices/appointments';
import { selectCompletedAppointments } from '@/store/slices/completedAppointments';
import { type MailedLink, mailedTarget, type Target } from './mailedTarget';

type TabRoutes = { appointments: AppointmentsTabParams | undefined };

/** Names each parameter, because `setParams` keeps those that it is not given. */
const noParams: AppointmentsTabParams = {
  index: undefined,
  appointmentIdMagicLink: undefined,
  isConfirmSchedule: undefined,
};

const listOf = (index?: number) => (index === 1 ? selectCompletedAppointments : selectAppointments);

/** Opens the appointment of a link from an e-mail, once. Returns the index of the list to show first. */
export function useMailedAppointment(): number {
  const navigation = useNavigation<NavigationProp<TabRoutes & RootRoutes>>();
  const { params } = useRoute<RouteProp<TabRoutes>>();
  const [firstPage] = useState(params?.index ?? 0);
  const [link, setLink] = useState<MailedLink & { listBefore: unknown }>();
  const list = useAppSelector(listOf(link?.index));
  const isInFront = useIsFocused();

  const storeLink = useEffectEvent(
    ({ appointmentIdMagicLink: id, index = 0, isConfirmSchedule }: AppointmentsTabParams) => {
      const listBefore = listOf(index)(store.getState());
      if (id) setLink({ id, index, isConfirmSchedule: Boolean(isConfirmSchedule), listBefore });
      // Clears the parameters, so that the next tap on the tab shows its first list.
      navigation.setParams(noParams);
    },
  );
  useEffect(() => {
    if (params && Object.values(params).some((value) => value !== undefined)) storeLink(params);
  }, [params]);

  useNavigationEffect(() => {
    if (!link || !isInFront) return;
    const state = store.getState();
    const lists = { upcoming: selectAppointments(state), completed: selectCompletedAppointments(state) };
    const target = mailedTarget(link, lists);
    // An older list may lack the appointment. The link then waits for the next one, even if a request fails meanwhile.
    if (!target && list === link.listBefore) return;
    setLink(undefined);
    if (target) open(target);
  }, [link, list, isInFront]);

  function open({ kind, appointment }: Target) {
    if (kind === 'rating') {
      const { idAtendimento, nomeProfissional, tipoProfissional } = appointment;
      const appointmentDetail = {
        idAtendimento,
        nomeProfissional,
        professionalTypeLabel: tipoProfissional?.descricao,
      };
      return navigation.navigate('RateUs', { appointmentDetail });
    }
    const action = kind === 'presence' ? { isConfirmSchedule: true } : { magicCancel: true };
    navigation.navigate('MyAppointments', {
      screen: 'Details',
      params: { appointment, type: 'scheduled', ...action },
    });
  }

  return firstPage;
}
