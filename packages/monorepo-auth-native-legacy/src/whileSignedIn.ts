import type { UnknownAction } from '@reduxjs/toolkit';
import {
  isAuthenticatedSelector,
  type StateWithAuthenticationEncrypted,
} from './authenticationEncryptedSlice';
import { filterSignOutAction, type StateWithAuth } from './authReducer';

/** Settings of a load for one customer: nothing of it starts or lands after the sign-out. */
export const whileSignedIn = {
  filter: (_action: UnknownAction, state: StateWithAuth & StateWithAuthenticationEncrypted) =>
    isAuthenticatedSelector(state),
  cancelStream: filterSignOutAction,
};
