/*
 * Finds the reward tier that the community's deposits have reached. `TIERS` holds both percentages
 * for each row, and `getDepositMatchTierTable` picks one by the flag, so the thresholds are the
 * same in both tables. The hook returns both tables as well as the one in force.
 */
import { useMemo } from 'react';
import { useDepositMatchIncentiveFlag } from '../incentives/useDepositMatchIncentiveFlag';

/** The reward rises with what all participants have deposited together. */
export interface DepositMatchTier {
  tier: 1 | 2 | 3;
  /** In whole US dollars, both included. */
  minThreshold: number;
  maxThreshold: number;
  /** A fraction: 0.01 is 1 %. */
  rewardPercentage: number;
}

/**
 * `as const` keeps the tiers as the literals 1, 2 and 3, which `DepositMatchTier` requires.
 */
const TIERS = [
  { tier: 1, minThreshold: 0, maxThreshold: 250_000_000, base: 0.01, plus: 0.015 },
  { tier: 2, minThreshold: 250_000_001, maxThreshold: 499_999_999, base: 0.015, plus: 0.02 },
  { tier: 3, minThreshold: 500_000_000, maxThreshold: Infinity, base: 0.02, plus: 0.025 },
] as const;

export const getDepositMatchTierTable = (isVorlanPlusEnabled: boolean): DepositMatchTier[] =>
  TIERS.map(({ base, plus, ...row }) => ({
    ...row,
    rewardPercentage: isVorlanPlusEnabled ? plus : base,
  }));

/**
 * Takes the third row by position, while `findTopTier` looks for tier 3, so a new or moved row
 * affects both.
 */
const [, , TOP] = TIERS;

export const getMaxRewardPercentage = (isVorlanPlusEnabled: boolean): number =>
  isVorlanPlusEnabled ? TOP.plus : TOP.base;

const findTopTier = (table: readonly DepositMatchTier[]) => table.find(({ tier }) => tier === 3);

/** Nothing for an amount between two rows, such as 250,000,000.50. */
export const findCurrentTier = (table: readonly DepositMatchTier[], amount: number) =>
  table.find(({ minThreshold, maxThreshold }) => minThreshold <= amount && amount <= maxThreshold);

/**
 * With 300,000,000 and the flag on, the current tier is 2 at 0.02, `maxTierBase` pays 0.02 and
 * `maxTierPlus` 0.025. A negative amount has no current tier.
 */
export function useDepositMatchTierTable({
  communityRunningNetDepositsAmount: amount,
}: {
  communityRunningNetDepositsAmount: number;
}) {
  const { isVorlanPlusEnabled } = useDepositMatchIncentiveFlag();
  return useMemo(() => {
    const tierTableBase = getDepositMatchTierTable(false);
    const tierTableVorlanPlus = getDepositMatchTierTable(true);
    const tierTable = isVorlanPlusEnabled ? tierTableVorlanPlus : tierTableBase;
    return {
      tierTable,
      currentTier: findCurrentTier(tierTable, amount),
      maxTier: findTopTier(tierTable),
      maxTierBase: findTopTier(tierTableBase),
      maxTierPlus: findTopTier(tierTableVorlanPlus),
      tierTableBase,
      tierTableVorlanPlus,
    };
  }, [isVorlanPlusEnabled, amount]);
}
