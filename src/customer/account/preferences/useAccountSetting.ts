import {
  numberFormatSettingSelector,
  quoteSelector,
  type StateWithAppShared,
  setNumberFormatSetting,
  setQuote,
} from '@frontend/app-core';
import { ToastService } from '@frontend/design-system-ui-kit-mobile';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import {
  loadAccountPreferences,
  type StateWithLoading,
} from '@frontend/monorepo-user-account-legacy';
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
import { loadingAccountPreferencesSelector } from '../../../base/appLoading';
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
  const store = useStore<StateWithAppShared & StateWithLoading>();
  const client = useQueryClient();
  const value = useSelector(selector);
  const isAuthenticated = useSelector(isAuthenticatedSelector);
  const savedValue = useRef(value);

  const { mutate: save, isPending: isSaving } = useMutation({
    // One after the other, so that the last choice is the one that stays.
    scope: { id: preference },
    networkMode: 'always',
    retry: retryLostAnswer,
    mutationFn: (chosen: string) => updatePreferences({ payload: { [preference]: chosen } }),
    onMutate: () => ({
      hasCustomerLeft: watchCustomer(),
      wasLoading: loadingAccountPreferencesSelector(store.getState()),
    }),
    onSuccess(_answer, chosen, { wasLoading }) {
      savedValue.current = chosen;
      void invalidateOperations(client, [getPreferencesCacheKeys()]);
      // That load may bring the former choice. Loads run one after the other, so this one holds.
      if (wasLoading) dispatch(loadAccountPreferences([preference]));
    },
    onError(_error, chosen, before) {
      if (before?.hasCustomerLeft() || selector(store.getState()) !== chosen) return;
      dispatch(toAction(savedValue.current));
      ToastService.show({ tone: 'negative', text: t('PREFERENCES.NOT_SAVED') });
    },
  });

  function choose(chosen: string): void {
    // What shows while nothing is being saved is the account's, also if it loaded after the screen.
    if (!isSaving) savedValue.current = value;
    dispatch(toAction(chosen));
    if (isAuthenticated) save(chosen);
  }

  return { value, choose };
}
