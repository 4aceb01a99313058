/*
 * Keeps the approved devices, account holds, last security error and sign-in flag. The security
 * effects feed the first three, and signing out discards everything.
 */
import { isSignOutAction } from '@frontend/monorepo-auth-native-legacy';
import { createReducer } from '@reduxjs/toolkit';
import {
  deleteApprovedDevice,
  type SecurityState,
  setAccountHolds,
  setApprovedDevices,
  setIsSigningIn,
  setSecurityError,
} from '../../base/appLoading';

/**
 * Also the state after sign-out, so nothing of one customer is left for the next. holds is absent
 * until it has been loaded.
 */
const initialState: SecurityState = {
  currentDeviceId: '',
  approvedDevices: [],
  securityError: {},
  isSigningIn: false,
};

export const securityReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(setApprovedDevices, (state, { payload }) => {
      // A missing current id becomes an empty string, keeping the field a string.
      state.currentDeviceId = payload.current_id ?? '';
      state.approvedDevices = payload.devices;
    })
    .addCase(deleteApprovedDevice, (state, { payload }) => {
      // An id that is not in the list changes nothing.
      state.approvedDevices = state.approvedDevices.filter(({ id }) => id !== payload.deviceId);
    })
    .addCase(setAccountHolds, (state, { payload }) => {
      state.holds = payload.holds;
    })
    .addCase(setSecurityError, (state, { payload }) => {
      state.securityError = payload;
    })
    .addCase(setIsSigningIn, (state, { payload }) => {
      state.isSigningIn = payload.isSigningIn;
    })
    .addMatcher(isSignOutAction, () => initialState);
});
