/*
 * Keeps a stored yes-or-no value for the customer, false until it is set, and gives it out with a
 * setter that depends on the session.
 */
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { userHashSelector } from '@frontend/monorepo-user-account-legacy';
import { defineStoredValue, useStoredValue } from '@frontend/storage';
import { useSelector } from 'react-redux';

export const USER_INTERACTED_WITH_WATCHLIST_BUILDER = 'userInteractedWithWatchlistBuilder';

const hasInteracted = defineStoredValue(USER_INTERACTED_WITH_WATCHLIST_BUILDER, {
  default: false,
  owner: 'customer',
});

/** Ticks off the watchlist among a new customer's first steps. */
export function useWatchlistBuilderUserInteraction() {
  const [userInteractedWithWatchlistBuilder, store] = useStoredValue(hasInteracted);
  const isSignedIn = useSelector(isAuthenticatedSelector);
  const userHash = useSelector(userHashSelector);
  return {
    userInteractedWithWatchlistBuilder,
    setUserInteractedWithWatchlistBuilder(value: boolean) {
      // Without a signed-in session and a user hash the call stores nothing, and the value read
      // above stays as it was.
      if (isSignedIn && userHash) store(value);
    },
  };
}
