import { createAction, createReducer } from '@reduxjs/toolkit';
import type { Appointment, Id, QueueEntry } from '@/core/api/types';
import type { RootState } from '../rootReducer';

/** The appointment that the patient has cancelled, as the notice shows it. */
type RescheduleModalData = {
  reasons?: string;
  professionalTypeId?: string;
  professionalTypeLabel?: string;
  professionalGender?: string;
  professionalImg?: string;
  professionalId?: Id;
  descricaoAtendimento?: string;
  paymentMethod?: string;
  noServiceAttendanceInfo?: Appointment | QueueEntry | null;
};

export const setIsRescheduleModalVisible = createAction(
  '@rescheduledModal/SET_IS_VISIBLE',
  (isVisible: boolean) => ({ payload: { isVisible } }),
);
export const setRescheduleModalData = createAction<RescheduleModalData>('@rescheduledModal/SET_DATA');

const initialState: RescheduleModalData & { isVisible: boolean } = {
  isVisible: false,
  reasons: '',
  professionalTypeId: '',
  professionalTypeLabel: '',
  professionalGender: '',
  professionalImg: '',
  professionalId: '',
  descricaoAtendimento: '',
  paymentMethod: '',
  noServiceAttendanceInfo: null,
};

export const rescheduleModalReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(setIsRescheduleModalVisible, (state, { payload }) => {
      state.isVisible = payload.isVisible;
    })
    .addCase(setRescheduleModalData, ({ isVisible }, { payload }) => ({
      isVisible,
      reasons: payload.reasons,
      professionalTypeId: payload.professionalTypeId,
      professionalTypeLabel: payload.professionalTypeLabel,
      professionalGender: payload.professionalGender,
      professionalImg: payload.professionalImg,
      professionalId: payload.professionalId,
      descricaoAtendimento: payload.descricaoAtendimento,
      paymentMethod: payload.paymentMethod,
      noServiceAttendanceInfo: payload.noServiceAttendanceInfo,
    }));
});

export const selectRescheduleModal = (state: RootState) => state.rescheduleModal;
