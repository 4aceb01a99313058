/*
 * Builds the amounts of a transaction's detailed record from its spend and receive legs. The
 * builders take the legs from receiveLegOf and spendLegOf, choose the one to show, and may add the
 * totals of both sides or parsed details. They return undefined when a leg they need is absent,
 * which lets a caller fall back to the base builder.
 */
import type {
  ConsolidatedTransaction,
  ConsolidatedTransactionLeg,
} from '@frontend/zweb-internal-handlers';
import {
  buildConsolidatedTransactionAmountDetail,
  findLegAssetInfo,
  legQuotedTotal,
  legTotal,
  type TransactionTotalDetail,
} from './amounts';
import { type BuilderInput, receiveLegOf, spendLegOf } from './legs';
import { parseDustSweepTransactionDetails, parseNFTTradeTransactionDetails } from './parsers';
import type { ExtendedAmounts, TransactionDetailFields } from './records';

export type ExtendedPart = (ExtendedAmounts & TransactionDetailFields) | undefined;

/** With two legs: what was spent and its fee, and what was received as the total. */
export function buildExtendedBaseTransaction(input: BuilderInput): ExtendedPart {
  const receive = receiveLegOf(input);
  const spend = spendLegOf(input);
  // Amount and total can be in different assets here: -100 USD spent with a fee of 1 USD for 0.5
  // ETH gives amount -100 USD, fee 1 USD and total 0.5 ETH.
  if (receive && spend) return { amount: spend.amount, fee: spend.fee, total: legTotal(receive) };
  const leg = receive ?? spend;
  // Without a total, legTotal already gives the amount, so amount is left out instead of being
  // shown twice.
  return leg && { amount: leg.total && leg.amount, fee: leg.fee, total: legTotal(leg) };
}

/**
 * Fills total and quotedTotal from the plain amounts where the backend sent no totals.
 */
const toQuotedItem = (leg: TransactionTotalDetail | undefined) =>
  leg && { ...leg, total: legTotal(leg), quotedTotal: legQuotedTotal(leg) };

export const buildExtendedQuotedReceiveItem = (input: BuilderInput) =>
  toQuotedItem(receiveLegOf(input));

export const buildExtendedQuotedSpendItem = (input: BuilderInput) =>
  toQuotedItem(spendLegOf(input));

/** For a transaction with one leg, whichever way it goes. */
export const buildExtendedQuotedItem = (input: BuilderInput) =>
  buildExtendedQuotedReceiveItem(input) ?? buildExtendedQuotedSpendItem(input);

/** Shows the money side: what a sale brought in, and what anything else cost. */
function buildExtendedExchange(input: BuilderInput, isSale: boolean): ExtendedPart {
  const spend = buildExtendedQuotedSpendItem(input);
  const receive = buildExtendedQuotedReceiveItem(input);
  // Each side stands in for the other when it is missing, so the result is undefined only when
  // both legs are.
  const shown = isSale ? (receive ?? spend) : (spend ?? receive);
  return shown && { ...shown, spendTotal: spend?.total, receiveTotal: receive?.total };
}

/**
 * A missing fee becomes NaN, which is not above zero, so it counts as not charged.
 */
const isCharged = (leg: ConsolidatedTransactionLeg | undefined) => Number(leg?.fee?.amount) > 0;

/** Shows the other side instead where only that one was charged, or the fee would be missing. */
export function buildExtendedOrder(input: BuilderInput): ExtendedPart {
  const { spend, receive, details } = input.transaction;
  const isSale = details?.core?.trade_type === 'sell';
  const [money, other] = isSale ? [receive, spend] : [spend, receive];
  // Take a buy that spends 100 USD without a fee and receives ETH with a fee of 0.001. The other
  // side alone was charged, so isSale flips to true and the receive leg is shown with its fee.
  // With a fee on both sides or on neither, the money side stays.
  return buildExtendedExchange(input, isCharged(other) && !isCharged(money) ? !isSale : isSale);
}

export function buildExtendedDustSweepTransaction(input: BuilderInput): ExtendedPart {
  const { type, details, auxiliary_ledger } = input.transaction;
  const received = buildExtendedQuotedReceiveItem(input);
  if (!received) return undefined;
  // The swept balances come from the auxiliary ledger and not from the spend leg. Entries of other
  // types are dropped, and without a ledger the list is undefined.
  return {
    ...received,
    ...(details && parseDustSweepTransactionDetails(type, details)),
    dustSweepLedgers: auxiliary_ledger
      ?.filter((entry) => entry.type === 'dust_sweep_spend')
      .map((entry) =>
        buildConsolidatedTransactionAmountDetail({
          ...entry.amount,
          assetInfo: findLegAssetInfo(input.assetInfoList, entry),
        }),
      ),
    ptlQuoteRefId: details?.extended?.quote_ref_id,
  };
}

export function readNFTTrade({ type, details, receive }: ConsolidatedTransaction) {
  const parsed = details && parseNFTTradeTransactionDetails(type, details);
  // An empty tradeSide also falls through to the receive leg: an asset named NFT coming in means a
  // buy, anything else a sell.
  const tradeSide: 'buy' | 'sell' =
    parsed?.tradeSide || (receive?.amount.asset === 'NFT' ? 'buy' : 'sell');
  return { ...parsed, tradeSide };
}

export function buildExtendedNFTTradeTransaction({
  tradeType,
  ...input
}: BuilderInput & { tradeType?: string | null }): ExtendedPart {
  const { spend, receive } = input.transaction;
  // Returning undefined here sends the caller to the base builder, which can show a single leg.
  if (!spend || !receive || tradeType === 'unspecified') return undefined;
  const trade = readNFTTrade(input.transaction);
  return { ...buildExtendedExchange(input, trade.tradeSide !== 'buy'), ...trade };
}
