/*
 * Condenses the Redux store into one observable object with quote, sign-in state, profile country
 * and account creation date. The selectors are memoised, so the object keeps its identity until
 * one of its four inputs changes. An empty country is turned into undefined.
 */
import { quoteSelector } from '@frontend/app-core';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { getDefaultCountry, getDefaultQuoteForCountry } from '@frontend/monorepo-intl-legacy';
import {
  accountCreationDateSelector,
  accountProfileCountrySelector,
} from '@frontend/monorepo-user-account-legacy';
import { createSelector } from '@reduxjs/toolkit';
import { createStoreObservable } from './createStoreObservable';

const SUPPORTED_QUOTES = ['USD', 'EUR', 'CAD', 'GBP', 'CHF', 'AUD'];

/**
 * Worked out once, when the module loads; a later change of country does not alter it.
 */
const defaultQuote = getDefaultQuoteForCountry(getDefaultCountry());

/**
 * 'EUR' passes through unchanged, while a quote outside the list, such as 'JPY', is replaced by
 * the default.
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
      accountProfileCountrySelector,
      accountCreationDateSelector,
    ],
    (quote, isAuthenticated, country, accountCreationDate) => ({
      quote,
      isAuthenticated,
      profileCountry: country || undefined,
      accountCreationDate,
    }),
  ),
);

export { canMakeAuthenticatedRequests$ } from '@frontend/trade-foundation';
