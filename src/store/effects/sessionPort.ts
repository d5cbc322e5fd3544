import type { Dispatch, MiddlewareAPI } from '@reduxjs/toolkit';
import { isSamePatient } from '@/core/api/isSamePatient';
import type { SessionPort } from '@/core/api/session';
import type { RootState } from '../rootReducer';
import {
  selectIsSessionOver,
  selectIsSignedInByLink,
  sessionEnded,
  signInSetTokenUserOfMultiprofile,
  signInSuccess,
  signInSuccessToken,
} from '../slices/auth';
import {
  chosenClinicc,
  selectChosenProfile,
  selectClinicToken,
  selectPatientId,
} from '../slices/chosenClinic';
import { selectMagicLinkAddress } from '../slices/magicLinks';
import { selectRefreshToken } from '../slices/user';

/** Gives the REST client the session, and stores a renewed one. */
export const sessionPort = ({ getState, dispatch }: MiddlewareAPI<Dispatch, RootState>): SessionPort => ({
  read() {
    const state = getState();
    return {
      token: selectClinicToken(state),
      patientId: selectPatientId(state),
      refreshToken: selectRefreshToken(state),
      isByLink: selectIsSignedInByLink(state),
      link: selectMagicLinkAddress(state),
      isOver: selectIsSessionOver(state),
    };
  },

  storeRenewal(renewal) {
    const { patientId, token } = renewal;
    if (!isSamePatient(selectPatientId(getState()), patientId)) return;
    if (renewal.by === 'refresh') {
      dispatch(chosenClinicc(selectChosenProfile(getState()), token));
      return;
    }
    const { user, profiles } = renewal;
    const result = { token, user, multiUserLength: profiles.length, multiUser: profiles };
    if (renewal.by === 'link') {
      dispatch(signInSetTokenUserOfMultiprofile({ token }));
      dispatch(signInSuccessToken(result));
      dispatch(chosenClinicc(selectChosenProfile(getState()), token));
      return;
    }
    dispatch(signInSuccess(result));
    dispatch(signInSetTokenUserOfMultiprofile({ token }));
    dispatch(chosenClinicc(renewal.profile, token));
  },

  handleEnd({ patientId, msg }) {
    if (isSamePatient(selectPatientId(getState()), patientId)) dispatch(sessionEnded({ msg }));
  },
});
