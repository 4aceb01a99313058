import {
  appConnectionStatusSelector,
  appStateSelector,
  type Effect,
  type StateWithAppShared,
} from '@frontend/app-core';
import {
  filterSignOutAction,
  isAuthenticatedSelector,
  type StateWithAuth,
  type StateWithAuthenticationEncrypted,
} from '@frontend/monorepo-auth-native-legacy';
import { concatMap, distinctUntilChanged, filter, ignoreElements, map, merge, tap } from 'rxjs';
import { loginZendeskUser, logoutZendeskUser, registerPushTokenWithZendesk } from './deskSession';
import { handleUnreadMessageCountChanged } from './messagingState';
import { ensureInitialized, refreshUnreadMessageCount } from './sdkInstance';
import { hasSupportDesk } from './supportDesk';

type State = StateWithAppShared & StateWithAuth & StateWithAuthenticationEncrypted;

const isCustomerPresent = (state: State) =>
  isAuthenticatedSelector(state) &&
  appStateSelector(state) !== 'background' &&
  appConnectionStatusSelector(state) === 'CONNECTED';

const forgetUnreadMessages = () => handleUnreadMessageCountChanged(0);

/**
 * The desk knows the customer for as long as the app does. Each return to the app, or to the
 * network, reads the count again or makes up for a sign-in that failed.
 */
const followCustomer$: Effect<State> = (action$, state$) => {
  let isKnownToDesk = false;

  async function arrive(): Promise<void> {
    if (!isAuthenticatedSelector(state$.value)) return;
    if (isKnownToDesk) {
      await refreshUnreadMessageCount();
      return;
    }
    isKnownToDesk = (await loginZendeskUser()).success;
    if (isKnownToDesk) await registerPushTokenWithZendesk();
    // After a sign-out without a network the desk still counts the former customer's messages.
    else forgetUnreadMessages();
  }

  async function leave(): Promise<void> {
    // The desk's library remembers the customer of an earlier launch, and only a running one forgets.
    if (!isKnownToDesk) await ensureInitialized();
    isKnownToDesk = false;
    await logoutZendeskUser();
    forgetUnreadMessages();
  }

  return merge(
    state$.pipe(
      map(isCustomerPresent),
      distinctUntilChanged(),
      filter(Boolean),
      map(() => arrive),
    ),
    filterSignOutAction(action$).pipe(
      tap(forgetUnreadMessages),
      map(() => leave),
    ),
  ).pipe(
    filter(hasSupportDesk),
    // One at a time: a slow sign-in that ended after its sign-out would stay.
    concatMap((step) => step()),
    ignoreElements(),
  );
};

export const zendeskMessagingEffects = [followCustomer$];
