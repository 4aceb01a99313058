/*
 * Connects onboarding's actions to the backend and to events in the rest of the app. Requests for
 * flows and documents end in set actions; other effects turn a new profile, changed settings, a
 * return to the foreground or the end of the cool-off into such requests. They communicate only
 * through actions and the store, so an effect does not call another directly. The effects for
 * syncing flows, tier 3 polling and the tier table are added to the same list.
 */
import { appStateChanged, type Effect, queryClient } from '@frontend/app-core';
import { createGetKycFlowsQueryOptions, getDocuments as fetchDocuments } from '@frontend/kyc-flows';
import { getLogger } from '@frontend/logger';
import { isAuthenticatedSelector, whileSignedIn } from '@frontend/monorepo-auth-native-legacy';
import {
  accountProfileSelector,
  createLoadingStateEpic,
  loadAccountProfile,
  loadAccountSettings,
  setAccountProfile,
  setAccountSettings,
} from '@frontend/monorepo-user-account-legacy';
import { fetchAnew } from '@frontend/zweb-internal-handlers';
import {
  exhaustMap,
  filter,
  map,
  mergeMap,
  pairwise,
  startWith,
  takeUntil,
  tap,
  timer,
} from 'rxjs';
import {
  coolOffPeriodEnded,
  getDocuments,
  getKycFlows,
  loadKycAndProfileInfo,
  setDocuments,
  setKycFlows,
  verificationTier2Complete,
} from './actions';
import { flowsSyncEffects } from './flowsSync';
import {
  accountNeedsIdVerifySelector,
  kycFlowLoadedSelector,
  type OnboardingStoreState as State,
  shouldShowUKFinPromCoolOffBannerSelector,
} from './selectors';
import { tier3Effects } from './tier3Polling';
import { tierTableEffects } from './tierTable';

/**
 * Answers getKycFlows with setKycFlows. The request goes through the query client that the screens
 * use, whereas documents are fetched directly.
 */
const loadKycFlows$ = createLoadingStateEpic(
  getKycFlows,
  () => fetchAnew(queryClient, createGetKycFlowsQueryOptions()),
  ({ data }) => [setKycFlows(data.result)],
  { ...whileSignedIn, isNeeded: true },
);

const loadDocuments$ = createLoadingStateEpic(
  getDocuments,
  () => fetchDocuments(),
  ({ data }) => [setDocuments(data.result)],
  { ...whileSignedIn, isNeeded: true },
);

/**
 * Brings in the flows once a profile is there. Without the loaded check, each later profile reload
 * would request the flows again as well.
 */
const getKycFlowsOnProfileSet$: Effect<State> = (action$, state$) =>
  action$.pipe(
    filter(setAccountProfile.match),
    filter(() => !kycFlowLoadedSelector(state$.value)),
    map(() => getKycFlows()),
  );

/** The customer may have finished a step in the browser or in another app meanwhile. */
const loadKycFlowOnRefocus$: Effect = (action$, state$) =>
  action$.pipe(
    filter(appStateChanged.match),
    map(({ payload }) => payload.appState),
    filter((appState) => appState === 'background' || appState === 'active'),
    pairwise(),
    filter(([before, now]) => before === 'background' && now === 'active'),
    filter(() => isAuthenticatedSelector(state$.value)),
    map(() => getKycFlows()),
  );

/**
 * Turns one action into four independent requests, and ignores it while nobody is signed in. Their
 * answers may arrive in any order.
 */
const loadKycAndProfileInfo$: Effect = (action$, state$) =>
  action$.pipe(
    filter(loadKycAndProfileInfo.match),
    filter(() => isAuthenticatedSelector(state$.value)),
    mergeMap(() => [loadAccountSettings(), loadAccountProfile(), getKycFlows(), getDocuments()]),
  );

/**
 * The strict comparison means that an answer which is not yet known asks for nothing.
 */
const reloadOnNeedsIdVerify$: Effect<State> = (action$, state$) =>
  action$.pipe(
    filter(setAccountSettings.match),
    filter(() => accountNeedsIdVerifySelector(state$.value) === true),
    map(() => getDocuments()),
  );

/** Only for a profile that moves up, not for one that arrives at that tier. */
export const announceSecondTier$: Effect<State> = (_action$, state$) =>
  state$.pipe(
    map(accountProfileSelector),
    pairwise(),
    filter(([before, now]) => Number(before?.tier) < 2 && Number(now?.tier) >= 2),
    map(([, now]) =>
      verificationTier2Complete({
        isExpress: now?.tier_bucket === 'express',
        isStarter: now?.tier_bucket === 'starter',
      }),
    ),
  );

/**
 * Counted from the end of the countdown, after an immediate first reload. Together with the
 * interval below, reloads fall at 0, 60, 240 and 420 seconds, and go on until the tag is gone.
 * Further signals in that time are ignored, so they cannot start a second series.
 */
const FIRST_COOL_OFF_RELOAD_MS = 60_000;
const COOL_OFF_RELOAD_MS = 180_000;

/**
 * Logged before each repeated reload but not before the first: the immediate start value is added
 * after this step in the chain, since a tag that is still there at that moment is no surprise.
 */
const warnOfLastingCoolOff = () =>
  getLogger('onboarding').warn('[KYC]: Cool off period ended, profile refetch.', {
    extra: {
      message:
        'Even though the account cool off period ended, the account profile still has the cool off tag.',
    },
    persist: true,
  });

/** The backend may lift its tag some time after the countdown has ended on this device. */
export const loadAccountProfileOnCoolDownEnds$: Effect<State> = (action$, state$) =>
  action$.pipe(
    filter(coolOffPeriodEnded.match),
    exhaustMap(() =>
      timer(FIRST_COOL_OFF_RELOAD_MS, COOL_OFF_RELOAD_MS).pipe(
        tap(warnOfLastingCoolOff),
        takeUntil(state$.pipe(filter((state) => !shouldShowUKFinPromCoolOffBannerSelector(state)))),
        startWith(undefined),
        map(() => loadAccountProfile()),
      ),
    ),
  );

/**
 * An effect has to be in this list to run, because the module registers exactly these.
 */
export const onboardingEffects = [
  reloadOnNeedsIdVerify$,
  announceSecondTier$,
  loadAccountProfileOnCoolDownEnds$,
  ...flowsSyncEffects,
  ...tier3Effects,
  ...tierTableEffects,
  loadKycFlows$,
  loadDocuments$,
  getKycFlowsOnProfileSet$,
  loadKycFlowOnRefocus$,
  loadKycAndProfileInfo$,
];
