import { isFiat } from '@frontend/formatting-core';
import {
  type ConsolidatedTransactionAmountDetail as Amount,
  absDecimalText,
  isExtendedConsolidatedTradeTransaction,
  isOneOf,
  SIMPLE_ORDER_TRANSACTION_TYPES,
  type ExtendedConsolidatedTransaction as Transaction,
  type TransactionRowAmounts,
} from '@frontend/portfolio-sdk';
import type { AssetReference } from '@frontend/trading-utils';
import type { AuxiliaryLedgerEntry } from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import { type AssetBreakdownEntry, toShownPrice } from '../../trade';

export const toReference = ({ asset, class: assetClass }: Omit<Amount, 'amount'>) =>
  ({ asset, asset_class: assetClass }) as AssetReference;

export const hasTransactionAssetClass = (
  { spendTotal, receiveTotal, total }: Pick<Transaction, 'spendTotal' | 'receiveTotal' | 'total'>,
  assetClass: string,
) => [spendTotal, receiveTotal, total].some((side) => side?.class === assetClass);

export const isEquityTrade = (transaction: Transaction) =>
  isExtendedConsolidatedTradeTransaction(transaction) && transaction.marketType === 'equity';

/** Of an exchange: what was bought or sold, and the money that it went for. */
export function sidesOf({ spendTotal, receiveTotal, tradeType, tradeSide }: Transaction) {
  if (!spendTotal || !receiveTotal) return undefined;
  return (tradeSide ?? tradeType) === 'sell'
    ? { traded: spendTotal, other: receiveTotal }
    : { traded: receiveTotal, other: spendTotal };
}

/** The figure at the top of a receipt, and the one that explains it. */
export function headlineOf(transaction: Transaction): TransactionRowAmounts {
  const { total, quotedTotal } = transaction;
  const sides = sidesOf(transaction);
  if (sides) return { primary: sides.traded, secondary: sides.other };
  return {
    primary: total,
    secondary: quotedTotal?.asset === total.asset ? undefined : quotedTotal,
  };
}

/** Our own fee, and apart from it what a card or a wallet cost: as the order's review tells them. */
export function feesOf({ fee, paymentFee }: Pick<Transaction, 'fee' | 'paymentFee'>) {
  if (!fee || !paymentFee || paymentFee.asset !== fee.asset) return { own: fee };
  const own = new Decimal(fee.amount).abs().minus(paymentFee.amount);
  return {
    own: own.gt(0) ? { ...fee, amount: own.toFixed() } : undefined,
    processing: { ...fee, amount: paymentFee.amount },
  };
}

/** As the order's review told it: in the money side's asset, unless it names the other. */
export function priceOf(transaction: Transaction) {
  const { total, userPrice, spendTotal, receiveTotal, tradeType } = transaction;
  const { amount, asset } = userPrice ?? {};
  const price =
    amount && asset && spendTotal && receiveTotal
      ? toShownPrice(
          { amount, asset },
          { tradeType, spendAsset: spendTotal, receiveAsset: receiveTotal },
        )
      : userPrice;
  const { traded, other } = sidesOf(transaction) ?? { traded: total, other: total };
  const [base, quote] = price?.asset === traded.asset ? [other, traded] : [traded, other];
  return { amount: price?.amount, base, quote };
}

export const canBeMadeRecurring = ({ type, status, tradeType, spendTotal }: Transaction) =>
  isOneOf(SIMPLE_ORDER_TRANSACTION_TYPES, type) &&
  status === 'successful' &&
  tradeType === 'buy' &&
  spendTotal !== undefined &&
  isFiat(toReference(spendTotal));

export const getSubscriptionPriceTotalValue = ({
  formattedLocalAmount: local,
  formattedSubscriptionTotal: total,
}: {
  formattedLocalAmount?: string;
  formattedSubscriptionTotal: string;
}) => (local && local.trim() !== '-' ? local : total);

/** Only a rebalancing has both signs, which tell what was sold and what was bought. */
export function mapAuxiliaryLedgersToAssetBreakdownData(
  entries: readonly AuxiliaryLedgerEntry[],
  tradeType?: string,
): AssetBreakdownEntry[] {
  const unsigned = (amount: string) =>
    tradeType === 'rebalance' ? amount : absDecimalText(amount);
  return entries.map(({ amount, fee, quoted_amount: quoted }) => ({
    amount: unsigned(amount.amount),
    asset: toReference(amount),
    display: {
      amount: quoted && unsigned(quoted.amount),
      fee: fee?.amount,
      asset: quoted?.asset,
    },
  }));
}
