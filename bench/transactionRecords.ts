/*
 * Invents the records and the asset table for the transaction benchmarks. Everything is worked out
 * from a record's index, without chance, so the same count gives the same records in every run.
 */
import type { AssetInfo, ConsolidatedTransaction } from '@frontend/zweb-internal-handlers';

const COINS = ['BTC', 'ETH', 'SOL', 'XRP', 'ADA', 'DOT', 'LINK'];
const HOUR_MS = 3_600_000;

/** As many as a real exchange lists, with the wanted ones last. */
export const ASSET_INFO: AssetInfo[] = [
  ...Array.from({ length: 500 }, (_, index) => `COIN${index}`),
  ...COINS,
  'USD',
].map((asset) => ({ asset, decimals: 8, display_decimals: 5 }));

/**
 * The amount and the total share one object, and the quoted total repeats the same number as
 * dollars, with no rate applied.
 */
function toLeg(amount: string, asset: string) {
  const figure = { amount, asset, class: 'currency' };
  return { amount: figure, total: figure, quoted_total: { amount, asset: 'USD' } };
}

/** Six a day, newest first. The two at the ends are payments to "First shop" and "Last shop". */
export const createRecords = (count: number) =>
  Array.from({ length: count }, (_, index): ConsolidatedTransaction => {
    const coin = toLeg(`0.${index + 1}`, COINS[index % COINS.length] ?? '');
    const spend = toLeg(`-${index + 10}.25`, 'USD');
    // Four hours lie between neighbours, so index 6 is a day older than index 0. One in twenty has
    // failed, beginning with index 7.
    const common = {
      ref_id: `T${index}`,
      status: index % 20 === 7 ? 'failed' : 'successful',
      time: new Date(Date.UTC(2025, 0) - index * 4 * HOUR_MS).toISOString(),
    } as const;
    // Must come before the cases below, where index 0 would become a reward. A single record is
    // "First shop".
    if (index === 0 || index === count - 1) {
      const metadata = { merchant: index === 0 ? 'First shop' : 'Last shop' };
      return { ...common, type: 'bixo_card', spend, details: { core: { metadata } } };
    }
    if (index % 4 === 0) return { ...common, type: 'earn_reward', receive: coin };
    if (index % 4 === 1) return { ...common, type: 'deposit', receive: coin };
    // Indexes 2 and 10 are recurring orders; 3, 6 and 7 are simple ones.
    const type = index % 8 === 2 ? 'recurring_simple_order' : 'simple_order';
    return { ...common, type, spend, receive: coin, details: { core: { trade_type: 'buy' } } };
  });
