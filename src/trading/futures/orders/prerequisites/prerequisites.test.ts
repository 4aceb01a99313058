/** @jest-environment node */
import { chooseLeverageExperiment, getDefaultLeverage } from './defaultLeverage';
import {
  evaluateOrderEntryPrerequisites,
  mapOrderEntryPrerequisiteFailureToRemediation,
  type OrderEntryFacts,
} from './orderEntryPrerequisites';

/**
 * Passes each check, so a case needs to name only what differs. `isConsumerFuturesUser` may be
 * false here because it counts only together with open positions.
 */
const READY: OrderEntryFacts = {
  authenticated: true,
  isFullyVerified: true,
  isTradingBlocked: false,
  hasAnyOpenPositions: false,
  isConsumerFuturesUser: false,
  hasNonIsolatedPosition: false,
  hasOpenPositionForAsset: false,
  isRestrictedUser: false,
  assetName: 'BTC',
};

/**
 * Rows with two failing facts pin down the order of the checks: signed out and unverified gives
 * 'sign-in', unverified and blocked gives 'profile-onboarding'. The last row shows that a position
 * in the asset lifts the restriction.
 */
const cases: [Partial<OrderEntryFacts>, string | undefined][] = [
  [{}, undefined],
  [{ authenticated: false, isFullyVerified: false }, 'sign-in'],
  [{ isFullyVerified: false, isTradingBlocked: true }, 'profile-onboarding'],
  [{ isTradingBlocked: true }, 'kyc-flow'],
  [{ hasAnyOpenPositions: true }, 'open-pro-positions'],
  [{ hasAnyOpenPositions: true, isConsumerFuturesUser: true }, undefined],
  [
    { hasAnyOpenPositions: true, isConsumerFuturesUser: true, hasNonIsolatedPosition: true },
    'open-pro-positions',
  ],
  [{ isRestrictedUser: true }, 'restricted-user'],
  [{ isRestrictedUser: true, hasOpenPositionForAsset: true }, undefined],
];

test.each(cases)('%j leads to %p', (facts, remedy) => {
  const check = evaluateOrderEntryPrerequisites({ ...READY, ...facts });
  // Goes through the mapping as well, so the expected names are those of remedies, not of
  // failures.
  const found = check.ok ? undefined : mapOrderEntryPrerequisiteFailureToRemediation(check.failure);
  expect(found?.type).toBe(remedy);
  if (found?.type === 'open-pro-positions') expect(found.assetName).toBe('BTC');
});

// C gives 25 outside the EEA and for a ZTQ account within it, but 10 for other EEA customers,
// whose experiment lacks it. 'toString' stands for a name that each object inherits.
test.each([
  [false, false, 'C', 25],
  [true, false, 'C', 10],
  [true, true, 'C', 25],
  [true, false, 'A', 2],
  [false, false, undefined, 10],
  [false, false, 'toString', 10],
])('EEA %p, ZTQ %p, variant %p begins at %p', (isEEA, isZTQ, variant, leverage) => {
  expect(getDefaultLeverage(chooseLeverageExperiment(isEEA, isZTQ), variant)).toBe(leverage);
});
