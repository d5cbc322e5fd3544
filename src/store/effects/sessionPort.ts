import type { Dispatch, MiddlewareAPI } from '@reduxjs/toolkit';
import { isPatient } from '@/core/api/isPatient';
import type { SessionPort } from '@/core/api/session';
import type { RootState } from '../rootReducer';
import {
  selectAccountToken,
  selectIsSignedInByLink,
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
import { selectProfiles, selectRefreshToken } from '../slices/user';

/** What the REST client may know of the session, and how it hands a renewed one back. */
export const sessionPort = ({ getState, dispatch }: MiddlewareAPI<Dispatch, RootState>): SessionPort => ({
  read() {
    const state = getState();
    const patientId = selectPatientId(state);
    return {
      token: selectClinicToken(state),
      patientId,
      refreshToken: selectRefreshToken(state),
      // The account's token speaks for the login, whichever of its patients it was given for.
      otherTokens: selectProfiles(state)
        .filter(({ usuario }) => !isPatient(usuario?.paciente?.id, patientId))
        .map(({ token }) => token)
        .filter((token) => token !== selectAccountToken(state)),
      isByLink: selectIsSignedInByLink(state),
      link: selectMagicLinkAddress(state),
    };
  },

  renewed(renewal) {
    const { patientId, token } = renewal;
    if (!isPatient(selectPatientId(getState()), patientId)) return;
    if (renewal.by === 'refresh') {
      dispatch(chosenClinicc(selectChosenProfile(getState()), token));
      return;
    }
    const { user, profiles } = renewal;
    const result = { token, user, multiUserLength: profiles.length, multiUser: profiles };
    if (renewal.by === 'link') {
      dispatch(signInSetTokenUserOfMultiprofile({ token }));
      dispatch(signInSuccessToken(result));
      return;
    }
    dispatch(signInSuccess(result));
    dispatch(signInSetTokenUserOfMultiprofile({ token }));
    dispatch(chosenClinicc(renewal.profile, token));
  },
});
