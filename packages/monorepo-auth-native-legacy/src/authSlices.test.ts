import { combineReducers, type UnknownAction } from '@reduxjs/toolkit';
import {
  authChecked,
  authenticationEncryptedReducer,
  authReducer,
  isAuthenticatedSelector,
  logout,
  setAuthenticated,
  setCsrfAuthToken,
  signedOutSelector,
} from '.';

const reducer = combineReducers({
  auth: authReducer,
  authenticationEncrypted: authenticationEncryptedReducer,
});

const signIn = [setAuthenticated(true), setCsrfAuthToken('token')];

test.each<[string, UnknownAction[], 'in' | 'out' | 'neither']>([
  ['nothing', [], 'neither'],
  ['a start without a session', [authChecked({ hasSession: false })], 'out'],
  ['a session without its token', [setAuthenticated(true)], 'neither'],
  ['an empty token', [setAuthenticated(true), setCsrfAuthToken('')], 'neither'],
  ['a sign-in', signIn, 'in'],
  ['a sign-in told twice', [...signIn, setAuthenticated(true)], 'in'],
  ['the wish to leave', [...signIn, logout()], 'in'],
  ['a sign-out', [...signIn, setAuthenticated(false)], 'out'],
  ['the next session', [...signIn, setAuthenticated(false), setAuthenticated(true)], 'neither'],
])('signed in or out after %s', (_name, actions, expected) => {
  const state = actions.reduce(reducer, reducer(undefined, { type: 'start' }));
  expect(isAuthenticatedSelector(state)).toBe(expected === 'in');
  expect(signedOutSelector(state)).toBe(expected === 'out');
});
