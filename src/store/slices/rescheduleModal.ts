import { createAction, createReducer } from '@reduxjs/toolkit';
import type { Appointment, Id, QueueEntry } from '@/core/api/types';
import type { RootState } from '../rootReducer';

/** The consultation that the patient cancels. The sheet that follows is shown above every screen. */
export type RescheduleModalData = {
  /** The text of the patient's reason. Never empty during a cancellation. */
  reasons?: string;
  /** True for a booked appointment, false for a place in the queue. */
  scheduled?: boolean;
  /** Whether the sheet leads back to the previous screen instead of the home screen. */
  goBack?: boolean;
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

export const noCancellation: RescheduleModalData = {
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

const initialState: RescheduleModalData & { isVisible: boolean } = { isVisible: false, ...noCancellation };

export const rescheduleModalReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(setIsRescheduleModalVisible, (state, { payload }) => {
      state.isVisible = payload.isVisible;
    })
    .addCase(setRescheduleModalData, ({ isVisible }, { payload }) => ({
      isVisible,
      reasons: payload.reasons,
      scheduled: payload.scheduled,
      goBack: payload.goBack,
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

/**
 * True from the patient's confirmation until they answer the sheet. Until then, the waiting room stays open, although
 * the patient has left the queue.
 */
export const selectIsCancelling = (state: RootState) => Boolean(state.rescheduleModal.reasons);
