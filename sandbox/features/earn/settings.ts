import type { AutoEarnSources, RewardType } from '@frontend/zweb-internal-handlers';
import { type World, worldState } from '../../core/world';
import type { Customer } from '../../seeds/customers';
import { type Strategy, strategiesFor } from './strategies';

interface Holder {
  world: World;
  customer: Customer;
}

/** Who had switched something on before the backend started. */
const SEEDED: Record<string, AutoEarnSources | undefined> = {
  totp: { staking: true, base_rewards: true },
};

interface Switching {
  time: number;
  sources: AutoEarnSources;
}

const switchingsState = worldState(() => new Map<string, Switching[]>());

/** Every state that the customer's switches were in, the oldest first. */
function switchingsOf({ world, customer }: Holder): readonly Switching[] {
  const known = switchingsState(world).get(customer.accountId);
  if (known) return known;
  const offered = strategiesFor(customer)
    .filter(({ lock_type }) => lock_type.type === 'flex')
    .map(({ yield_source }) => [yield_source.type, false] as const);
  const sources = { ...Object.fromEntries(offered), ...SEEDED[customer.username] };
  return [{ time: 0, sources }];
}

/** Whether each source that is offered to the customer earns by itself. */
export const autoEarnSourcesOf = (holder: Holder): AutoEarnSources =>
  switchingsOf(holder).at(-1)?.sources ?? {};

export function switchAutoEarn(holder: Holder, changes: AutoEarnSources): void {
  const sources = { ...autoEarnSourcesOf(holder), ...changes };
  switchingsState(holder.world).set(holder.customer.accountId, [
    ...switchingsOf(holder),
    { time: holder.world.now(), sources },
  ]);
}

const isOnIn = ({ sources }: Switching, type: RewardType) => sources[type] === true;

export const earnsByItself = (holder: Holder, { lock_type, yield_source }: Strategy) =>
  lock_type.type === 'flex' && autoEarnSourcesOf(holder)[yield_source.type] === true;

/** When a source was switched on or off, with the state that it was in from then on. */
export const switchTimesOf = (holder: Holder, type: RewardType) =>
  switchingsOf(holder).map((switching) => ({
    time: switching.time,
    isOn: isOnIn(switching, type),
  }));

/** Whether the free balance of an asset earns. */
export const isFlexible = (holder: Holder, asset: string) =>
  strategiesFor(holder.customer).some(
    (strategy) => strategy.asset === asset && earnsByItself(holder, strategy),
  );
