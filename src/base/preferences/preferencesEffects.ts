import { type Effect, setNumberFormatSetting, setQuote } from '@frontend/app-core';
import { filterSignOutAction } from '@frontend/monorepo-auth-native-legacy';
import {
  getDefaultCountry,
  getDefaultQuoteForCountry,
  isNumberFormatSetting,
} from '@frontend/monorepo-intl-legacy';
import {
  extractAccountPreferencesValue,
  setAccountPreferences,
} from '@frontend/monorepo-user-account-legacy';
import { filter, mergeMap } from 'rxjs';

/** What the customer chose on any device holds on this one too. */
const applyAccountPreferences$: Effect = (action$) =>
  action$.pipe(
    filter(setAccountPreferences.match),
    mergeMap(({ payload }) => {
      const quote = extractAccountPreferencesValue<string>(payload, 'global.display_currency');
      const format = extractAccountPreferencesValue<string>(payload, 'global.numbers_format');
      return [
        ...(quote ? [setQuote(quote)] : []),
        ...(format && isNumberFormatSetting(format) ? [setNumberFormatSetting(format)] : []),
      ];
    }),
  );

/** The next customer may have chosen nothing, and must not get the former one's choices. */
const forgetAccountPreferences$: Effect = (action$) =>
  filterSignOutAction(action$).pipe(
    mergeMap(() => [
      setQuote(getDefaultQuoteForCountry(getDefaultCountry())),
      setNumberFormatSetting('system'),
    ]),
  );

export const preferencesEffects = [applyAccountPreferences$, forgetAccountPreferences$];
