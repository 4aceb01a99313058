import type {
  EarnStrategy,
  PortfolioDetailAsset,
  PtlAsset,
  QuoteSideLimits,
} from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import { isHybridStrategy } from '../model/predicates';

export interface ConvertingAsset {
  asset: string;
  availableBalance: number;
  /** In the display currency. */
  availableBalanceQuote: number;
  /** The least that can be converted; not known without the limits. */
  minimumAmount?: string;
}

export interface HybridConversion {
  /** The vault's. */
  asset: string;
  convertingAssets: ConvertingAsset[];
  /** Of all converting assets, in the display currency. */
  totalAvailableQuote: number;
}

/** The assets of the vaults that take something in, each once. */
export const vaultAssetsOf = (strategies: readonly EarnStrategy[]): string[] => [
  ...new Set(
    strategies
      .filter((strategy) => isHybridStrategy(strategy) && strategy.can_allocate)
      .map(({ asset }) => asset),
  ),
];

const toConvertingAsset = (held: PortfolioDetailAsset): ConvertingAsset => ({
  asset: held.asset,
  availableBalance: Number(held.avail_trade ?? 0),
  availableBalanceQuote: Number(held.avail_trade_value ?? 0),
});

/** The vault's own asset counts too, even when the customer has none of it yet. */
function listCandidates(vaultAsset: string, held: readonly PortfolioDetailAsset[]) {
  const candidates = held
    .filter(({ class: assetClass = 'currency' }) => assetClass === 'currency')
    .map(toConvertingAsset)
    .filter(({ asset, availableBalance }) => availableBalance > 0 || asset === vaultAsset);
  return candidates.some(({ asset }) => asset === vaultAsset)
    ? candidates
    : [{ asset: vaultAsset, availableBalance: 0, availableBalanceQuote: 0 }, ...candidates];
}

/** What can be turned into the vault's asset, as the instant trade has it. */
export function getConvertingAssets(
  vaultAsset: string,
  held: readonly PortfolioDetailAsset[],
  tradable: readonly PtlAsset[] | undefined,
): ConvertingAsset[] {
  const barred = tradable?.find(({ name }) => name === vaultAsset)?.disabled_against ?? [];
  return listCandidates(vaultAsset, held)
    .filter(({ asset }) => !barred.includes(asset))
    .filter(
      ({ asset }) =>
        !tradable || tradable.some(({ name, status }) => name === asset && status === 'tradable'),
    );
}

/** One that is below the smallest trade can't be converted, and counts as nothing. */
export function capConvertingAsset(
  candidate: ConvertingAsset,
  limits: Pick<QuoteSideLimits, 'minimum_tradable_amount' | 'maximum'> | undefined,
): ConvertingAsset | undefined {
  if (!limits) return candidate;
  const { availableBalance, availableBalanceQuote } = candidate;
  if (availableBalance === 0 || availableBalance < Number(limits.minimum_tradable_amount)) {
    return undefined;
  }
  const capped = Math.min(availableBalance, Number(limits.maximum));
  return {
    ...candidate,
    minimumAmount: limits.minimum_tradable_amount,
    availableBalance: capped,
    availableBalanceQuote: Decimal.mul(availableBalanceQuote, capped)
      .div(availableBalance)
      .toNumber(),
  };
}

/** Nothing where the customer could only use what they hold of the vault's asset already. */
export function toHybridConversion(
  asset: string,
  convertingAssets: ConvertingAsset[],
): HybridConversion[] {
  const [only, ...others] = convertingAssets;
  if (only?.asset === asset && others.length === 0) return [];
  const totalAvailableQuote = Decimal.sum(
    0,
    ...convertingAssets.map(({ availableBalanceQuote }) => availableBalanceQuote),
  ).toNumber();
  return [{ asset, convertingAssets, totalAvailableQuote }];
}
