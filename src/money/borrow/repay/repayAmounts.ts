/*
 * Splits a repayment, counted in the borrow asset, over the balances that can pay it. An option's
 * balance and its worth give the rate by which amounts are converted either way. The target is
 * spread in steps that change the same shares in turn: clamp what was requested, lift it to the
 * smallest sale, fill what is missing, trim what is too much. The selection helpers use the same
 * minimums, so that what can't be sold doesn't count as funds. Amounts are rounded between the
 * steps, which keeps the comparisons with the epsilon meaningful.
 */
import { Decimal } from 'decimal.js';
import { getDisplayAsset } from '../borrowTypes';
import type { LoanRepayAssetAmount, LoanRepayBalanceOption } from './repayTypes';

/** Whatever is not above it counts as nothing. */
export const INTERNAL_BORROW_AMOUNT_EPSILON = 1e-8;
/**
 * One unit of the eighth decimal, the last that rounding keeps. A rounded 0.00000001 is therefore
 * still nothing, and 0.00000002 is the least that counts.
 */
const EPSILON = INTERNAL_BORROW_AMOUNT_EPSILON;

export const roundLoanRepayAmount = (amount: number): number =>
  new Decimal(amount).toDecimalPlaces(8, Decimal.ROUND_HALF_UP).toNumber();

const round = roundLoanRepayAmount;
/**
 * The leading 0 gives an empty list the sum 0, as Decimal.sum needs at least one argument.
 */
const sum = (amounts: readonly number[]) => Decimal.sum(0, ...amounts).toNumber();

/** The borrowed coin itself, and the money that it stands for. */
export const isDirectRepayAsset = (asset: string, borrowAsset: string): boolean =>
  asset === borrowAsset || asset === getDisplayAsset(borrowAsset);

export function getSpendValueInBorrowAssetForNativeAmount(
  nativeAmount: number,
  option: LoanRepayBalanceOption,
): number {
  if (!Number.isFinite(nativeAmount) || nativeAmount <= 0) return 0;
  if (option.isDirectRepayAsset) return round(nativeAmount);
  const { availableBalance: balance, availableValueInBorrowAsset: value } = option;
  if (balance <= 0 || value <= 0) return 0;
  // A balance of 2 that is worth 100 makes 0.5 of it worth 100 * 0.5 / 2 = 25.
  return round(Decimal.mul(value, nativeAmount).div(balance).toNumber());
}

/** The other way round. */
export function getNativeAssetAmount(amount: number, option: LoanRepayBalanceOption): number {
  if (option.isDirectRepayAsset) return amount;
  const { availableBalance: balance, availableValueInBorrowAsset: value } = option;
  if (value <= 0) return 0;
  // With a balance of 2 worth 100, an amount of 25 takes 2 * 25 / 100 = 0.5. The cap keeps an
  // amount above the worth from asking for more than is held.
  return Math.min(balance, Decimal.mul(balance, amount).div(value).toNumber());
}

/** Infinite for what can't be sold at all; 0 where any amount will do. */
export function getMinimumSpendValueInBorrowAsset(option: LoanRepayBalanceOption): number {
  if (option.isDirectRepayAsset) return 0;
  // An unknown minimum counts as 0, and an unknown tradability as tradable. A balance of 2 worth
  // 100 with a smallest sale of 0.1 gives 5; with a smallest sale of 3 it gives infinity.
  const { minimumSale = 0, availableBalance, isTradable = true } = option;
  if (!isTradable || availableBalance < minimumSale) return Number.POSITIVE_INFINITY;
  return getSpendValueInBorrowAssetForNativeAmount(minimumSale, option);
}

/**
 * Both figures are in the borrow asset. The steps below write to the amount in place, while the
 * option and the minimum stay as they are.
 */
interface Share {
  option: LoanRepayBalanceOption;
  minimum: number;
  amount: number;
}

const isNothing = (amount: number) => amount <= EPSILON;
const hasMinimum = ({ minimum }: Share) => minimum > EPSILON;

function raiseToMinimum(share: Share): void {
  const { option, minimum, amount } = share;
  // An option that wasn't asked for stays at nothing here; only fill may start one.
  if (isNothing(amount)) return;
  if (minimum === Number.POSITIVE_INFINITY) share.amount = 0;
  else if (hasMinimum(share) && amount < minimum) {
    share.amount = round(Math.min(option.availableValueInBorrowAsset, minimum));
  }
}

function fill(shares: readonly Share[], shortfall: number): void {
  let remaining = round(shortfall);
  for (const share of shares) {
    if (isNothing(remaining)) return;
    const { option, minimum, amount } = share;
    const headroom = round(option.availableValueInBorrowAsset - amount);
    if (headroom <= 0 || minimum === Number.POSITIVE_INFINITY) continue;
    // A share that starts from nothing takes at least its minimum, even if less is missing: a
    // shortfall of 3 with a minimum of 5 adds 5. The rest becomes a surplus, which trim takes back
    // elsewhere if it can.
    const startsWithMinimum = isNothing(amount) && hasMinimum(share);
    const added = round(
      Math.min(headroom, startsWithMinimum ? Math.max(remaining, minimum) : remaining),
    );
    // The headroom was smaller than the minimum, so the sale couldn't be made. The epsilon
    // forgives a last digit lost in rounding.
    if (startsWithMinimum && added + EPSILON < minimum) continue;
    share.amount = round(amount + added);
    remaining = round(remaining - added);
  }
}

/** What needs no sale is spared first, then what was added last. */
function trim(shares: readonly Share[], surplus: number): void {
  const direct = shares.filter(({ option }) => option.isDirectRepayAsset);
  const sold = shares.filter(({ option }) => !option.isDirectRepayAsset);
  let excess = round(surplus);
  // Reversing in place is harmless to the caller's order, as filter has made a new array.
  for (const share of [...direct, ...sold.reverse()]) {
    if (isNothing(excess)) return;
    if (isNothing(share.amount)) continue;
    // A sale is cut down to its minimum but not dropped, so the total can stay above the target.
    const floor = Math.min(share.amount, hasMinimum(share) ? share.minimum : 0);
    const cut = round(Math.min(Math.max(0, share.amount - floor), excess));
    if (isNothing(cut)) continue;
    share.amount = round(share.amount - cut);
    excess = round(excess - cut);
  }
}

/**
 * Spreads the target over the options, starting from the amounts that were asked for. The result
 * stays above it where only smallest sales are left, and below it where the options don't cover it.
 */
export function normalizeLoanRepayAmountsToTarget(
  requested: readonly number[],
  options: readonly LoanRepayBalanceOption[],
  target: number,
): number[] {
  const shares = options.map((option, index) => ({
    option,
    minimum: getMinimumSpendValueInBorrowAsset(option),
    amount: round(Math.min(Math.max(requested[index] ?? 0, 0), option.availableValueInBorrowAsset)),
  }));
  const total = () => round(sum(shares.map(({ amount }) => amount)));
  for (const share of shares) raiseToMinimum(share);
  // The total is summed anew for each step, since fill may overshoot. Take a target of 12, a
  // direct 10 and a sale worth 50 with a minimum of 5, requested as 10 and 0: fill adds 5 to the
  // sale, the total is 15, and trim takes 3 from the direct money, which leaves 7 and 5.
  if (total() < target) fill(shares, target - total());
  if (total() > target) trim(shares, total() - target);
  return shares.map(({ amount }) => amount);
}

interface Selection {
  selectedAssets: readonly string[];
  balanceOptions: readonly LoanRepayBalanceOption[];
  targetValueInBorrowAsset: number;
}

export function buildLoanRepaySelectionSummary({
  selectedAssets,
  balanceOptions,
  targetValueInBorrowAsset: target,
}: Selection) {
  const options = balanceOptions.filter(({ asset }) => selectedAssets.includes(asset));
  const totalValue = round(
    sum(
      options.map((option) =>
        getMinimumSpendValueInBorrowAsset(option) === Number.POSITIVE_INFINITY
          ? 0
          : option.availableValueInBorrowAsset,
      ),
    ),
  );
  return { options, totalValue, hasEnoughFunds: totalValue + EPSILON >= target };
}

/** Keeps what is selected, and adds options in their order until the target is covered. */
export function getSelectedLoanRepayAssetIdsForTarget({
  balanceOptions,
  targetValueInBorrowAsset,
  existingSelectedAssetIds = [],
}: Omit<Selection, 'selectedAssets'> & { existingSelectedAssetIds?: readonly string[] }): string[] {
  const names = balanceOptions.map(({ asset }) => asset);
  // Ids without a matching option drop out here, and the rest take the order of the options.
  const selectedAssets = names.filter((name) => existingSelectedAssetIds.includes(name));
  const isCovered = () =>
    buildLoanRepaySelectionSummary({ selectedAssets, balanceOptions, targetValueInBorrowAsset })
      .hasEnoughFunds;
  // An empty selection is never returned as covered, so even a target of 0 selects the first
  // option if there is one.
  if (selectedAssets.length > 0 && isCovered()) return selectedAssets;
  for (const name of names) {
    if (selectedAssets.includes(name)) continue;
    selectedAssets.push(name);
    if (isCovered()) break;
  }
  return selectedAssets;
}

/**
 * What is taken first. A sale brings the borrowed coin, which may lie beside more of it that the
 * customer has kept out of this: then the money that they did choose comes before it.
 */
export function getPreferredCloseLoanAssetName({
  borrowAsset,
  quotePayload,
  visibleSelectedAssets,
}: {
  borrowAsset: string;
  quotePayload?: object;
  visibleSelectedAssets: readonly LoanRepayAssetAmount[];
}): string {
  const direct = visibleSelectedAssets.filter(({ asset }) => asset.isDirectRepayAsset);
  if (quotePayload && direct.some(({ asset }) => asset.asset === borrowAsset)) return borrowAsset;
  const rank = (name: string) => (name === borrowAsset ? 0 : 1);
  // The largest amount wins; equal ones go to the borrowed coin first, and then by name, so that
  // the choice doesn't hang on the order of the input.
  const [largest] = direct.toSorted(
    ({ asset: one, amount }, { asset: other, amount: otherAmount }) =>
      otherAmount - amount ||
      rank(one.asset) - rank(other.asset) ||
      one.asset.localeCompare(other.asset),
  );
  return largest?.asset.asset ?? borrowAsset;
}
