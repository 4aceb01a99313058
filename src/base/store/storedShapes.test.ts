/*
 * Holds the fields and version of each stored slice against a written record, so that a changed
 * shape can't go out under an old version. The store is imported for its effect alone, before the
 * rows of the test are read from storedShapes.
 */
import './store';
import { storedShapes } from '@frontend/app-core';

/**
 * What customers have on their devices. When this test fails, raise the slice's version, write the
 * migration to it, and add a line under the new version here: a line that stands is never changed.
 */
const HISTORY: Record<string, Record<number, string>> = {
  app: {
    7: 'FTUEBannerTimer areBalancesVisible discoverCardsVisibility favourites hapticsEnabled hasHiddenSmallBalances hasMadePtlOrder hasSeenAppRating hasSeenAutoEarnSuccessSheet hasSeenBuySuccessSheet hasSeenFuturesIntroPanel hasSeenIposIntroPanel hasSeenSellSuccessSheet hasSeenUnifiedEquitiesFeatureIntroPanel hasViewedLaunchpad pnlDisplayVariant preferredPNLDisplay recentSearches recentlyTraded',
  },
  appShared: {
    1: 'featureFlags locale numberFormat quote selectedTheme systemTheme usdgTransfers',
  },
  auth: { 0: 'authenticated disableSessionSharing' },
  authenticationEncrypted: { 0: 'csrfAuthToken' },
  creditCardReducer: { 1: 'ignoreCurrencyWarningModal' },
  earn: { 0: 'isTabAvailable' },
  kycFlowReducer: { 0: 'dismissedFlowIds' },
  messaging: { 0: 'dismissals' },
  notifications: { 0: 'deviceTokenOwner status timesDeniedNativePopup' },
  persistedOnboardingReducer: {
    0: 'accountCreatedDate hasSentVerificationStatus rewardCodeInvalidated reward_code userHasCreatedAccount',
  },
  ptl: { 0: 'lastUsedPaymentMethod' },
  rewardReducer: { 0: 'seenTipCards' },
  rewardsReducer: { 0: 'hasSeenReferralFullscreenBanner' },
  userAccount: { 0: 'accountPreferences accountProfile accountSettings' },
  webSocketReducer: { 0: '' },
};

test.each([...storedShapes])('%s is stored as its version says', (key, shape) => {
  const { version, fields, migratedVersions } = shape;
  // The default sort puts capitals before small letters, so FTUEBannerTimer stands ahead of
  // areBalancesVisible. A slice or version without a line gives undefined and fails.
  expect([...fields].sort().join(' ')).toBe(HISTORY[key]?.[version]);
  // Every step needs its migration: version 7 asks for 1 to 7, and version 0 for none.
  expect(migratedVersions).toEqual(Array.from({ length: version }, (_, index) => index + 1));
});

// The test above runs only over slices that exist, so a renamed or removed key would drop out of
// it unnoticed.
test('no stored slice has lost its key', () => {
  expect([...storedShapes.keys()]).toEqual(expect.arrayContaining(Object.keys(HISTORY)));
});
