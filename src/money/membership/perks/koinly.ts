/*
 * Gathers what the screens need to know about Koinly: the parameters for connecting it, whether it
 * is connected, and the discount ready for display. `useKoinly` relies on the account's OAuth
 * connections and works without a plan, whereas `useFormattedKoinlyBenefitValues` starts from the
 * plan in the context and resolves its benefits.
 */
import { useFormattedPercent } from '@frontend/formatting-core';
import { useVisibleEffect } from '@frontend/hooks';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { Decimal } from 'decimal.js';
import { useSelector } from 'react-redux';
import { useListOAuthConnections } from '../../../base/operations';
import { isKoinlyAvailableSelector } from '../../../base/preferences';
import { useResolvedSubscriptionBenefits } from '../../../customer/membershipStatus';

import { useSubscriptionPlan } from '../SubscriptionPlansContext';

const isInDevelopment = process.env.EXPO_PUBLIC_CATALOGUE === '1';

/**
 * The same id goes out with the connect request and is looked for among the connections
 * afterwards, so both must use this constant.
 */
export const KOINLY_CLIENT_ID =
  process.env.EXPO_PUBLIC_KOINLY_CLIENT_ID || (isInDevelopment ? 'koinly' : undefined);
const KOINLY_REDIRECT_URI = process.env.EXPO_PUBLIC_KOINLY_REDIRECT_URI || undefined;

/** Of the request that connects Koinly to the account. */
export const KOINLY_CONNECT_QUERY_PARAMS = {
  client_id: KOINLY_CLIENT_ID ?? null,
  redirect_uri: KOINLY_REDIRECT_URI ?? null,
  response_type: 'code',
};

/**
 * Stands in wherever the benefit gives no usable percentage.
 */
const BASIC_DISCOUNT_PERCENT = 25;

/** As a share. */
export const toKoinlyDiscount = (percent: number | string | undefined): string =>
  Decimal.div(Number(percent) || BASIC_DISCOUNT_PERCENT, 100).toFixed();

export function useKoinly() {
  const enabled = useSelector(isAuthenticatedSelector);
  // Not fetched until the customer is signed in; until then the list defaults to empty and nothing
  // counts as connected.
  const { data = [], isLoading, refetch } = useListOAuthConnections({ options: { enabled } });
  // It may have been connected on the screens that this one led to.
  useVisibleEffect(() => {
    // `cancelRefetch: false` lets a request already under way finish instead of starting it anew.
    if (enabled) void refetch({ cancelRefetch: false });
  }, [enabled, refetch]);
  return {
    isKoinlyConnected: enabled && data.some(({ client }) => client.id === KOINLY_CLIENT_ID),
    isKoinlyLoading: isLoading,
    isKoinlyEnabled: useSelector(isKoinlyAvailableSelector),
  };
}

/** Inside `SubscriptionPlansContextProvider`. */
export function useFormattedKoinlyBenefitValues() {
  const plan = useSubscriptionPlan();
  // The ids are undefined until the plan has loaded, which is why the loading flag below covers
  // both queries.
  const resolved = useResolvedSubscriptionBenefits({ benefits: plan.data?.benefits });
  const benefit = resolved.data?.['koinly/discount_1'];
  const format = { decimals: 'flex' } as const;
  // The percentage is formatted from a share: 30 becomes "0.3", while undefined, 0 or text that
  // isn't a number becomes "0.25".
  return {
    koinlyDiscountBenefit: benefit,
    hasOnlyBasicDiscount: benefit?.discount_percent === undefined,
    koinlyDiscountPercentage: useFormattedPercent(
      toKoinlyDiscount(benefit?.discount_percent),
      format,
    ),
    koinlyDiscountPercentageBasic: useFormattedPercent(toKoinlyDiscount(undefined), format),
    koinlyDiscountTransactions: benefit?.transaction_count,
    isKoinlyDiscountBenefitLoading: plan.isLoading || resolved.isLoading,
  };
}
