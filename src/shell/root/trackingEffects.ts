import { type Effect, type StateWithAppShared, themeSelector } from '@frontend/app-core';
import { setMonitoredCustomer } from '@frontend/monitoring';
import {
  checkedAuthSelector,
  isAuthenticatedSelector,
  type StateWithAuth,
  type StateWithAuthenticationEncrypted,
} from '@frontend/monorepo-auth-native-legacy';
import { identifyLDContext } from '@frontend/monorepo-feature-flags-legacy';
import { createTrackingEffect, trackingPlan } from '@frontend/monorepo-tracking-legacy';
import {
  accountProfileSelector,
  accountSettingsSelector,
  type StateWithUserAccount,
} from '@frontend/monorepo-user-account-legacy';
import { getStatsigClient, updateStatsigUser } from '@frontend/statsig';
import { distinctUntilChanged, filter, ignoreElements, map, skipWhile, tap } from 'rxjs';
import { appConfig } from '../../base/config';
import { getUnifiedLDUserContextAttributes } from './flagUserContext';

type State = StateWithAppShared &
  StateWithAuth &
  StateWithAuthenticationEncrypted &
  StateWithUserAccount;

const selectCustomer = (state: State) =>
  isAuthenticatedSelector(state)
    ? { settings: accountSettingsSelector(state), profile: accountProfileSelector(state) }
    : {};

type Customer = ReturnType<typeof selectCustomer>;

const isSameCustomer = (a: Customer, b: Customer) =>
  a.settings === b.settings && a.profile === b.profile;

/** Tells the outside services by one id who uses the app, or that nobody does any more. */
function identify({ settings, profile }: Customer): void {
  const userId = settings?.analytics_cookie;
  setMonitoredCustomer(
    userId ? { userId, userIsVip: settings.is_vip, userCountry: profile?.country } : undefined,
  );
  updateStatsigUser({ client: getStatsigClient(), userID: userId });
  if (userId) void trackingPlan.identify({ userId });
}

function identifyForFlags({ settings, profile }: Customer): void {
  void identifyLDContext(settings?.analytics_cookie, {
    user: getUnifiedLDUserContextAttributes({
      app: 'vorlan-consumer',
      appSemVer: appConfig.bundleVersion,
      appBuild: appConfig.buildNumber,
      accountSettings: settings,
      accountProfile: profile,
    }),
  });
}

/** The services start with an anonymous user, so the first one to tell them of is a customer. */
const identifyCustomer$: Effect<State> = (_action$, state$) =>
  state$.pipe(
    map(selectCustomer),
    distinctUntilChanged(isSameCustomer),
    skipWhile(({ settings }) => !settings),
    tap(identify),
    ignoreElements(),
  );

/** Waits until it is known who is there, so that no customer starts on a visitor's flags. */
const identifyFlagUser$: Effect<State> = (_action$, state$) =>
  state$.pipe(
    filter((state) => checkedAuthSelector(state)),
    filter((state) => !isAuthenticatedSelector(state) || Boolean(accountSettingsSelector(state))),
    map(selectCustomer),
    distinctUntilChanged(isSameCustomer),
    tap(identifyForFlags),
    ignoreElements(),
  );

export const trackingEffects = [
  createTrackingEffect<State>({ theme: themeSelector, isAuthenticated: isAuthenticatedSelector }),
  identifyCustomer$,
  identifyFlagUser$,
];
