import { type NavigationProp, type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import type { RootRoutes } from '@/core/navigation';
import type { AppointmentsTabParams } from '@/core/navigation/routes/appointments';
import { store, useAppSelector } from '@/store';
import { selectAppointments } from '@/store/slices/appointments';
import { selectCompletedAppointments } from '@/store/slices/completedAppointments';
import { type Mailed, mailedTarget } from './mailedTarget';

type TabRoutes = { appointments: AppointmentsTabParams | undefined };

const forgotten: AppointmentsTabParams = {
  index: undefined,
  appointmentIdMagicLink: undefined,
  isConfirmSchedule: undefined,
};

const listOf = (index?: number) => (index === 1 ? selectCompletedAppointments : selectAppointments);

/** Opens the appointment that a mailed link names, once, and answers the list to begin with. */
export function useMailedAppointment(): number {
  const navigation = useNavigation<NavigationProp<TabRoutes & RootRoutes>>();
  const { params } = useRoute<RouteProp<TabRoutes>>();
  const [firstPage] = useState(params?.index ?? 0);
  const [mailed, setMailed] = useState<Mailed & { before: unknown }>();
  const list = useAppSelector(listOf(mailed?.index));

  const takeIn = useEffectEvent(
    ({ appointmentIdMagicLink: id, index = 0, isConfirmSchedule }: AppointmentsTabParams) => {
      const before = listOf(index)(store.getState());
      if (id) setMailed({ id, index, isConfirmSchedule: Boolean(isConfirmSchedule), before });
      // The next tap on the tab begins at its first list.
      navigation.setParams(forgotten);
    },
  );
  useEffect(() => {
    if (params && Object.values(params).some((value) => value !== undefined)) takeIn(params);
  }, [params]);

  // A list from before the link may not know its appointment yet. Where the next one is lost, the link waits.
  const judge = useEffectEvent(() => {
    if (!mailed || list === mailed.before) return;
    setMailed(undefined);
    open(mailed);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: judged when a list has come.
  useEffect(() => judge(), [mailed, list]);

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
