/*
 * Keeps one preference in step between the redux store and the customer's account. choose writes
 * to the store first, so the app changes without waiting, and then saves in the background. A
 * failed save puts the last saved value back and says so in a toast.
 */
import {
  numberFormatSettingSelector,
  quoteSelector,
  type StateWithAppShared,
  setNumberFormatSetting,
  setQuote,
} from '@frontend/app-core';
import { ToastService } from '@frontend/design-system-ui-kit-mobile';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { watchCustomer } from '@frontend/storage';
import {
  getPreferencesCacheKeys,
  invalidateOperations,
  retryLostAnswer,
  updatePreferences,
} from '@frontend/zweb-internal-handlers';
import { useMutation, useQueryClient } from '@tanstack/react-query';
import { useRef } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { t } from '../texts';

const SETTINGS = {
  'global.display_currency': { selector: quoteSelector, toAction: setQuote },
  'global.numbers_format': {
    selector: numberFormatSettingSelector,
    toAction: setNumberFormatSetting,
  },
};

/** A choice holds at once. The account keeps it too, or the next load would bring the former one back. */
export function useAccountSetting(preference: keyof typeof SETTINGS) {
  const { selector, toAction } = SETTINGS[preference];
  const dispatch = useDispatch();
  const store = useStore<StateWithAppShared>();
  const client = useQueryClient();
  const value = useSelector(selector);
  const isAuthenticated = useSelector(isAuthenticatedSelector);
  // The value to return to on failure. useRef takes only the first render's value, so unsaved
  // choices do not overwrite it: with USD saved, EUR saved next and GBP refused, it goes back to
  // EUR.
  const savedValue = useRef(value);

  const { mutate: save } = useMutation({
    // One after the other, so that the last choice is the one that stays.
    scope: { id: preference },
    networkMode: 'always',
    retry: retryLostAnswer,
    mutationFn: (chosen: string) => updatePreferences({ payload: { [preference]: chosen } }),
    onSuccess(_answer, chosen) {
      savedValue.current = chosen;
      void invalidateOperations(client, [getPreferencesCacheKeys()]);
    },
    onMutate: watchCustomer,
    onError(_error, chosen, hasCustomerLeft) {
      // Undoes only what is still on show. If A is chosen and then B, a failure of A finds B in
      // the store and leaves it alone. The store is read directly because the rendered value may
      // be out of date by now.
      if (hasCustomerLeft?.() || selector(store.getState()) !== chosen) return;
      dispatch(toAction(savedValue.current));
      ToastService.show({ tone: 'negative', text: t('PREFERENCES.NOT_SAVED') });
    },
  });

  function choose(chosen: string): void {
    dispatch(toAction(chosen));
    // Without a session there is no account to save to, so the choice stays in the store.
    if (isAuthenticated) save(chosen);
  }

  return { value, choose };
}
