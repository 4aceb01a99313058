/*
 * Gives the state shape, actions and selectors for the customer's devices, account holds and
 * sign-in progress. The reducer that fills this state is in the customer's security slice; the
 * account loading needs only the actions from here. Actions carry plain payloads, and the
 * selectors read the security key alone.
 */
import type { ApprovedDevices } from '@frontend/zweb-internal-handlers';
import { createAction, createSelector } from '@reduxjs/toolkit';

type ApprovedDevice = ApprovedDevices['devices'][number];

/** The code of an error after which nobody can say whether the change was made. */
export const OUTCOME_UNKNOWN = 'Unknown outcome';

export interface SecurityState {
  /** Empty while it is not known. */
  currentDeviceId: string;
  /**
   * Kept in the order in which they were delivered. For display, devicesByLastLoginSelector sorts
   * a copy, with a device that has no last_login counted as 0 and so placed at the end.
   */
  approvedDevices: ApprovedDevice[];
  /** As the backend gives them. */
  holds?: unknown;
  /**
   * Both parts are optional, as setSecurityError may be called without either.
   */
  securityError: { message?: string; errorCode?: string };
  isSigningIn: boolean;
}

export interface StateWithSecurity {
  security: SecurityState;
}

export const approveDevice = createAction('SECURITY/APPROVE_DEVICE', (code: string) => ({
  payload: { code },
}));
/**
 * Sent along with each profile load, so a full reload of the account refreshes the devices too.
 */
export const getApprovedDevices = createAction('SECURITY/GET_APPROVED_DEVICES');
/**
 * Takes just these two fields of the answer. Without a current_id the reducer goes back to an
 * empty currentDeviceId and doesn't keep the former one.
 */
export const setApprovedDevices = createAction(
  'SECURITY/SET_APPROVED_DEVICES',
  ({ current_id, devices }: ApprovedDevices) => ({ payload: { current_id, devices } }),
);
/**
 * Takes the device out of the stored list; an id that isn't in it changes nothing.
 */
export const deleteApprovedDevice = createAction(
  'SECURITY/DELETE_APPROVED_DEVICE',
  (deviceId: string) => ({ payload: { deviceId } }),
);
export const removeDevice = createAction(
  'SECURITY/REMOVE_DEVICE',
  (id: string, currentId: string) => ({ payload: { id, currentId } }),
);
export const resendApproval = createAction('SECURITY/RESEND_APPROVAL', (username: string) => ({
  payload: { username },
}));
export const getAccountHolds = createAction('SECURITY/GET_ACCOUNT_HOLDS', (feature: string) => ({
  payload: { feature },
}));
export const setAccountHolds = createAction('SECURITY/SET_ACCOUNT_HOLDS', (holds: unknown) => ({
  payload: { holds },
}));
export const setSecurityError = createAction(
  'SECURITY/SET_SECURITY_ERROR',
  (message?: string, errorCode?: string) => ({ payload: { message, errorCode } }),
);
export const setIsSigningIn = createAction(
  'SECURITY/SET_IS_SIGNING_IN',
  (isSigningIn: boolean) => ({ payload: { isSigningIn } }),
);

export const currentDeviceIdSelector = ({ security }: StateWithSecurity) =>
  security.currentDeviceId;
export const approvedDevicesSelector = ({ security }: StateWithSecurity) =>
  security.approvedDevices;
export const securityErrorSelector = ({ security }: StateWithSecurity) => security.securityError;
/**
 * The type is unknown and the field optional, so a caller has to check the shape before using it.
 */
export const accountHoldsSelector = ({ security }: StateWithSecurity) => security.holds;
export const isSigningInSelector = ({ security }: StateWithSecurity) => security.isSigningIn;

/** The most recent sign-in first. */
export const devicesByLastLoginSelector = createSelector([approvedDevicesSelector], (devices) =>
  [...devices].sort((a, b) => (b.last_login ?? 0) - (a.last_login ?? 0)),
);
