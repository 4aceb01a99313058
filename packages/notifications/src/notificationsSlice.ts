/*
 * Holds what the device remembers about push notifications: the permission, the number of refusals
 * and the owner of the token. Three of the actions change this state; checking, granting and
 * registering a token leave it alone and serve as signals to the effects. The state is persisted,
 * so its values count only once notificationsRehydratedSelector is true.
 */
import { type Persisted, persistSlice } from '@frontend/app-core';
import { createAction, createReducer } from '@reduxjs/toolkit';
import {
  doesOSDisplayNativePopup,
  type NotificationPermissionStatus,
} from './notificationsService';

/**
 * Moves from 'nobody' to 'customer' before a token is sent, to 'formerCustomer' when the session
 * is gone, and back to 'nobody' after the release. 'formerCustomer' thus means that a release is
 * still owed.
 */
type DeviceTokenOwner = 'nobody' | 'customer' | 'formerCustomer';

/** All of it belongs to the device, and outlasts a sign-out. */
interface NotificationsState {
  status: NotificationPermissionStatus;
  /**
   * Compared with the system's prompt limit to tell whether another prompt can appear.
   */
  timesDeniedNativePopup: number;
  /** Whose notifications the backend may be sending here. The token itself is never stored. */
  deviceTokenOwner: DeviceTokenOwner;
}

export interface StateWithNotifications {
  notifications: NotificationsState & Persisted;
}

export const setNotificationsPermission = createAction<NotificationPermissionStatus>(
  'NOTIFICATION_PERMISSION/SET',
);
/** Reads what the system allows, without a prompt. */
export const checkNotificationsPermission = createAction('NOTIFICATION_PERMISSION/CHECK');
export const notificationPermissionsGranted = createAction('NOTIFICATION_PERMISSION/GRANTED');
export const incrementTimesDeniedNativePopup = createAction(
  'NOTIFICATION_PERMISSION/INCREMENT_TIMES_DENIED',
);
/**
 * The source names what led to the token, such as 'signIn' or 'tokenRefresh'.
 */
export const registerDeviceToken = createAction(
  'NOTIFICATION_PERMISSION/REGISTER_DEVICE_TOKEN',
  (token: string, source: string) => ({ payload: { token, source } }),
);
export const setDeviceTokenOwner = createAction<DeviceTokenOwner>(
  'NOTIFICATION_PERMISSION/SET_DEVICE_TOKEN_OWNER',
);

/**
 * Also what selectors see before the stored values are loaded.
 */
const initialState: NotificationsState = {
  status: 'NOT_SET',
  timesDeniedNativePopup: 0,
  deviceTokenOwner: 'nobody',
};

export const notificationsReducer = persistSlice<NotificationsState>(
  {
    key: 'notifications',
    version: 0,
    fields: ['status', 'timesDeniedNativePopup', 'deviceTokenOwner'],
  },
  createReducer(initialState, (builder) => {
    // These writes go to an Immer draft; the state in the store itself is not mutated.
    builder
      .addCase(setNotificationsPermission, (state, { payload }) => {
        state.status = payload;
      })
      .addCase(incrementTimesDeniedNativePopup, (state) => {
        state.timesDeniedNativePopup += 1;
      })
      .addCase(setDeviceTokenOwner, (state, { payload }) => {
        state.deviceTokenOwner = payload;
      });
  }),
);

/**
 * False as well while `_persist` is still absent.
 */
export const notificationsRehydratedSelector = (state: StateWithNotifications) =>
  state.notifications._persist?.rehydrated === true;
export const notificationsStatusSelector = (state: StateWithNotifications) =>
  state.notifications.status;
export const isNotificationsEnabled = (state: StateWithNotifications) =>
  notificationsStatusSelector(state) === 'ALLOWED';
export const timesDeniedNativePopupSelector = (state: StateWithNotifications) =>
  state.notifications.timesDeniedNativePopup;
export const deviceTokenOwnerSelector = (state: StateWithNotifications) =>
  state.notifications.deviceTokenOwner;
/**
 * A snoozed or blocked permission is not asked for again here. With a limit of 2, the counts 0 and
 * 1 pass and 2 does not; with a limit of 0, none does.
 */
export const shouldAskForNotificationPermissionSelector = (state: StateWithNotifications) =>
  notificationsStatusSelector(state) === 'NOT_SET' &&
  doesOSDisplayNativePopup(timesDeniedNativePopupSelector(state));
