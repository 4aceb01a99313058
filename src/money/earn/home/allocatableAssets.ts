import { compareAvailableBalance, type EarnStrategyWithAllocation } from '@frontend/earn-sdk';

interface Holding {
  asset: string;
  class?: string;
  /** What is neither locked nor promised to an order. */
  avail_trade?: string;
  avail_trade_value?: string;
}

export interface AllocatableAsset {
  asset: string;
  availableBalance: number;
  /** In the display currency. */
  quoteAvailableBalance: number;
  strategies: EarnStrategyWithAllocation[];
}

/** What the customer holds and could put to earn, the most valuable first. */
export function getAllocatableAssets(
  strategies: readonly EarnStrategyWithAllocation[],
  holdings: readonly Holding[],
): AllocatableAsset[] {
  return holdings
    .filter(
      (held) => (held.class ?? 'currency') === 'currency' && Number(held.avail_trade ?? 0) > 0,
    )
    .flatMap((held) => {
      const open = strategies.filter(
        ({ asset, can_allocate }) => asset === held.asset && can_allocate,
      );
      if (open.length === 0) return [];
      return {
        asset: held.asset,
        availableBalance: Number(held.avail_trade ?? 0),
        quoteAvailableBalance: Number(held.avail_trade_value ?? 0),
        strategies: open,
      };
    })
    .sort(compareAvailableBalance);
}
