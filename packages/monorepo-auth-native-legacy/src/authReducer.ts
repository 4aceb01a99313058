import { type Persisted, persistSlice } from '@frontend/app-core';
import { createAction, createReducer, createSelector, type UnknownAction } from '@reduxjs/toolkit';
import { filter, type Observable } from 'rxjs';

export interface SessionTimes {
  sessionLastExtended: number;
  sessionExpirationTime: number;
}

export type DeviceApprovalStatus = 'pending' | 'approved' | 'failed';

export interface AuthState extends Partial<SessionTimes> {
  authenticated: boolean;
  loggingOut: boolean;
  /** Whether the app has established if a session exists. */
  checkedAuth: boolean;
  disableSessionSharing: boolean;
  checkDeviceApprovalStatus?: DeviceApprovalStatus;
  /** Names the device towards the fraud checks; it lives as long as the session. */
  fdtId?: string;
}

export interface StateWithAuth {
  auth: AuthState & Persisted;
}

export const logout = createAction('AUTH/LOGOUT');
/** The customer has left this device, and the backend may still hold the session. */
export const signOutUnheard = createAction('AUTH/SIGN_OUT_UNHEARD');
export const logoutAll = createAction('AUTH/LOGOUT_ALL');
export const setAuthenticated = createAction(
  'AUTH/SET_AUTHENTICATED',
  (authenticated: boolean, fdtId?: string) => ({ payload: { authenticated, fdtId } }),
);
export const setLoggingOut = createAction<boolean>('AUTH/SET_LOGGING_OUT');
export const loginSuccess = createAction('AUTH/LOGIN_SUCCESS');
export const approveDeviceLongToken = createAction(
  'AUTH/APPROVE_DEVICE_LONG_TOKEN',
  (token: string) => ({ payload: { token } }),
);
export const deviceLongTokenApproved = createAction('AUTH/DEVICE_LONG_TOKEN_APPROVED');
export const setCheckDeviceApprovalStatus = createAction(
  'AUTH/SET_CHECK_DEVICE_APPROVAL_STATUS',
  (status: DeviceApprovalStatus) => ({ payload: { status } }),
);
export const extendSession = createAction('AUTH/EXTEND_SESSION');
export const extendSessionSuccess = createAction(
  'AUTH/EXTEND_SESSION_SUCCESS',
  ({ sessionLastExtended, sessionExpirationTime }: SessionTimes) => ({
    payload: { sessionLastExtended, sessionExpirationTime },
  }),
);
export const extendSessionFailed = createAction('AUTH/EXTEND_SESSION_FAILED');
export const setDisableSessionSharing = createAction(
  'AUTH/SET_DISABLE_SESSION_SHARING',
  (disableSessionSharing: boolean) => ({ payload: { disableSessionSharing } }),
);
/** The start-up check is done; without a session the customer is signed out. */
export const authChecked = createAction<{ hasSession: boolean }>('AUTH/CHECKED');

const initialState: AuthState = {
  authenticated: false,
  loggingOut: false,
  checkedAuth: false,
  disableSessionSharing: false,
};

export const authReducer = persistSlice<AuthState>(
  { key: 'auth', version: 0, fields: ['authenticated', 'disableSessionSharing'] },
  createReducer(initialState, (builder) => {
    builder
      .addCase(setAuthenticated, (state, { payload }) => {
        state.authenticated = payload.authenticated;
        state.fdtId = payload.authenticated ? payload.fdtId : undefined;
        state.checkedAuth = true;
        state.sessionLastExtended = undefined;
        state.sessionExpirationTime = undefined;
      })
      .addCase(authChecked, (state, { payload }) => {
        state.checkedAuth = true;
        if (!payload.hasSession) state.authenticated = false;
      })
      .addCase(setLoggingOut, (state, { payload }) => {
        state.loggingOut = payload;
      })
      .addCase(extendSessionSuccess, (state, { payload }) => {
        Object.assign(state, payload);
      })
      .addCase(setCheckDeviceApprovalStatus, (state, { payload }) => {
        state.checkDeviceApprovalStatus = payload.status;
      })
      .addCase(setDisableSessionSharing, (state, { payload }) => {
        state.disableSessionSharing = payload.disableSessionSharing;
      });
  }),
);

export const authenticatedSelector = (state: StateWithAuth) => state.auth.authenticated;
/** Whether it is known yet if the device holds a session. */
export const checkedAuthSelector = (state: StateWithAuth) => state.auth.checkedAuth;
export const isLoggingOutSelector = (state: StateWithAuth) => state.auth.loggingOut;
export const authRehydratedSelector = (state: StateWithAuth) =>
  state.auth._persist?.rehydrated === true;
export const sessionLastExtendedSelector = (state: StateWithAuth) => state.auth.sessionLastExtended;
export const sessionExpirationTimeSelector = (state: StateWithAuth) =>
  state.auth.sessionExpirationTime;
export const disableSessionSharingSelector = (state: StateWithAuth) =>
  state.auth.disableSessionSharing;
export const signedOutSelector = createSelector(
  [checkedAuthSelector, authenticatedSelector],
  (checkedAuth, authenticated) => checkedAuth && !authenticated,
);

export const isSignOutAction = (action: UnknownAction) =>
  setAuthenticated.match(action) && !action.payload.authenticated;

/** Effects elsewhere stop on this stream, or cancel a running task with it. */
export const filterSignOutAction = (action$: Observable<UnknownAction>) =>
  action$.pipe(filter(isSignOutAction));
