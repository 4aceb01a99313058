/*
 * Narrows the allocatable assets to those with a bonded strategy that isn't restaking, and works
 * out the bounds for staking them. toNativeAmount goes the other way, from a chosen display amount
 * to the asset units that are sent.
 */
import {
  getRoomUnderCap,
  isBondedStrategy,
  isRestakingStrategy,
  useGetAssetInfoList,
} from '@frontend/earn-sdk';
import { Decimal } from 'decimal.js';
import { getMaxAssetDecimals } from '../../../markets/markets';
import { useAllocatableAssets } from '../home/useAllocatableAssets';

/** What the customer holds and can stake on a network, with the bounds in the display currency. */
export function useStakeableAssets() {
  const { assets, ...query } = useAllocatableAssets();
  const { data: infos } = useGetAssetInfoList();
  const stakeable = assets.flatMap((item) => {
    const strategy = item.strategies.find(
      (each) => isBondedStrategy(each) && !isRestakingStrategy(each),
    );
    if (!strategy) return [];
    const info = infos?.find(({ asset }) => asset === item.asset);
    const price = new Decimal(item.quoteAvailableBalance).div(item.availableBalance);
    const room = getRoomUnderCap(strategy, strategy.allocation);
    const most = Decimal.min(item.availableBalance, room ?? item.availableBalance);
    // The minimum rounds up and the maximum down, so that both stay inside the real limits. At a
    // price of 3.3333, a minimum of 1 and at most 10 units, they are 3.34 and 33.33.
    const minimum = price.mul(strategy.user_min ?? 0).toDecimalPlaces(2, Decimal.ROUND_UP);
    const maximum = price.mul(most).toDecimalPlaces(2, Decimal.ROUND_DOWN);
    return minimum.gt(maximum) || most.isZero()
      ? []
      : {
          asset: item.asset,
          strategy,
          decimals: getMaxAssetDecimals(info, 'funding'),
          price: price.toNumber(),
          available: most.toNumber(),
          minAmountQuote: minimum.toNumber(),
          maxAmountQuote: maximum.toNumber(),
        };
  });
  return { assets: stakeable, ...query };
}

export type StakeableAsset = ReturnType<typeof useStakeableAssets>['assets'][number];

/** In the asset: all of it when the whole value is chosen, so that no dust stays behind. */
export function toNativeAmount(item: StakeableAsset, amountQuote: number): string {
  // Those 10 units have a maximum of 33.33, and dividing back would give about 9.9991. toFixed
  // also keeps small amounts out of exponent notation.
  if (amountQuote >= item.maxAmountQuote) return new Decimal(item.available).toFixed();
  return new Decimal(amountQuote)
    .div(item.price)
    .toDecimalPlaces(item.decimals, Decimal.ROUND_DOWN)
    .toFixed();
}
