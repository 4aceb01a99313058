import { numberFormatSettingSelector, setNumberFormatSetting } from '@frontend/app-core';
import { ToastService } from '@frontend/design-system-ui-kit-mobile';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import type { NumberFormatSetting } from '@frontend/monorepo-intl-legacy';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import { watchCustomer } from '@frontend/storage';
import { updatePreferences } from '@frontend/zweb-internal-handlers';
import { useMutation } from '@tanstack/react-query';
import { useRef } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { t } from '../texts';

type Store = { getState: () => Parameters<typeof numberFormatSettingSelector>[0] };

/** A choice holds at once. The account keeps it too, or the next load would bring the former one back. */
export function useNumberFormat() {
  const dispatch = useDispatch();
  const store: Store = useStore<ReturnType<Store['getState']>>();
  const numberFormat = useSelector(numberFormatSettingSelector);
  const isAuthenticated = useSelector(isAuthenticatedSelector);
  const savedFormat = useRef(numberFormat);

  const { mutate: save } = useMutation({
    // One after the other, so that the last choice is the one that stays.
    scope: { id: 'numberFormat' },
    networkMode: 'always',
    mutationFn: (chosen: string) =>
      updatePreferences({ payload: { 'global.numbers_format': chosen } }),
    onSuccess(_answer, chosen) {
      savedFormat.current = chosen;
    },
    onMutate: watchCustomer,
    onError(_error, chosen, hasCustomerLeft) {
      if (hasCustomerLeft?.()) return;
      if (numberFormatSettingSelector(store.getState()) !== chosen) return;
      dispatch(setNumberFormatSetting(savedFormat.current));
      ToastService.show({ tone: 'negative', text: t('PREFERENCES.NOT_SAVED') });
    },
  });

  function selectNumberFormat(chosen: NumberFormatSetting) {
    void trackingPlan.numberFormatChanged();
    // Every amount on every screen is drawn anew: the press has to end first.
    setTimeout(() => {
      dispatch(setNumberFormatSetting(chosen));
      if (isAuthenticated) save(chosen);
    }, 0);
  }

  return { numberFormat, selectNumberFormat };
}
