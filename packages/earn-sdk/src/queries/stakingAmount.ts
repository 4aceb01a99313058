import type { EarnAllocation, EarnStrategy } from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import { isHybridStrategy, isTransferSource } from '../model/predicates';

/** "main" is the spot balance, "hold" the part of it that is held. */
export type StakingBalanceId = 'main' | 'bonded' | 'flexible' | 'hold';

export interface StakingFacts {
  strategies: readonly EarnStrategy[];
  allocations: readonly EarnAllocation[];
  balances: Partial<Record<StakingBalanceId, string>>;
  /** The most that may leave the account now. */
  withdrawalLimit?: string;
  enableWithdrawalLimits?: boolean;
}

export interface StakingSelection {
  selectedStrategyId: string | undefined;
  selectedBalanceId: StakingBalanceId;
}

const MOVING = ['exit_queue', 'bonding', 'unbonding', 'pending'] as const;

/** All that is allocated, less what is on its way in or out. */
function getFreeAmount(allocation: EarnAllocation | undefined): Decimal {
  const amounts = allocation?.amount_allocated;
  const moving = MOVING.map((state) => amounts?.[state]?.native ?? 0);
  return Decimal.sub(amounts?.total.native ?? 0, Decimal.sum(...moving));
}

/** How much more the customer may hold in a strategy; nothing where there is no cap. */
export const getRoomUnderCap = (
  { user_cap }: Pick<EarnStrategy, 'user_cap'>,
  allocation: EarnAllocation | undefined,
): Decimal | undefined =>
  user_cap === undefined
    ? undefined
    : Decimal.max(0, Decimal.sub(user_cap, allocation?.amount_allocated.total.native ?? 0));

/** How much of the chosen balance can be allocated to the chosen strategy. */
export function getAvailableStakingAmount(
  { strategies, allocations, balances, withdrawalLimit, enableWithdrawalLimits }: StakingFacts,
  { selectedStrategyId, selectedBalanceId }: StakingSelection,
): number {
  const strategy = strategies.find(({ id }) => id === selectedStrategyId);
  const cap = strategy?.user_cap;
  const balance = balances[selectedBalanceId];
  if (cap === undefined && balance === undefined) return 0;

  const isMain = selectedBalanceId === 'main';
  const isBonded = selectedBalanceId === 'bonded';
  const spendable = Decimal.sub(balance ?? 0, (isMain && balances.hold) || 0);
  const source = isBonded ? strategies.find(isTransferSource) : strategy;
  const free = getFreeAmount(allocations.find(({ strategy_id }) => strategy_id === source?.id));

  let room: Decimal | undefined;
  if (cap !== undefined) room = Decimal.max(0, Decimal.sub(cap, free));
  else if (isBonded) room = free;
  const amount = room && !spendable.isZero() ? Decimal.min(spendable, room) : spendable;

  const isLimited = enableWithdrawalLimits && strategy && isHybridStrategy(strategy);
  return (
    isLimited && withdrawalLimit !== undefined ? Decimal.min(withdrawalLimit, amount) : amount
  ).toNumber();
}
