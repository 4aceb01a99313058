import { canMakeAuthenticatedRequests$, createGatedQueryFactory } from '@frontend/trade-foundation';

export { canMakeAuthenticatedRequests$, createGatedQueryFactory };

/** Follows the whole state of a query. The trade foundation's namesake follows only its data. */
export const createAuthenticatedZwebQueryObservable = createGatedQueryFactory(
  canMakeAuthenticatedRequests$,
);
