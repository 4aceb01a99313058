/*
 * Runs the referral effects in a store against a sandboxed backend and checks them by their
 * results: the code kept in the state, the panel asked for and the number of requests sent. The
 * tests cover loading the plans, opening a referral link and checking again a code that waits for
 * a sign-up. Dispatched actions do their work later, so each test waits for a state, a request
 * count or app.settle() before it checks that something did not happen.
 */
import '../../../testing/actionLog';
import { setMockedFlags } from '@frontend/monorepo-feature-flags-legacy';
import { setAccountProfile } from '@frontend/monorepo-user-account-legacy';
import { rewardCodeSelector, setRewardCode } from '@frontend/onboarding-accounts-mobile';
import { checkReferralCodeValidity } from '@frontend/rewards-mobile';
import { waitFor } from '@testing-library/react';
import { runStore } from '../../../testing/runStore';
import { openRoute } from '../../base/navigation/openRoute';
import { referralCodeSelector } from './referralSelectors';
import { getEligibleRewardsPlans, handleReferralCodeDeeplink } from './rewardsSlice';

// With a mock in its place no screen opens, and the tests can read which panel was asked for.
jest.mock('../../base/navigation/openRoute');

const app = runStore();

// Calls from an earlier test would otherwise break the checks that no panel was opened.
beforeEach(() => jest.mocked(openRoute).mockClear());

// At tier 2 the bucket decides: 'express' gets the plans, 'starter' does not. With the flag off
// even tier 3 gets none.
test.each([
  [true, 3, 'intermediate', 'demo-invites'],
  [true, 2, 'express', 'demo-invites'],
  [true, 2, 'starter', undefined],
  [false, 3, 'intermediate', undefined],
])('flag %s, tier %i, %s: the referral code is %s', async (referrals, tier, tier_bucket, code) => {
  setMockedFlags({ referrals });
  await app.signIn();
  app.dispatch(setAccountProfile({ country: 'US', created_time: 0, tier, tier_bucket }));
  app.dispatch(getEligibleRewardsPlans());
  // Two of the rows expect no code, so there is no change of state to wait for.
  await app.settle();
  expect(referralCodeSelector(app.getState())).toBe(code);
});

// A campaign's name is exchanged for the code behind it, so 'welcome' is stored as 'v7k2m9qa'
// while the plan still shows WELCOME. An ordinary code is stored in lower case.
test.each([
  ['welcome', 'v7k2m9qa', 'WELCOME'],
  ['Demo-Invites', 'demo-invites', 'DEMO-INVITES'],
])('the link’s code %s is kept as %s and shown as %s', async (given, kept, shown) => {
  app.dispatch(handleReferralCodeDeeplink(given));
  await app.until((state) => rewardCodeSelector(state) === kept);
  expect(openRoute).toHaveBeenCalledWith('ReferralWelcomeBonusPanel', {
    referrerPlan: expect.objectContaining({ code: shown }),
  });
});

test('a stored code that the backend no longer knows is dropped and marked', async () => {
  // Stored beforehand, so that the test can see the link's handling remove it.
  app.dispatch(setRewardCode('retired'));
  app.dispatch(handleReferralCodeDeeplink('retired'));
  await app.until((state) => state.accountCreation.persistedOnboarding.rewardCodeInvalidated);
  expect(rewardCodeSelector(app.getState())).toBeUndefined();
  expect(openRoute).not.toHaveBeenCalled();
});

test.each([503, 429])(
  'an answer with status %i leaves the code of a link for the sign-up',
  async (status) => {
    // Clears the stored code, so that the wait below cannot be met by one left from before.
    app.dispatch(setRewardCode());
    // Two faults, one for each of the two links dispatched below.
    await app.sandbox.fault({ route: 'GET /referrals/plans/{code}', status, times: 2 });
    app.dispatch(handleReferralCodeDeeplink('Demo-Invites'));
    await app.until((state) => rewardCodeSelector(state) === 'demo-invites');
    // The same code arrives again, now that it is stored: a second failed answer must not remove
    // it either.
    app.dispatch(handleReferralCodeDeeplink('demo-invites'));
    // The stored code does not change this time, so the count of requests is what shows that the
    // second link was handled.
    await waitFor(async () =>
      expect(await app.sandbox.calls('GET /referrals/plans/{code}')).toBe(2),
    );
    expect(rewardCodeSelector(app.getState())).toBe('demo-invites');
    expect(openRoute).not.toHaveBeenCalled();
  },
);

// Placed in the path /referrals/plans/{code}, two dots would resolve to the parent route.
test('a code that would lead to another route is refused', async () => {
  app.dispatch(setRewardCode('..'));
  app.dispatch(handleReferralCodeDeeplink('..'));
  await app.until((state) => rewardCodeSelector(state) === undefined);
});

test('a customer who is signed in gets no panel', async () => {
  await app.signIn();
  // Gives the link something to clear: for a signed-in customer the earlier code goes and the new
  // one is not kept.
  app.dispatch(setRewardCode('earlier'));
  app.dispatch(handleReferralCodeDeeplink('welcome'));
  await app.until((state) => rewardCodeSelector(state) === undefined);
  expect(openRoute).not.toHaveBeenCalled();
});

describe('the code that waits for a sign-up is asked for again', () => {
  const isInvalidated = () =>
    app.getState().accountCreation.persistedOnboarding.rewardCodeInvalidated;
  const asked = () => app.sandbox.calls('GET /referrals/plans/{code}');

  test('a campaign’s name gives way to its code, and a refused code stays, marked', async () => {
    app.dispatch(setRewardCode('welcome'));
    app.dispatch(checkReferralCodeValidity());
    await app.until((state) => rewardCodeSelector(state) === 'v7k2m9qa');
    expect(isInvalidated()).toBe(false);

    app.dispatch(setRewardCode('retired'));
    app.dispatch(checkReferralCodeValidity());
    await app.until(isInvalidated);
    // Unlike a link with a refused code, which drops it, this check leaves the code in place and
    // only sets the mark.
    expect(rewardCodeSelector(app.getState())).toBe('retired');
  });

  test('without an answer, and once signed in, it stays as it is', async () => {
    app.dispatch(setRewardCode('welcome'));
    await app.sandbox.fault({ route: 'GET /referrals/plans/{code}', status: 503, times: 1 });
    app.dispatch(checkReferralCodeValidity());
    // The faulty request has to be out before the sign-in, or the count could not tell the two
    // checks apart.
    await waitFor(async () => expect(await asked()).toBe(1));
    await app.signIn();
    app.dispatch(checkReferralCodeValidity());
    await app.settle();
    // Still one: the check after the sign-in sent no request.
    expect(await asked()).toBe(1);
    expect(rewardCodeSelector(app.getState())).toBe('welcome');
  });
});
