import { Decimal } from 'decimal.js';
import { useSelector } from 'react-redux';
import { balancesVisibilitySelector } from '../../../base/preferences';
import { useIsMultipleAssetStakingEnabled } from '../gates/features';
import { type StakeAmounts, useStakeDraft } from './MultiAssetStakingStack';
import { type StakeableAsset, useStakeableAssets } from './useStakeableAssets';

/** A part that a strategy wouldn't take is left out, for the customer to raise. */
const toSuggestions = (assets: readonly StakeableAsset[], percentage: number): StakeAmounts =>
  Object.fromEntries(
    assets.map(({ asset, minAmountQuote, maxAmountQuote }) => {
      const part = Decimal.mul(maxAmountQuote, percentage).div(100);
      const amount = part.toDecimalPlaces(2, Decimal.ROUND_DOWN).toNumber();
      return [asset, amount < minAmountQuote ? 0 : amount];
    }),
  );

/** How much of each asset to stake: what was typed, or else what is suggested at the latest prices. */
export function useStakeAmounts() {
  const { assets, ...query } = useStakeableAssets();
  const { defaultPercentage } = useIsMultipleAssetStakingEnabled();
  const areHidden = !useSelector(balancesVisibilitySelector);
  // Who hides what they have would find all of it typed in.
  const suggested = toSuggestions(assets, areHidden ? 0 : defaultPercentage);
  return { assets, amounts: { ...suggested, ...useStakeDraft().typed }, ...query };
}
