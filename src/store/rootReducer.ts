import { combineReducers } from '@reduxjs/toolkit';
import { authReducer } from './slices/auth';
import { chosenClinicReducer } from './slices/chosenClinic';
import { clinicConfigReducer } from './slices/clinicConfig';
import { fromMagicLinksReducer } from './slices/fromMagicLinks';
import { magicLinksReducer } from './slices/magicLinks';
import { mfaReducer } from './slices/mfa';
import { modalReducer } from './slices/modal';
import { modalConnectionReducer } from './slices/modalConnection';
import { overlayPermissionReducer } from './slices/overlayPermission';
import { screenLockedReducer } from './slices/screenLocked';
import { userReducer } from './slices/user';
import { userDetailsReducer } from './slices/userDetails';

export const rootReducer = combineReducers({
  auth: authReducer,
  user: userReducer,
  chosenClinic: chosenClinicReducer,
  clinicConfig: clinicConfigReducer,
  overlayPermission: overlayPermissionReducer,
  userDetails: userDetailsReducer,
  mfa: mfaReducer,
  magicLinks: magicLinksReducer,
  fromMagicLinks: fromMagicLinksReducer,
  modal: modalReducer,
  modalConnection: modalConnectionReducer,
  screenLocked: screenLockedReducer,
});

export type RootState = ReturnType<typeof rootReducer>;
