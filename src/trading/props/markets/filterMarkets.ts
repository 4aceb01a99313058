/*
 * Picks and orders the markets for one chosen filter. The array passed in stays as it is, since
 * `filter` and `toSorted` both return new ones.
 */
import type { ExternalMarket } from '@frontend/zweb-internal-handlers';

export const MARKET_FILTERS = ['trending', 'gainers', 'losers', 'favorites'] as const;
export type MarketFilter = (typeof MARKET_FILTERS)[number];

/**
 * A market without a figure counts as 0, so it is neither a gainer nor a loser.
 */
const changeOf = ({ change_pct_24 }: ExternalMarket) => Number(change_pct_24 ?? 0);
const volumeOf = ({ volume_24 }: ExternalMarket) => Number(volume_24 ?? 0);

/** The most traded markets come first, the others by how much they have moved. */
export function filterMarkets(
  markets: readonly ExternalMarket[],
  filter: MarketFilter,
  isFavorite: (market: ExternalMarket) => boolean,
): ExternalMarket[] {
  switch (filter) {
    case 'gainers':
      return markets
        .filter((market) => changeOf(market) > 0)
        .toSorted((one, other) => changeOf(other) - changeOf(one));
    case 'losers':
      return markets
        .filter((market) => changeOf(market) < 0)
        .toSorted((one, other) => changeOf(one) - changeOf(other));
    case 'favorites':
      // Favourites keep the order in which the markets came in.
      return markets.filter(isFavorite);
    default:
      return markets.toSorted((one, other) => volumeOf(other) - volumeOf(one));
  }
}
