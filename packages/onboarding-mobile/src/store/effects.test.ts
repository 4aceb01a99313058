/*
 * Runs the effects against a hand-fed action stream and state, with fake timers in place of
 * waiting. A test sets the state, sends an action, moves the clock and compares the types of the
 * actions that came out. No reducer runs, so an action sent here changes nothing in the state; a
 * test must push the new state itself. The streams are shared by all tests, while the subscription
 * and the record of sent actions are renewed for each.
 */
import { setAuthenticated } from '@frontend/monorepo-auth-native-legacy';
import {
  loadAccountProfile,
  setAccountProfile,
  setAccountSettings,
} from '@frontend/monorepo-user-account-legacy';
import type { UnknownAction } from '@reduxjs/toolkit';
import { BehaviorSubject, map, merge, Subject, type Subscription } from 'rxjs';
import {
  checkTier3VerificationStatus,
  coolOffPeriodEnded,
  getKycFlows,
  setDocuments,
  tier3VerificationSuccessful,
  verificationTier2Complete,
  verificationTier3Failed,
} from './actions';
import { announceSecondTier$, loadAccountProfileOnCoolDownEnds$ } from './effects';
import { checkTier3VerificationStatus$, followReview$ } from './tier3Polling';

/**
 * Builds just the parts of the store that the selectors under test read. Each upload takes its
 * position as type code, so two uploads count as different documents and not as two attempts at
 * one.
 */
const stateWith = ({ tier = 0, tags = '', uploads = [] as string[], flows = [] as object[] }) => ({
  userAccount: { accountProfile: { tier, access: { user_kyc: tags } } },
  onboarding: {
    kycFlow: { flowsLoaded: true, flows },
    verification: {
      documents: {
        documents_uploaded: uploads.map((status, place) => ({ status, type_code: `${place}` })),
      },
    },
  },
});

const action$ = new Subject<UnknownAction>();
/**
 * A BehaviorSubject is needed because effects read state$.value at any moment, not only when a
 * state arrives.
 */
const state$ = new BehaviorSubject(stateWith({}));
let sent: string[];
let running: Subscription;
/**
 * Returns what was sent and empties the record, so that each expectation covers only the time
 * since the last call.
 */
const takeSent = () => sent.splice(0);

beforeEach(() => {
  // Must come before the effects start, so that their timers are created on the fake clock.
  jest.useFakeTimers();
  sent = [];
  const effects = [checkTier3VerificationStatus$, loadAccountProfileOnCoolDownEnds$];
  running = merge(...effects.map((effect) => effect(action$, state$ as never))).subscribe(
    ({ type }) => sent.push(type),
  );
});
afterEach(() => {
  // Ending the effects first clears their pending timers while the fake clock is still in place.
  running.unsubscribe();
  jest.useRealTimers();
});

/**
 * Plays one whole round: a check is scheduled, the clock reaches it, the requests are collected,
 * and then the three answers arrive.
 */
function poll() {
  action$.next(checkTier3VerificationStatus(100));
  jest.advanceTimersByTime(100);
  const loads = takeSent();
  // The answers carry only their type. The verdict therefore comes from the state that was set
  // before the call.
  for (const { type } of [setDocuments, setAccountProfile, setAccountSettings])
    action$.next({ type });
  return { loads, verdict: takeSent() };
}

// A failure is reported even while another document is in review, but then checking goes on. With
// no upload still in review, as in the second row, it stops. Having no uploads at all also leads
// to another check.
test.each([
  [{ tier: 3 }, [tier3VerificationSuccessful]],
  [{ uploads: ['FAILED', 'VERIFIED'] }, [verificationTier3Failed]],
  [{ uploads: ['FAILED', 'REVIEW'] }, [verificationTier3Failed, checkTier3VerificationStatus]],
  [{ uploads: ['REVIEW'] }, [checkTier3VerificationStatus]],
  [{}, [checkTier3VerificationStatus]],
])('a poll of the review decides on %j', (facts, verdict) => {
  state$.next(stateWith(facts));
  expect(poll().verdict).toEqual(verdict.map(({ type }) => type));
});

test('a poll whose answer is lost is followed by the next', () => {
  action$.next(checkTier3VerificationStatus(0));
  jest.advanceTimersByTime(0);
  // Only one of the three answers comes. If a round waited for all of them without a limit,
  // polling would end here for good.
  action$.next({ type: setDocuments.type });
  takeSent();
  jest.advanceTimersByTime(30_000);
  expect(takeSent()).toEqual([checkTier3VerificationStatus.type]);
});

test('the flows are asked for while any of them is in review, each time', () => {
  running.add(followReview$(action$, state$ as never).subscribe(({ type }) => sent.push(type)));
  const reviewed = { name: 'tarsel_remediation', title: 'tarsel_docs', type: 'remediation' };
  // The second round proves that watching starts again after an earlier review has finished.
  for (const _review of ['first', 'second']) {
    state$.next(stateWith({ tier: 3, flows: [{ ...reviewed, status: 'pending' }] }));
    jest.advanceTimersByTime(30_000);
    // Two requests fall within 30 seconds, although the account already has tier 3: the flow's
    // pending status decides.
    expect(takeSent()).toEqual([getKycFlows.type, getKycFlows.type]);
    state$.next(stateWith({ tier: 3, flows: [{ ...reviewed, status: 'completed' }] }));
    jest.advanceTimersByTime(60_000);
    expect(takeSent()).toEqual([]);
  }
});

// Success switches polling off, so the first poll loads nothing. Signing out lifts that, and the
// next poll sends its three requests again.
test('polling ends with the customer, and works again for the next', () => {
  action$.next(tier3VerificationSuccessful());
  expect(poll().loads).toEqual([]);
  action$.next({ type: setAuthenticated.type, payload: { authenticated: false } });
  expect(poll().loads).toHaveLength(3);

  action$.next(checkTier3VerificationStatus(100));
  action$.next({ type: setAuthenticated.type, payload: { authenticated: false } });
  // A check that was already scheduled must not fire after its customer has signed out.
  expect(jest.getTimerCount()).toBe(0);
});

test('after the cool-off the profile is reloaded until it has lost its tag', () => {
  const reload = loadAccountProfile.type;
  state$.next(stateWith({ tags: 'onboarding-cool-off' }));
  action$.next(coolOffPeriodEnded());
  // The second signal is ignored while the first is still being handled, so there is one reload
  // and not two.
  action$.next(coolOffPeriodEnded());
  expect(takeSent()).toEqual([reload]);
  // The repeats come 60 seconds after the start and 180 seconds later, which makes two.
  jest.advanceTimersByTime(60_000 + 180_000);
  expect(takeSent()).toEqual([reload, reload]);

  // Losing the tag ends the running reloads. A new signal then reloads once, at the start, and
  // nothing follows in ten minutes.
  state$.next(stateWith({}));
  action$.next(coolOffPeriodEnded());
  jest.advanceTimersByTime(600_000);
  expect(takeSent()).toEqual([reload]);
});

test('the second tier is announced when it is reached, and not when it is first read', () => {
  const profile$ = new Subject<object | undefined>();
  const announced: unknown[] = [];
  const states = profile$.pipe(map((accountProfile) => ({ userAccount: { accountProfile } })));
  announceSecondTier$(action$, states as never).subscribe((action) => announced.push(action));
  const express = { tier: 2, tier_bucket: 'express' };
  // Only the step from tier 1 to express counts. From undefined the old tier is NaN, which is not
  // below 2, and from express to tier 3 the old tier is already 2.
  for (const profile of [undefined, express, undefined, { tier: 1 }, express, { tier: 3 }])
    profile$.next(profile);
  expect(announced).toEqual([verificationTier2Complete({ isExpress: true, isStarter: false })]);
});
