import { useEffect } from 'react';
import { firebaseApp } from '@/platform/realtime';
import { useAppDispatch, useAppSelector } from '@/store';
import { selectClinicId, selectPatientId } from '@/store/slices/chosenClinic';
import { selectIsNoShow, setIsNoShow } from '@/store/slices/noShow';

/** Resets `isNoShow` as soon as the platform has cleared its record of the missed call. */
export function useNoShowWatch() {
  const dispatch = useAppDispatch();
  const isNoShow = useAppSelector(selectIsNoShow);
  const clinicId = useAppSelector(selectClinicId);
  const patientId = useAppSelector(selectPatientId);

  useEffect(() => {
    if (!isNoShow || clinicId === undefined || patientId === undefined) return;
    return firebaseApp.watchValue(`noshow/${clinicId}/${patientId}`, (value) => {
      const { dataNoShow } = (value ?? {}) as { dataNoShow?: unknown };
      if (!value || dataNoShow === 0) dispatch(setIsNoShow(false));
    });
  }, [dispatch, isNoShow, clinicId, patientId]);
}
