/*
 * Feeds security actions straight to the reducer, without a store, and checks the state or the
 * sorted view of it.
 */
import { setAuthenticated } from '@frontend/monorepo-auth-native-legacy';
import type { UnknownAction } from '@reduxjs/toolkit';
import { securityReducer } from '../../customer/security/securitySlice';
import {
  deleteApprovedDevice,
  devicesByLastLoginSelector,
  setAccountHolds,
  setApprovedDevices,
  setIsSigningIn,
} from './securityActions';

const initial = securityReducer(undefined, { type: 'start' });
/**
 * Applies the actions from left to right, each time from the same initial state.
 */
const after = (...actions: UnknownAction[]) => actions.reduce(securityReducer, initial);
/**
 * The times are in no sorted order, so the stored list and the sorted one can be told apart.
 */
const devices = [5, 9, 7, 1].map((time) => ({ id: `at-${time}`, last_login: time }));
const loaded = setApprovedDevices({ current_id: 'at-9', devices });

test('devices are listed by their last sign-in, while the slice keeps its order', () => {
  // The unknown id must change nothing, while 'at-1' disappears from both lists.
  const security = after(loaded, deleteApprovedDevice('at-1'), deleteApprovedDevice('unknown'));
  const timesOf = (list: { last_login?: number }[]) => list.map(({ last_login }) => last_login);
  expect(timesOf(devicesByLastLoginSelector({ security }))).toEqual([9, 7, 5]);
  expect(timesOf(security.approvedDevices)).toEqual([5, 9, 7]);
});

test('an answer without a current device forgets the former one', () => {
  expect(after(loaded, setApprovedDevices({ devices })).currentDeviceId).toBe('');
});

test('a sign-out leaves nothing of the customer', () => {
  // Each action fills a different field, so the comparison fails if the sign-out leaves one
  // behind.
  const actions = [loaded, setAccountHolds(['hold']), setIsSigningIn(true)];
  expect(after(...actions, setAuthenticated(false))).toEqual(initial);
});
