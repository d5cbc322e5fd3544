import type { AppointmentList } from '@/core/navigation/routes/appointments';
import { type RootState, useAppSelector } from '@/store';

const slices = {
  scheduled: ({ appointments: { appointments, loading } }: RootState) => [appointments, loading] as const,
  finished: ({ completedAppointments: { completedAppointments, loading } }: RootState) =>
    [completedAppointments, loading] as const,
  canceled: ({ canceledAppointments: { canceledAppointments, loading } }: RootState) =>
    [canceledAppointments, loading] as const,
};

/** A list as the store keeps it. Undefined until it has come for the first time. */
export function useAppointmentList(type: AppointmentList) {
  const list = useAppSelector((state) => slices[type](state)[0]) ?? undefined;
  const isLoading = useAppSelector((state) => slices[type](state)[1]);
  return { list, isLoading };
}
