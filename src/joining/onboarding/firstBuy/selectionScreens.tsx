/*
 * Holds the screens on which a first asset is chosen, in two pairs of a promoted grid and a full
 * crypto search. In the engage flow a coin from the grid opens the trade screen, one from the
 * search leads to the recurring-buy question, and skipping goes on to the next onboarding module.
 * In the buy flow both open the trade screen, and skipping pops to the top. Except for the engage
 * flow's search, the screens watch for a first trade, so that returning after it moves the
 * customer on.
 */
import { AssetTabs } from '@frontend/explore-content';
import { useAsyncMutex } from '@frontend/hooks';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import type { AssetEntry } from '@frontend/trade-foundation';
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useRootNavigation } from '../../../base/navigation';
import { DeferredRouteLoader } from '../../../components/DeferredRouteLoader';
import {
  useDoneOnLeaving,
  useOnboardingFlowIdentityVerified,
} from '../../../customer/onboardingFlow';
import { useSearchViewData } from '../../../markets/search';
import {
  AnalyticsFlowIdProvider,
  Buy,
  buildTradeRouteParams,
  type TradeSearchParams,
  useHasMadeFirstTrade,
} from '../../../trading/trade';

import { AssetSelection } from './AssetSelection';
import { useFirstBuy } from './useFirstBuy';

/**
 * The hidden tabs are computed from the enum, so a tab added there later is hidden here as well.
 */
const CRYPTO_ONLY: TradeSearchParams = {
  variant: 'buy',
  tab: AssetTabs.Crypto,
  hideTabs: Object.values(AssetTabs).filter((tab) => tab !== AssetTabs.Crypto),
};

const trackSkip = (displayedIn: string) =>
  trackingPlan.elementClicked({ type: 'Button', elementId: 'Skip', displayedIn });

/**
 * No asset is chosen yet when the hook runs, so the prefilled currency and amount are the same
 * whichever one is picked afterwards.
 */
function useOpenBuy() {
  const navigation = useRootNavigation();
  const { prefill } = useFirstBuy();
  return (receive: AssetEntry) =>
    navigation.navigate('Trade', buildTradeRouteParams('buy', { receive }, prefill));
}

/**
 * A buy's success screen closes onto the selection, which has nothing left to ask by then. True from the
 * trade on: where it leads next may still have to be read.
 */
function useLeaveAfterFirstTrade(leave: () => void): boolean {
  const { hasMadeFirstTrade } = useHasMadeFirstTrade();
  const isFocused = useIsFocused();
  // State keeps the value of the first render, so `isDone` needs the flag to turn true while the
  // screen is mounted. For someone who had already traded it is true && !true, thus false, and
  // they aren't sent away.
  const [hadTraded] = useState(hasMadeFirstTrade);
  const isDone = hasMadeFirstTrade && !hadTraded;
  // Lets the effect call the newest `leave` without depending on it. The engage flow passes a new
  // function on each render, which as a dependency would run the effect again each time.
  const onReturn = useEffectEvent(leave);
  useEffect(() => {
    // The trade is made on a screen in front of this one, so leaving has to wait until this one
    // has the focus again.
    if (isFocused && isDone) onReturn();
  }, [isFocused, isDone]);
  return isDone;
}

function CryptoSearch({ onPick }: { onPick: (asset: AssetEntry) => void }) {
  const data = useSearchViewData({ variant: 'buy' });
  return (
    <AnalyticsFlowIdProvider>
      <Buy {...data} onAssetSelect={onPick} params={CRYPTO_ONLY} preventNavigationOnAssetSelect />
    </AnalyticsFlowIdProvider>
  );
}

export function OnboardingPromotedAssetSelection() {
  const navigation = useRootNavigation();
  const { refetch, handleNavigateToNextModule } = useOnboardingFlowIdentityVerified('recurringBuy');
  const { withMutex, isExecuting } = useAsyncMutex();
  // Refetches first, so that the next module is chosen from the current state and not from what
  // was read on arrival.
  const goOn = () => void withMutex(async () => handleNavigateToNextModule(await refetch()));
  const openBuy = useOpenBuy();
  if (useLeaveAfterFirstTrade(goOn)) return <DeferredRouteLoader />;
  return (
    <AssetSelection
      isSkipping={isExecuting}
      onAssetPress={openBuy}
      onSeeAll={() => navigation.navigate('OnboardingAssetSelection')}
      onSkip={() => {
        trackSkip('Engage flow - Promoted Asset Selection');
        goOn();
      }}
    />
  );
}

export function OnboardingAssetSelection() {
  const navigation = useRootNavigation();
  return (
    <CryptoSearch
      onPick={({ asset }) => navigation.navigate('OnboardingRecurringBuy', { assetCode: asset })}
    />
  );
}

export function OnboardingBuyFlowPromotedAssets() {
  const navigation = useRootNavigation();
  // Or the engage flow would make the same offer again.
  useDoneOnLeaving('recurringBuy');
  // The result is ignored here, as popping to the top has nothing to read first and so needs no
  // loader.
  useLeaveAfterFirstTrade(navigation.popToTop);
  return (
    <AssetSelection
      onAssetPress={useOpenBuy()}
      onSeeAll={() => navigation.navigate('OnboardingBuyFlowAssetSelection')}
      onSkip={() => {
        trackSkip('Buy flow - Promoted Asset Selection');
        navigation.popToTop();
      }}
    />
  );
}

/**
 * The grid underneath stays mounted and watches for the trade too; the focus check lets only the
 * screen in front act on it.
 */
export function OnboardingBuyFlowAssetSelection() {
  useLeaveAfterFirstTrade(useRootNavigation().popToTop);
  return <CryptoSearch onPick={useOpenBuy()} />;
}
