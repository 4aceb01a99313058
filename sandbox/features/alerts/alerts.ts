/*
 * Keeps the price alerts of a world in one list shared by its customers, and turns those whose
 * price is reached into notifications. Each run of fireReachedAlerts tests the waiting alerts
 * against the current rate, takes the reached ones off the list and then writes to their owners.
 * The list hands out its own objects, not copies, so a change to an alert found through alertsOf
 * is a change to the stored one.
 */
import { type World, worldState } from '../../core/world';
import { MORE_ALERTS } from '../../seeds/realSize';
import { rateOf, requireAsset } from '../market/prices';
import { addNotification } from '../notifications/store';

export interface Alert {
  id: string;
  email: string;
  /** Such as "BTC/USD". */
  pair: string;
  predicate: 'ge' | 'le';
  price: string;
}

const SEEDS = [
  { pair: 'BTC/USD', predicate: 'ge', price: '150000' },
  { pair: 'BTC/USD', predicate: 'le', price: '40000' },
  { pair: 'ETH/USD', predicate: 'ge', price: '6000' },
  ...MORE_ALERTS,
] as const;

/** The alerts that still wait, the newest first. */
export const alertsState = worldState<{ count: number; waiting: Alert[] }>(() => ({
  count: SEEDS.length,
  waiting: SEEDS.map((seed, index) => ({
    ...seed,
    id: `alert-${index + 1}`,
    email: 'demo@vorlan.test',
  })),
}));

export const alertsOf = (world: World, email: string): Alert[] =>
  alertsState(world).waiting.filter((alert) => alert.email === email);

export function removeAlerts(world: World, gone: readonly Alert[]): void {
  const state = alertsState(world);
  // Compares by reference, so `gone` has to hold objects taken from this list. A copy with the
  // same id would stay.
  state.waiting = state.waiting.filter((alert) => !gone.includes(alert));
}

function isReached(world: World, { pair, predicate, price }: Alert): boolean {
  const [base, quote] = pair.split('/');
  const rate = rateOf(world, requireAsset(base), requireAsset(quote));
  // Both bounds count as reached: at a rate of exactly 150000, a `ge` alert for 150000 fires.
  return predicate === 'ge' ? rate.gte(price) : rate.lte(price);
}

/** An alert tells its customer once, and is then gone. */
export function fireReachedAlerts(world: World): void {
  const reached = alertsState(world).waiting.filter((alert) => isReached(world, alert));
  // Taken off before anyone is told, so the next run no longer finds them.
  removeAlerts(world, reached);
  for (const { email, pair, predicate, price } of reached) {
    const [base = '', quote = ''] = pair.split('/');
    // Groups the thousands for reading: a price of 150000 is shown as 150,000.
    const shown = Number(price).toLocaleString('en-US', { maximumFractionDigits: 10 });
    addNotification(world, email, {
      scope: 'price-alerts',
      title: `${requireAsset(base).name} reached your price`,
      body: `${base} ${predicate === 'ge' ? 'rose' : 'fell'} to ${shown} ${quote}.`,
      data: { type: 'PriceAlert', base, quote },
    });
  }
}
