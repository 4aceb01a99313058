/*
 * Collects holdings, auto-earn state and strategies for the USDG and earn cards, then leaves the
 * choice to the pure functions in `decisions`. Both hooks first work out which cards may show and
 * use that to enable their larger requests, so a slot with nothing to show asks for little.
 * Loading flags are joined with "or", which keeps the decision waiting until the slowest answer is
 * in.
 */
import {
  useAssetAutoEarn,
  useAutoEarnEligibility,
  useAutoEarnMetadata,
  useAutoEarnStrategies,
  useListStrategies,
} from '@frontend/earn-sdk';
import { useJsonFlag } from '@frontend/monorepo-feature-flags-legacy';
import { type PortfolioDetailAnswer, usePortfolioDetail } from '@frontend/portfolio-sdk';
import { USDG, useGetAssetStatus } from '../../../markets/markets';
import { useIsDefiEarnCardEnabled, useNavigateToDeFiEarn } from '../../../money/earn';

import { decideEarnCard, decideUSDGYieldCard } from './decisions';
import { useMayShow } from './useMayShow';

/**
 * A missing `class` is taken as a currency. The balance is text: '0.00' becomes 0 and a missing
 * one NaN, and both are left out. Without a result the whole selection is undefined, which
 * `useHeldAssets` turns into an empty list.
 */
const selectHeldAssets = ({ data }: PortfolioDetailAnswer) =>
  data?.result?.assets
    ?.filter(({ class: kind = 'currency', cash_balance }) => {
      return kind === 'currency' && Number(cash_balance) > 0;
    })
    .map(({ asset }) => asset);

/** Codes only, so that a moving balance redraws no card. */
function useHeldAssets(enabled: boolean) {
  const { data: heldAssets = [], isLoading } = usePortfolioDetail({
    options: { enabled, select: selectHeldAssets },
  });
  return { heldAssets, isLoading };
}

export function useShouldRenderUSDGYieldCardV2() {
  const mayShowUpsell = useMayShow('usdg-upsell');
  const mayShowConvert = useMayShow('usdg-convert');
  const enabled = mayShowUpsell || mayShowConvert;
  const isTradable = useGetAssetStatus(USDG) === 'tradable';
  const eligibility = useAutoEarnEligibility();
  const { isLoading: areStrategiesLoading } = useAutoEarnStrategies({ enabled });
  const autoEarnOf = useAssetAutoEarn({ enabled });
  const autoEarn = autoEarnOf(USDG);
  const { heldAssets, isLoading } = useHeldAssets(enabled);
  // An asset that already earns is taken out of the holdings: with USDC earning and USDT not, the
  // conversion offered is from USDT. USDG itself stays in, because the decision needs it to hold
  // back the upsell.
  return decideUSDGYieldCard({
    mayShowUpsell,
    mayShowConvert,
    isLoading: isLoading || areStrategiesLoading || eligibility.isLoading,
    isOffered: isTradable && (autoEarn === 'earning' || autoEarn === 'possible'),
    // Nobody is asked to pay for a conversion so that something earns which does already.
    heldAssets: heldAssets.filter((asset) => asset === USDG || autoEarnOf(asset) !== 'earning'),
    feeFreeAssets: useJsonFlag('usdgFeeFreeConversions'),
  });
}

export function useShouldRenderEarnCardV2() {
  const hasBtcVault = useNavigateToDeFiEarn({ asset: 'BTC' }).canNavigate;
  const hasVault = useNavigateToDeFiEarn({ asset: 'USDC' }).canNavigate;
  // The hook stands left of `&&` so that it runs on every render; on the right it would be skipped
  // whenever `hasVault` is false. The permits below follow the same order.
  const hasDefi = useIsDefiEarnCardEnabled() && hasVault;
  const mayShow = {
    btcVault: useMayShow('btc-vault') && hasBtcVault,
    defi: useMayShow('defi-earn') && hasDefi,
    autoEarn: useMayShow('auto-earn-upsell'),
    bonded: useMayShow('earn-bonded-upsell'),
    opportunity: useMayShow('earn-eligible-bonded-assets'),
  };
  const enabled = Object.values(mayShow).includes(true);
  const autoEarn = useAutoEarnMetadata({ enabled });
  const strategies = useListStrategies({}, { enabled });
  const { heldAssets, isLoading } = useHeldAssets(enabled);
  // Bonded strategies without an `apr_estimate` are dropped here, so an `EarnOpportunity` has one
  // to show.
  return decideEarnCard({
    mayShow,
    isLoading: isLoading || strategies.isLoading || autoEarn.isLoading,
    heldAssets,
    canActivateAutoEarn: !autoEarn.isAutoEarnActive && autoEarn.inactiveAutoEarnTypes.length > 0,
    bondedStrategies:
      strategies.data?.items.flatMap(({ id, asset, lock_type, apr_estimate }) =>
        lock_type.type === 'bonded' && apr_estimate ? [{ id, asset, apr_estimate }] : [],
      ) ?? [],
  });
}
