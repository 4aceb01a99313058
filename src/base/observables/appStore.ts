/*
 * Gathers session, onboarding, profile and display facts from the store into one record and
 * mirrors it for code that cannot use hooks. Each input selector feeds a memoised one, which
 * builds a new record only when an input has changed. The mirror compares records by identity, so
 * without the memo each change of the store would count as news.
 */
import { quoteSelector } from '@frontend/app-core';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { getDefaultCountry, getDefaultQuoteForCountry } from '@frontend/monorepo-intl-legacy';
import {
  accountCreationDateSelector,
  accountProfileCountrySelector,
} from '@frontend/monorepo-user-account-legacy';
import {
  isOnboardingRequiredSelector,
  onboardingVerificationStateSelector,
} from '@frontend/onboarding-mobile';
import { createSelector } from '@reduxjs/toolkit';
import { balancesVisibilitySelector, FTUEBannerTimerSelector } from '../preferences';
import { createStoreObservable } from './createStoreObservable';

const SUPPORTED_QUOTES = ['USD', 'EUR', 'CAD', 'GBP', 'CHF', 'AUD'];

/**
 * Worked out once, when the module loads.
 */
const defaultQuote = getDefaultQuoteForCountry(getDefaultCountry());

/**
 * A quote outside the list, such as "JPY", is replaced by the default one, so followers never see
 * it.
 */
const supportedQuoteSelector = createSelector([quoteSelector], (quote) =>
  SUPPORTED_QUOTES.includes(quote) ? quote : defaultQuote,
);

/** The key facts of the store, for code outside screens. */
export const appStore$ = createStoreObservable(
  createSelector(
    [
      supportedQuoteSelector,
      isAuthenticatedSelector,
      onboardingVerificationStateSelector,
      isOnboardingRequiredSelector,
      accountProfileCountrySelector,
      accountCreationDateSelector,
      FTUEBannerTimerSelector,
      balancesVisibilitySelector,
    ],
    (
      quote,
      isAuthenticated,
      verificationState,
      isOnboardingRequired,
      country,
      accountCreationDate,
      FTUEBannerTimer,
      portfolioBalanceVisible,
    ) => ({
      quote,
      isAuthenticated,
      verificationState,
      isOnboardingRequired,
      profileCountry: country || undefined,
      accountCreationDate,
      FTUEBannerTimer,
      portfolioBalanceVisible,
    }),
  ),
);
