import { type NavigationProp, type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import type { RootRoutes } from '@/core/navigation';
import type { AppointmentsTabParams } from '@/core/navigation/routes/appointments';
import { store, useAppSelector } from '@/store';
import { selectAppointments, selectAreAppointmentsLoading } from '@/store/slices/appointments';
import {
  selectAreCompletedAppointmentsLoading,
  selectCompletedAppointments,
} from '@/store/slices/completedAppointments';
import { type Mailed, mailedTarget } from './mailedTarget';

type TabRoutes = { appointments: AppointmentsTabParams | undefined };

const forgotten: AppointmentsTabParams = {
  index: undefined,
  appointmentIdMagicLink: undefined,
  isConfirmSchedule: undefined,
};

/** Opens the appointment that a mailed link names, once, and answers the list to begin with. */
export function useMailedAppointment(): number {
  const navigation = useNavigation<NavigationProp<TabRoutes & RootRoutes>>();
  const { params } = useRoute<RouteProp<TabRoutes>>();
  const [firstPage] = useState(params?.index ?? 0);
  const [mailed, setMailed] = useState<Mailed & { hasBegun: boolean }>();
  const isLoading = useAppSelector((state) =>
    mailed?.index === 1 ? selectAreCompletedAppointmentsLoading(state) : selectAreAppointmentsLoading(state),
  );

  const takeIn = useEffectEvent(
    ({ appointmentIdMagicLink: id, index = 0, isConfirmSchedule }: AppointmentsTabParams) => {
      if (id) setMailed({ id, index, isConfirmSchedule: Boolean(isConfirmSchedule), hasBegun: false });
      // The next tap on the tab begins at its first list.
      navigation.setParams(forgotten);
    },
  );
  useEffect(() => {
    if (params && Object.values(params).some((value) => value !== undefined)) takeIn(params);
  }, [params]);

  // A list from before the link may not know its appointment yet.
  const judge = useEffectEvent(() => {
    if (!mailed) return;
    if (isLoading !== mailed.hasBegun) {
      if (isLoading) return setMailed({ ...mailed, hasBegun: true });
      setMailed(undefined);
      open(mailed);
    }
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: judged anew when a list begins or ends to load.
  useEffect(() => judge(), [mailed, isLoading]);

  function open(link: Mailed) {
    const state = store.getState();
    const lists = { upcoming: selectAppointments(state), completed: selectCompletedAppointments(state) };
    const target = mailedTarget(link, lists);
    if (!target) return;
    const { kind, appointment } = target;
    if (kind === 'rating') {
      const { idAtendimento, nomeProfissional, tipoProfissional } = appointment;
      const appointmentDetail = {
        idAtendimento,
        nomeProfissional,
        professionalTypeLabel: tipoProfissional?.descricao,
      };
      return navigation.navigate('RateUs', { appointmentDetail });
    }
    const why = kind === 'presence' ? { isConfirmSchedule: true } : { magicCancel: true };
    navigation.navigate('MyAppointments', {
      screen: 'Details',
      params: { appointment, type: 'scheduled', ...why },
    });
  }

  return firstPage;
}
