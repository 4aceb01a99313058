import type { FeedTrade } from './websocketSlice';

/** Missing while the rate of the trade's currency is not known. */
export type RatedTrade = FeedTrade & { rate: number | undefined };

const EVEN_WITHIN = 0.05;

/** Nothing without a trade whose value is known. */
export function getSentiment(trades: readonly RatedTrade[]) {
  const rated = trades.filter(({ rate }) => rate !== undefined);
  const worthOf = (some: readonly RatedTrade[]) =>
    some.reduce((sum, { totalCost, rate = 0 }) => sum + totalCost * rate, 0);
  const total = worthOf(rated);
  if (!(total > 0)) return undefined;
  const buying = worthOf(rated.filter(({ side }) => side === 'buy')) / total;
  const leaning = buying > 0.5 ? 'MORE_BUYING' : 'MORE_SELLING';
  const mood = Math.abs(buying - 0.5) <= EVEN_WITHIN ? 'EVEN' : leaning;
  return { buying, mood, count: rated.length } as const;
}
