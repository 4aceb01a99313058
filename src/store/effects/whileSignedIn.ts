import {
  filterSignOutAction,
  isAuthenticatedSelector,
  type StateWithAuth,
  type StateWithAuthenticationEncrypted,
} from '@frontend/monorepo-auth-native-legacy';
import type { UnknownAction } from '@reduxjs/toolkit';

type AuthState = StateWithAuth & StateWithAuthenticationEncrypted;

/** Settings of a load for one customer: nothing of it starts or lands after the sign-out. */
export const whileSignedIn = {
  filter: (_action: UnknownAction, state: AuthState) => isAuthenticatedSelector(state),
  cancelStream: filterSignOutAction,
};
