import {
  appConnectionStatusSelector,
  appStateSelector,
  type Effect,
  type StateWithAppShared,
  waitUntilOutdated,
} from '@frontend/app-core';
import {
  filterSignOutAction,
  isAuthenticatedSelector,
  type StateWithAuth,
  type StateWithAuthenticationEncrypted,
} from '@frontend/monorepo-auth-native-legacy';
import {
  concatMap,
  distinctUntilChanged,
  filter,
  ignoreElements,
  map,
  merge,
  scan,
  switchMap,
  tap,
} from 'rxjs';
import {
  deskSignIns$,
  loginZendeskUser,
  logoutZendeskUser,
  registerPushTokenWithZendesk,
} from './deskSession';
import { handleUnreadMessageCountChanged } from './messagingState';
import { ensureInitialized, refreshUnreadMessageCount } from './sdkInstance';
import { hasSupportDesk } from './supportDesk';

type State = StateWithAppShared & StateWithAuth & StateWithAuthenticationEncrypted;

/** The desk takes a token for ten minutes, and then neither tells news nor takes a message. */
const TOKEN_KEEPS_MS = 8 * 60_000;
const MINUTE_MS = 60_000;

const isCustomerPresent = (state: State) =>
  isAuthenticatedSelector(state) &&
  appStateSelector(state) !== 'background' &&
  appConnectionStatusSelector(state) === 'CONNECTED';

const forgetUnreadMessages = () => handleUnreadMessageCountChanged(0);

/**
 * The desk knows the customer for as long as the app does. Each return to the app, or to the
 * network, reads the count again or makes up for a sign-in that failed or has run out.
 */
const followCustomer$: Effect<State> = (action$, state$) => {
  let isKnownToDesk = false;
  let knownUntil = 0;

  /** Since a sign-in for a conversation counts too, one that fails there is made up for. */
  const renewals$ = deskSignIns$.pipe(
    tap(({ success }) => {
      isKnownToDesk ||= success;
      knownUntil = success ? Date.now() + TOKEN_KEEPS_MS : 0;
    }),
    scan((failures, { success }) => (success ? 0 : failures + 1), 0),
    map((failures) => Math.min(failures * MINUTE_MS, TOKEN_KEEPS_MS) || TOKEN_KEEPS_MS),
    switchMap((pauseMs) => waitUntilOutdated(state$.pipe(map(appStateSelector)), pauseMs)),
    filter(() => isCustomerPresent(state$.value)),
  );

  async function arrive(): Promise<void> {
    if (!isAuthenticatedSelector(state$.value)) return;
    if (Date.now() < knownUntil) {
      await refreshUnreadMessageCount();
      return;
    }
    if ((await loginZendeskUser()).success) await registerPushTokenWithZendesk();
    // After a sign-out without a network the desk still counts the former customer's messages.
    else if (!isKnownToDesk) forgetUnreadMessages();
  }

  async function leave(): Promise<void> {
    // The desk's library remembers the customer of an earlier launch, and only a running one forgets.
    if (!isKnownToDesk) await ensureInitialized();
    isKnownToDesk = false;
    knownUntil = 0;
    await logoutZendeskUser();
    forgetUnreadMessages();
  }

  return merge(
    merge(
      state$.pipe(map(isCustomerPresent), distinctUntilChanged(), filter(Boolean)),
      renewals$,
    ).pipe(map(() => arrive)),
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
