import {
  createGetPreferencesQueryOptions,
  type getPreferences,
  getPreferencesCacheKeys,
  type PreferenceMap,
  useGetPreferences,
} from '@frontend/zweb-internal-handlers';
import { getZwebRequestConfig } from '@frontend/zweb-request';
import { type UseQueryOptions, useQuery } from '@tanstack/react-query';
import { useState } from 'react';

type Answer = Awaited<ReturnType<typeof getPreferences>>;

interface PreferencesArgs<Selected> {
  options?: Omit<UseQueryOptions<Answer, Error, Selected>, 'queryKey' | 'queryFn'>;
}

// A pattern that begins with "!" leaves out what another one asked for.
const generalQuery = { keys: ['global.*', 'onboarding.*'] };
const proKeys = ['pro.web.*', '!pro.web.active_layout', '!pro.web.custom_layouts'];
const lifecycleQuery = { keys: ['user_lifecycle'] };

export const USER_LIFECYCLE_PREFERENCES_PARAMS = { query: lifecycleQuery };

const PRO_ORIGIN = '6081';
const LIFECYCLE_STALE_TIME_MS = 300_000;
const requestOptions = { headers: { 'x-initiated-through': '@frontend/user-preferences' } };

/** Whether the package runs in the Pro app, which marks its requests. */
export const isPro = (): boolean =>
  getZwebRequestConfig()?.requestDefaults?.headers?.['x-vorigin'] === PRO_ORIGIN;

const getQuery = () => (isPro() ? { keys: [...generalQuery.keys, ...proKeys] } : generalQuery);

export const getUserPreferencesCacheKeys = () => getPreferencesCacheKeys({ query: getQuery() });

export function useUserPreferences<Selected = PreferenceMap>({
  options = {},
}: PreferencesArgs<Selected> = {}) {
  const { select, ...rest } = options;
  const [query] = useState(getQuery);
  return useQuery(
    createGetPreferencesQueryOptions<Selected | undefined>({
      params: { query, options: requestOptions },
      options: {
        ...rest,
        select(answer) {
          const preferences = answer.data?.result;
          if (!preferences) return undefined;
          return select ? select(answer) : (preferences as Selected);
        },
      },
    }),
  );
}

/** Facts about the customer; a missing one counts as false. */
export interface LifecyclePreferences {
  current_tier?: number;
  needs_remediation?: boolean;
  is_pending_verification?: boolean;
  has_balance?: boolean;
  has_traded?: boolean;
  has_transacted?: boolean;
  has_transacted_ptl?: boolean;
  can_fund_fiat?: boolean;
  can_fund_crypto?: boolean;
  can_withdraw_fiat?: boolean;
  can_withdraw_crypto?: boolean;
  can_trade?: boolean;
  can_trade_equities?: boolean;
  can_trade_margin?: boolean;
  can_trade_futures?: boolean;
  earn_available?: boolean;
  has_selected_communication_preferences?: boolean;
  has_active_vorlan_plus_subscription?: boolean;
  has_ever_had_vorlan_plus?: boolean;
}

/** Invalidated by whatever changes the customer's lifecycle, such as a finished onboarding. */
export const lifecyclePreferencesCacheKeys = getPreferencesCacheKeys(
  USER_LIFECYCLE_PREFERENCES_PARAMS,
);

const selectLifecycle = (answer: Answer) => answer.data?.result?.user_lifecycle?.value;

export const useLifecyclePreferences = <Selected = LifecyclePreferences | undefined>({
  options,
}: PreferencesArgs<Selected> = {}) =>
  useGetPreferences<Selected>({
    params: { ...USER_LIFECYCLE_PREFERENCES_PARAMS, options: requestOptions },
    options: {
      select: selectLifecycle as (answer: Answer) => Selected,
      staleTime: LIFECYCLE_STALE_TIME_MS,
      refetchOnWindowFocus: false,
      refetchOnMount: ({ state }) => state.isInvalidated,
      refetchOnReconnect: false,
      meta: { isRereadWhenShown: true },
      ...options,
    },
  });
