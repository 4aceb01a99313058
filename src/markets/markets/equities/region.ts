/*
 * Tells where a customer lives from the account's country and, for the selectors about home, from
 * the default country when the account has none.
 */
import { getDefaultCountry } from '@frontend/monorepo-intl-legacy';
import {
  accountProfileCountrySelector,
  type StateWithUserAccount,
} from '@frontend/monorepo-user-account-legacy';

/**
 * Codes are matched as written, in capitals: "DE" is found, "de" is not.
 */
const EUROPEAN_ECONOMIC_AREA = new Set(
  'AT BE BG CY CZ DE DK EE ES FI FR GR HR HU IE IS IT LI LT LU LV MT NL NO PL PT RO SE SI SK'.split(
    ' ',
  ),
);

export const isEEACountry = (country: string | undefined): boolean =>
  EUROPEAN_ECONOMIC_AREA.has(country ?? '');

/** A visitor's device tells where they live. */
const homeSelector = (state: StateWithUserAccount): string | undefined =>
  accountProfileCountrySelector(state) ?? getDefaultCountry();

export const isEEAUserSelector = (state: StateWithUserAccount): boolean =>
  isEEACountry(homeSelector(state));

/**
 * An unknown home counts as outside the US.
 */
export const livesOutsideUSSelector = (state: StateWithUserAccount): boolean =>
  homeSelector(state) !== 'US';

/**
 * Looks at the account alone, so a visitor with a US device gives false; the Canadian selector
 * works the same way.
 */
export const isUSAccountSelector = (state: StateWithUserAccount): boolean =>
  accountProfileCountrySelector(state) === 'US';

export const isCanadianAccountSelector = (state: StateWithUserAccount): boolean =>
  accountProfileCountrySelector(state) === 'CA';
