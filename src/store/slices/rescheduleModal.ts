import { createAction, createReducer } from '@reduxjs/toolkit';
import type { Appointment, Id, QueueEntry } from '@/core/api/types';
import type { RootState } from '../rootReducer';

/** The consultation that the patient cancels. The sheet that follows lies above every screen. */
export type RescheduleModalData = {
  /** The label of her reason: never empty while a cancellation is under way. */
  reasons?: string;
  /** A booked appointment, not a place in the queue. */
  scheduled?: boolean;
  /** The sheet leads back to the screen before instead of home. */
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

/** From the patient's confirmation to her answer to the sheet: till then she stays in the room that she has left. */
export const selectIsCancelling = (state: RootState) => Boolean(state.rescheduleModal.reasons);
