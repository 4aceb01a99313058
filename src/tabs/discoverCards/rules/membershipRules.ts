/*
 * Decides on the membership cards: the upsell or remaining volume, and the fees that a membership
 * could have saved. The first hook merges two sources that may each fail, and makes sure the
 * result cannot wait forever. The second adds up recent fees, and reports exposure to the
 * experiment before it hides the card from the control group.
 */
import { useNow } from '@frontend/hooks';
import { calcTotalFees } from '@frontend/portfolio-sdk';
import { startOfDay } from 'date-fns/startOfDay';
import { subDays } from 'date-fns/subDays';
import { useEffect } from 'react';
import { useUserSubscription, useVorlanPlusVisibility } from '../../../customer/membershipStatus';
import { useAllTransactions } from '../../../money/membership';

import { useIsVorlanPlusPotentialFeeSavedCardEnabled } from '../experiments';
import { decideFeeSavingsCard, decideVorlanPlusCard } from './decisions';
import { toTradeLegs, useGetUniqueAssets } from './uniqueAssets';
import { useMayShow } from './useMayShow';

const FEE_PERIOD_DAYS = 30;
/** In which fees are held against what the membership costs. */
export const FEES_CURRENCY = 'USD';

export function useShouldRenderVorlanPlusCardV2() {
  const { isError, ...visibility } = useVorlanPlusVisibility();
  const subscription = useUserSubscription({ enabled: true });
  // True when visibility failed, or when the subscription loaded with no benefits. The empty
  // object given then counts as 0 remaining, so a member ends at 'EMPTY'.
  const isUnknowable = isError || (subscription.isSuccess && !subscription.data?.benefits.length);
  // The spread comes first so that `isLoading` and `benefits` below replace the values it brings.
  return decideVorlanPlusCard({
    ...visibility,
    mayShowUpsell: useMayShow('vorlan-plus-upsell'),
    mayShowVolume: useMayShow('vorlan-plus-volume-remaining'),
    isLoading: visibility.isLoading || subscription.isLoading,
    status: subscription.data?.status,
    // Benefits that will never arrive would leave a skeleton for good.
    benefits: visibility.benefits ?? (isUnknowable ? {} : undefined),
  });
}

/** The control group's fees are read too: both groups count as exposed by the same rule. */
export function useShouldRenderVorlanPlusFeeSavingsCard() {
  const {
    isInPotentialFeeSavedCardExperiment,
    isPotentialFeeSavedCardEnabled,
    startExperimentTracking,
  } = useIsVorlanPlusPotentialFeeSavedCardEnabled();
  const { shouldShowSubscriptionUpsell } = useVorlanPlusVisibility();
  const mayShow =
    useMayShow('vorlan-plus-fee-savings') &&
    isInPotentialFeeSavedCardExperiment &&
    shouldShowSubscriptionUpsell;
  // Cut to midnight so that the request's parameter stays the same during a day. At 15:00 it
  // reaches back to the start of the day thirty days earlier.
  const since = startOfDay(subDays(useNow('day'), FEE_PERIOD_DAYS)).toISOString();
  const { transactions, isLoading, error } = useAllTransactions(
    { areas: ['simple_trading'], from_time: since, quote: FEES_CURRENCY },
    { enabled: mayShow },
  );
  const assets = useGetUniqueAssets(transactions.flatMap(toTradeLegs));
  // An error counts as no fees, which is below the threshold and hides the card, instead of
  // judging by a partial sum.
  const fees = error ? 0 : calcTotalFees(transactions);
  const result = decideFeeSavingsCard({ mayShow, isLoading, fees, assets });

  // Only a card is an object; 'EMPTY' and 'LOADING' are strings. Exposure thus starts once the
  // fees are known and high enough.
  const qualifies = typeof result === 'object';
  useEffect(() => {
    if (qualifies) startExperimentTracking();
  }, [qualifies, startExperimentTracking]);
  return isPotentialFeeSavedCardEnabled ? result : 'EMPTY';
}
