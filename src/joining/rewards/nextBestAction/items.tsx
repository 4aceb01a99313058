/*
 * Defines the suggestions of the list, each pairing a check of whether it suits the customer with
 * the place it leads to. Two items suit everybody and report themselves as available; the others
 * hand a status to GuardedItem, which reports it when it differs from what the list holds and
 * draws the row only if it is available. Loading has to be passed on faithfully: the whole list
 * waits for it, and a status settled too early would let the list show before the answer is known.
 */
import type { IconComponent } from '@frontend/design-system-core';
import {
  BundlesFilled,
  CandleTrade,
  Earn,
  Equity,
  Perps,
  RecurringBuy,
  Repeat,
  Target,
  UserPlus,
} from '@frontend/design-system-icons';
import {
  useAssetAutoEarn,
  useAutoEarnEligibility,
  useAutoEarnStrategies,
} from '@frontend/earn-sdk';
import { type AssetTab, AssetTabs } from '@frontend/explore-content';
import { useBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import { memo } from 'react';
import { useRootNavigation } from '../../../base/navigation';
import { CardIcon } from '../../../components/CardIcon';
import {
  useBoostedYieldByAssetName,
  useFormattedBoostedYieldBenefit,
  useOpenSubscriptionPlan,
  useUserHasSubscription,
  useUserSubscription,
  useVorlanPlusVisibility,
} from '../../../customer/membershipStatus';
import { useEarnApyPercent } from '../../../markets/earnRates';
import { useIsFuturesEnabled } from '../../../markets/futures';
import { USDG, useIsBundlesEnabled, useTokenizedAssetsConfig } from '../../../markets/markets';
import { useActionButtons } from '../../../tabs/actionPanel';
import { useFuturesOrderCallbacks } from '../../../trading/futures';
import { useRecurringBuy, useTradeCallbacks } from '../../../trading/trade';

import { GuardedItem, OpenItem } from './NextBestActionItem';
import { ICON_SIZE } from './NextBestActionItemBase';
import type { NextBestActionStatus } from './nextBestActions';
import { useReferralPlansDataWithNavigation } from './useReferralPlansDataWithNavigation';

/**
 * Tells the action buttons where they were opened from.
 */
const SOURCE = 'deposit-match-next-best-action';

interface GuardedItemProps {
  /** What the list holds for the item. */
  status: NextBestActionStatus | undefined;
}

const iconOf = (Icon: IconComponent) => <Icon size="md" tone="brand" />;

/**
 * Loading comes first, whatever the other value says: statusOf(true, true) is "loading", because
 * an answer drawn from unfinished data may still turn. Without a second argument the status is
 * settled at once.
 */
function statusOf(isAvailable: boolean, isLoading = false): NextBestActionStatus {
  if (isLoading) return 'loading';
  return isAvailable ? 'available' : 'unavailable';
}

/**
 * Needs no status from the list, since there is nothing to find out.
 */
export const NextBestActionItemTrade = memo(function TradeItem() {
  const { buy } = useActionButtons(SOURCE);
  return <OpenItem icon={iconOf(CandleTrade)} onPress={() => buy()} subject="TRADE" type="trade" />;
});

export const NextBestActionItemConvert = memo(function ConvertItem() {
  const { convert } = useActionButtons(SOURCE);
  return (
    <OpenItem icon={iconOf(Repeat)} onPress={() => convert()} subject="CONVERT" type="convert" />
  );
});

export const NextBestActionItemRecurringBuy = memo(function RecurringBuyItem({
  status,
}: GuardedItemProps) {
  // Suits those who have no recurring order yet. Until the scheduled actions have loaded, an empty
  // result does not prove that there are none, hence the loading flag.
  const { hasRecurringItems, isLoadingScheduledActions, navigateToRecurring } = useRecurringBuy();
  return (
    <GuardedItem
      icon={iconOf(RecurringBuy)}
      knownStatus={status}
      onPress={() => navigateToRecurring({ displayedIn: 'Offers' })}
      status={statusOf(!hasRecurringItems, isLoadingScheduledActions)}
      subject="RECURRING_BUY"
      type="recurringBuy"
    />
  );
});

/** With Auto Earn on, USDG earns by being held, so the way to it is to buy some. */
function useUSDGOffer() {
  const { buy } = useTradeCallbacks({ asset: USDG, asset_class: 'currency' });
  // The hook returns a function, which is then asked about the one asset.
  const autoEarn = useAssetAutoEarn()(USDG);
  // Of these two only the loading state is used, to keep the offer open until both have answered.
  const strategies = useAutoEarnStrategies();
  const eligibility = useAutoEarnEligibility();
  return {
    // Wrapped so that nothing a press hands over reaches the callback as an argument.
    buy: () => buy(),
    canEarn: autoEarn === 'earning' || autoEarn === 'possible',
    isLoading: strategies.isLoading || eligibility.isLoading,
  };
}

/**
 * For customers without a membership; members have the item below. The title names a rate, so
 * without one the item is unavailable: canEarn true with an undefined rate gives "unavailable"
 * once loading is over.
 */
export const NextBestActionItemUSDGEarn = memo(function USDGItem({ status }: GuardedItemProps) {
  const { hasActiveSubscriptionPlan: isMember, isLoading } = useUserHasSubscription();
  const offer = useUSDGOffer();
  const rate = useEarnApyPercent(USDG);
  return (
    <GuardedItem
      icon={iconOf(Earn)}
      knownStatus={status}
      onPress={offer.buy}
      rate={rate}
      status={statusOf(offer.canEarn && Boolean(rate) && !isMember, isLoading || offer.isLoading)}
      subject="USDG"
      type="usdgEarnAPY"
    />
  );
});

/**
 * The counterpart for members. The two conditions ask for opposite values of isMember, so at most
 * one of the USDG items is available at a time.
 */
export const NextBestActionItemUSDGEarnVorlanPlus = memo(function MemberUSDGItem({
  status,
}: GuardedItemProps) {
  const { hasActiveSubscriptionPlan: isMember, isLoading } = useUserHasSubscription();
  const offer = useUSDGOffer();
  // Asked for only once the customer is known to be a member, as nobody else has benefits to read.
  const subscription = useUserSubscription({ enabled: isMember });
  // The benefits are undefined until the subscription has loaded. The rate derived from them is
  // covered by subscription.isLoading in the status below.
  const { boostedYieldByAssetName: boostedYieldBenefit } = useBoostedYieldByAssetName({
    assetName: USDG,
    benefits: subscription.data?.benefits,
  });
  const rate = useFormattedBoostedYieldBenefit({ boostedYieldBenefit, preferApy: true });
  return (
    <GuardedItem
      icon={iconOf(Earn)}
      knownStatus={status}
      onPress={offer.buy}
      rate={rate}
      status={statusOf(
        isMember && offer.canEarn && Boolean(rate),
        isLoading || subscription.isLoading || offer.isLoading,
      )}
      subject="USDG_PLUS"
      type="usdgEarnVorlanPlusAPY"
    />
  );
});

/** To the tab of Explore that lists them. */
function useOpenExplore(tab: AssetTab) {
  const { navigate } = useRootNavigation();
  // Names the tab inside HomeTabs and hands the parameters on to it, so Explore opens with the
  // wanted list already chosen.
  return () => navigate('HomeTabs', { screen: 'Explore', params: { filterType: 'all', tab } });
}

/**
 * The check has no loading state, so the item is settled with its first report. Both hooks are
 * called inside the markup, which is sound only because that markup is rendered unconditionally.
 */
export const NextBestActionItemBundles = memo(function BundlesItem({ status }: GuardedItemProps) {
  return (
    <GuardedItem
      icon={iconOf(BundlesFilled)}
      knownStatus={status}
      onPress={useOpenExplore(AssetTabs.Bundles)}
      status={statusOf(useIsBundlesEnabled())}
      subject="BUNDLES"
      type="bundles"
    />
  );
});

export const NextBestActionItemReferrals = memo(function ReferralsItem({
  status,
}: GuardedItemProps) {
  // The flag guards both arguments of the status: when it is off, the item is unavailable at once
  // and the list does not wait for the referral plans to load.
  const isOffered = useBooleanFlag('isReferralFlowEnabled');
  // onPress may be missing, when there is nowhere to lead to. The item then counts as unavailable,
  // even with the flag on.
  const { isLoading, onPress } = useReferralPlansDataWithNavigation();
  return (
    <GuardedItem
      icon={iconOf(UserPlus)}
      knownStatus={status}
      onPress={onPress}
      status={statusOf(isOffered && Boolean(onPress), isOffered && isLoading)}
      subject="REFERRALS"
      type="referrals"
    />
  );
});

/**
 * Suits everybody, so the status is fixed. It still goes through GuardedItem, which stops
 * reporting once the list holds "available".
 */
export const NextBestActionItemCustomOrders = memo(function CustomOrdersItem({
  status,
}: GuardedItemProps) {
  // The same purchase as the trade item's, told apart by the option that preselects a custom
  // order.
  const { buy } = useActionButtons(SOURCE);
  return (
    <GuardedItem
      icon={iconOf(Target)}
      knownStatus={status}
      onPress={() => buy({ preselectCustomOrder: true })}
      status="available"
      subject="CUSTOM_ORDERS"
      type="customOrders"
    />
  );
});

export const NextBestActionItemVorlanPlus = memo(function MembershipItem({
  status,
}: GuardedItemProps) {
  // Whether to advertise the membership is decided by this hook; the item only passes the answer
  // on.
  const { shouldShowSubscriptionUpsell, isLoading } = useVorlanPlusVisibility();
  const { openSubscriptionPlan } = useOpenSubscriptionPlan();
  return (
    <GuardedItem
      icon={<CardIcon iconName="VorlanPlus" size={ICON_SIZE} />}
      knownStatus={status}
      onPress={openSubscriptionPlan}
      status={statusOf(shouldShowSubscriptionUpsell, isLoading)}
      subject="VORLAN_PLUS"
      type="vorlanPlus"
    />
  );
});

/**
 * Has a loading state, unlike the bundles item, because the configuration may still be on its way.
 * Both lead to Explore, each to its own tab.
 */
export const NextBestActionItemHoldex = memo(function HoldexItem({ status }: GuardedItemProps) {
  const { enabled, isLoading } = useTokenizedAssetsConfig();
  return (
    <GuardedItem
      icon={iconOf(Equity)}
      knownStatus={status}
      onPress={useOpenExplore(AssetTabs.TokenizedAssets)}
      status={statusOf(enabled, isLoading)}
      subject="HOLDEX"
      type="holdex"
    />
  );
});

export const NextBestActionItemPerpFutures = memo(function PerpFuturesItem({
  status,
}: GuardedItemProps) {
  // Called without arguments on a press, so no particular market is handed over from here.
  const { predict } = useFuturesOrderCallbacks();
  return (
    <GuardedItem
      icon={iconOf(Perps)}
      knownStatus={status}
      onPress={() => predict()}
      status={statusOf(useIsFuturesEnabled())}
      subject="PERP_FUTURES"
      type="perpFutures"
    />
  );
});
