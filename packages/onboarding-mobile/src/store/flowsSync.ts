/*
 * Keeps the KYC flows in the store and in the query cache in agreement. A successful answer in the
 * cache updates the store if its due flows differ, and a change in the store marks differing
 * cached answers as stale and reloads the profile, settings and documents. Both directions compare
 * before they act, which stops them from triggering each other endlessly. The end of the cool-off
 * is a third cause for asking again.
 */
import { type Effect, queryClient } from '@frontend/app-core';
import {
  getKycAttributesCacheKeys,
  getKycFlowsCacheKeys,
  isFlowDue,
  type KycFlow,
  readProfileCacheKeys,
} from '@frontend/kyc-flows';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { loadAccountProfile, loadAccountSettings } from '@frontend/monorepo-user-account-legacy';
import { invalidateOperations } from '@frontend/zweb-internal-handlers';
import { matchQuery, type Query } from '@tanstack/react-query';
import { distinctUntilChanged, filter, map, mergeMap, Observable, pairwise, tap } from 'rxjs';
import { getDocuments, getKycFlows, setKycFlows } from './actions';
import {
  kycFlowsSelector,
  type OnboardingStoreState,
  shouldShowUKFinPromCoolOffBannerSelector,
} from './selectors';

type State = OnboardingStoreState & Parameters<typeof isAuthenticatedSelector>[0];

// Guards read the flows from the store and screens from the query cache. Whichever of the two
// learns of a change first tells the other.

const flowsQueries = () => ({ queryKey: getKycFlowsCacheKeys() });

/**
 * A query may hold the whole list or a single flow, and gives undefined while it has no data.
 */
const answerOf = ({ state }: Query) =>
  (state.data as { data?: { result?: KycFlow | KycFlow[] } } | undefined)?.data?.result;

/**
 * Reduces flows to one comparable string, such as 'a/docs/pending,b/address/pending'. Flows that
 * are not due are left out, so a change among them goes unnoticed; order counts, so the same flows
 * rearranged do differ.
 */
const standingOf = (flows: readonly KycFlow[]) =>
  flows
    .filter(isFlowDue)
    .map(({ name, title, status }) => `${name}/${title}/${status}`)
    .join();

function differs(answer: KycFlow | KycFlow[] | undefined, stored: readonly KycFlow[]): boolean {
  // No answer means nothing to compare, so an empty query neither updates the store nor gets
  // invalidated.
  if (!answer) return false;
  if (Array.isArray(answer)) return standingOf(answer) !== standingOf(stored);
  // A single flow is held only against the stored one of its name. If it is no longer due its
  // string is empty, which differs as long as the store still has it as due.
  return standingOf([answer]) !== standingOf(stored.filter(({ name }) => name === answer.name));
}

/**
 * The function returned by the cache's subscribe serves as teardown, so listening ends with the
 * subscription.
 */
const cachedAnswers$ = new Observable<KycFlow | KycFlow[] | undefined>((subscriber) =>
  queryClient.getQueryCache().subscribe((event) => {
    // Starting a fetch, failing and being invalidated also count as updates. Letting those through
    // would compare old data again.
    const isAnswer = event.type === 'updated' && event.action.type === 'success';
    if (isAnswer && matchQuery(flowsQueries(), event.query)) subscriber.next(answerOf(event.query));
  }),
);

const followCache$: Effect<State> = (_action$, state$) =>
  cachedAnswers$.pipe(
    filter(() => isAuthenticatedSelector(state$.value)),
    filter((answer) => {
      const stored = kycFlowsSelector(state$.value);
      // Before the store has flows any answer passes. Afterwards only a difference does. A list is
      // then stored directly, but a single flow cannot replace the list, so it leads to a request
      // for all flows.
      return !stored || differs(answer, stored);
    }),
    map((answer) =>
      Array.isArray(answer) ? setKycFlows(answer.filter(isFlowDue)) : getKycFlows(),
    ),
  );

/** A step that was done may have changed the customer's tier, tags, locks and documents. */
const followStore$: Effect<State> = (_action$, state$) =>
  state$.pipe(
    map(kycFlowsSelector),
    distinctUntilChanged(),
    pairwise(),
    mergeMap(([before, now]) => (before && now && differs(now, before) ? [now] : [])),
    tap((flows) => {
      // An answer that already matches the new flows stays valid. The query that brought the
      // change is therefore not fetched a second time.
      const predicate = (query: Query) => differs(answerOf(query), flows);
      void queryClient.invalidateQueries({ ...flowsQueries(), predicate });
      // The profile and attributes are invalidated without a comparison, since nothing here can
      // tell whether the finished step changed them.
      void invalidateOperations(queryClient, [readProfileCacheKeys(), getKycAttributesCacheKeys()]);
    }),
    mergeMap(() => [loadAccountSettings(), loadAccountProfile(), getDocuments()]),
  );

/** The step that waits out the cool-off ends together with the profile's tag. */
const reloadAfterCoolOff$: Effect<State> = (_action$, state$) =>
  state$.pipe(
    map(shouldShowUKFinPromCoolOffBannerSelector),
    pairwise(),
    filter(([before, now]) => before && !now && isAuthenticatedSelector(state$.value)),
    map(() => getKycFlows()),
  );

/**
 * The first load of flows sets off no reloads in followStore$, which needs a list both before and
 * after the change.
 */
export const flowsSyncEffects = [followCache$, followStore$, reloadAfterCoolOff$];
