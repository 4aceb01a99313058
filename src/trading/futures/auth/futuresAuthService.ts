import { futuresStore$ } from '../../../markets/futures';
import { acceptFuturesTermsAndConditions } from './acceptTerms';
import { initializeFuturesSystem } from './initializeFuturesSystem';
import { signOutOfFutures } from './session';

export { FUTURES_RESTRICTED_ERROR } from './constants';

/** The customer's session at the futures venue. */
export const futuresAuthService = {
  store$: futuresStore$,
  isSignedIn: futuresStore$.isSignedIn,
  accountDetails: futuresStore$.accountDetails,
  acceptTermsAndConditions: acceptFuturesTermsAndConditions,
  signOut: signOutOfFutures,
  initialize: initializeFuturesSystem,
};
