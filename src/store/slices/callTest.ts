/*
 * Stores the outcome of a camera, microphone and connection test as four flags. One action writes
 * all four at once, and the selector hands out the whole slice.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import type { RootState } from '../rootReducer';

type CallTestState = {
  activeCamera?: boolean;
  activeMicrophone?: boolean;
  /** Whether the patient has made the call test. */
  haveTest?: boolean;
  goodConnection?: boolean;
};

/**
 * Pass all four values each time: an omitted one is stored as undefined and doesn't keep its
 * earlier value. `callTest(true, true)` therefore sets `haveTest` and `goodConnection` to
 * undefined.
 */
export const callTest = createAction(
  '@callTest/OPEN_CAMERA_MICROPHONE',
  (activeCamera?: boolean, activeMicrophone?: boolean, haveTest?: boolean, goodConnection?: boolean) => ({
    payload: { activeCamera, activeMicrophone, haveTest, goodConnection },
  }),
);

const initialState: CallTestState = {
  activeCamera: true,
  activeMicrophone: true,
  haveTest: false,
  goodConnection: false,
};

export const callTestReducer = createReducer(initialState, (builder) => {
  builder.addCase(callTest, (state, { payload }) => {
    state.activeCamera = payload.activeCamera;
    state.activeMicrophone = payload.activeMicrophone;
    state.haveTest = payload.haveTest;
    state.goodConnection = payload.goodConnection;
  });
});

export const selectCallTest = (state: RootState) => state.callTest;
