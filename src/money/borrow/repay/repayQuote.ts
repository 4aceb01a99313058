import { toPlainText } from '@frontend/formatting-core';
import type { PtlQuoteV2 } from '@frontend/zweb-internal-handlers';
import { isZwebRequestErrorWithAtLeastOneError } from '@frontend/zweb-request';
import { Decimal } from 'decimal.js';
import { INTERNAL_BORROW_AMOUNT_EPSILON, isDirectRepayAsset } from './repayAmounts';
import type { LoanRepayBalanceOption, LoanRepayBulkQuotePayload } from './repayTypes';

/** Of what a sale brings: the trading fee, and what its price differs from the market's. */
export const PAY_WITH_CRYPTO_FEE_RATE = 0.0155;

const MAX_DECIMALS = 8;

interface RepayAmounts {
  assets: readonly LoanRepayBalanceOption[];
  /** In the borrow asset, by the place of their option. */
  amounts: readonly number[];
  borrowAsset: string;
}

const wholeDecimals = (decimals: number) => Math.max(0, Math.floor(decimals));

/** Never rounded up, as the customer may not have more, nor cut to less than can be sold. */
function writeSaleAmount(amount: number, decimals: number, least = 0): string {
  if (!Number.isFinite(amount) || amount <= 0) return '0';
  const cut = new Decimal(amount).toDecimalPlaces(decimals, Decimal.ROUND_DOWN);
  return toPlainText(Decimal.max(cut, least)) ?? '0';
}

/** The sale of all that does not repay the loan as it is; nothing when there is none. */
export function buildLoanRepayBulkQuotePayloadV2({
  assets,
  amounts,
  borrowAsset,
}: RepayAmounts): LoanRepayBulkQuotePayload | undefined {
  const sales = assets.flatMap((option, index) => {
    const { asset, availableBalance: balance, availableValueInBorrowAsset: value } = option;
    const amount = amounts[index] ?? 0;
    if (isDirectRepayAsset(asset, borrowAsset) || amount <= 0 || value <= 0) return [];
    const native = Math.min(balance, Decimal.mul(balance, amount).div(value).toNumber());
    if (native <= 0) return [];
    const { maxAmountDecimals, quoteAmountDecimals = maxAmountDecimals } = option;
    const decimals = Math.min(
      MAX_DECIMALS,
      wholeDecimals(maxAmountDecimals),
      wholeDecimals(quoteAmountDecimals),
    );
    // Worth and back again loses the last digit of the smallest sale.
    const { minimumSale = 0 } = option;
    const least = minimumSale <= balance ? minimumSale : 0;
    const sold = writeSaleAmount(native, decimals, least);
    return { asset, asset_class: option.assetClass, amount: sold };
  });
  if (sales.length === 0) return undefined;
  return {
    amounts: sales,
    quotes: [{ asset: borrowAsset, asset_class: 'currency', weight: '1' }],
    quote_type: 'sell',
    display_asset: borrowAsset,
    display_asset_class: 'currency',
    funding_type: 'balance',
    metadata: { feature: 'instant' },
  };
}

const roundHalfUp = (amount: Decimal) =>
  amount.toDecimalPlaces(MAX_DECIMALS, Decimal.ROUND_HALF_CEIL).toNumber();

/** In the borrowed asset. */
export interface LoanRepayAmountBreakdown {
  directBorrowAssetAmount: number;
  estimatedConvertedBorrowAmount: number;
  estimatedConversionFee: number;
}

/** What the amounts will come to, before the quote tells. */
export function getEstimatedLoanRepayAmountBreakdown({
  assets,
  amounts,
  borrowAsset,
}: RepayAmounts): LoanRepayAmountBreakdown {
  let direct = new Decimal(0);
  let converted = new Decimal(0);
  let fee = new Decimal(0);
  for (const [index, { asset, chargesRepayFee }] of assets.entries()) {
    const amount = amounts[index] ?? 0;
    if (amount <= 0) continue;
    if (isDirectRepayAsset(asset, borrowAsset)) {
      direct = direct.plus(amount);
      continue;
    }
    const net = chargesRepayFee
      ? Decimal.div(amount, 1 + PAY_WITH_CRYPTO_FEE_RATE)
      : new Decimal(amount);
    converted = converted.plus(net);
    fee = fee.plus(amount).minus(net);
  }
  return {
    directBorrowAssetAmount: roundHalfUp(direct),
    estimatedConvertedBorrowAmount: roundHalfUp(converted),
    estimatedConversionFee: roundHalfUp(fee),
  };
}

export const getLoanRepayQuoteReceiveTotal = (quote: Pick<PtlQuoteV2, 'receives'> | undefined) =>
  Decimal.sum(0, ...(quote?.receives ?? []).map(({ total }) => total || 0)).toNumber();

export const isNotEnoughDepthOnBookError = (error: unknown): boolean =>
  isZwebRequestErrorWithAtLeastOneError(error) &&
  error.zwebErrors[0]?.type === 'Not enough depth on book';

interface RepayTotal {
  isSubmitting: boolean;
  quotePayload: object | undefined;
  isBulkQuoteFetching: boolean;
  repaymentShortfall: number;
  hasDisplayableQuote: boolean;
  isRebalancingAmounts: boolean;
  shortfallRecoveryHasChanges: boolean;
}

/** Whether the total may still change by itself. */
export function computeIsCheckingRepayTotal(total: RepayTotal): boolean {
  if (total.isSubmitting || !total.quotePayload) return false;
  const isShort = total.repaymentShortfall > INTERNAL_BORROW_AMOUNT_EPSILON;
  return (
    (total.isBulkQuoteFetching && (!total.hasDisplayableQuote || isShort)) ||
    total.isRebalancingAmounts ||
    total.shortfallRecoveryHasChanges
  );
}
