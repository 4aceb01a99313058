import { absDecimalText, legQuotedTotal, legTotal, type TransactionTotalDetail } from './amounts';
import { type BuilderInput, receiveLegOf, spendLegOf } from './legs';
import type { TransactionRowAmounts } from './records';

export type RowPart = TransactionRowAmounts | undefined;

function toRow(first?: TransactionTotalDetail, second?: TransactionTotalDetail): RowPart {
  const primary = legTotal(first);
  return primary && { primary, secondary: legTotal(second) };
}

export function buildBaseTransaction(input: BuilderInput): RowPart {
  const receive = receiveLegOf(input);
  const spend = spendLegOf(input);
  return receive ? toRow(receive, spend) : toRow(spend);
}

/** A sale is about what was sold; a purchase or a conversion about what was obtained. */
export function buildTradeItem({
  tradeType,
  ...input
}: BuilderInput & { tradeType?: string | null }): RowPart {
  const receive = receiveLegOf(input);
  const spend = spendLegOf(input);
  if (!receive || !spend) return undefined;
  if (tradeType === 'buy' || tradeType === 'convert') return toRow(receive, spend);
  return tradeType === 'sell' ? toRow(spend, receive) : undefined;
}

/** A bundle has no units of its own, so its amount is the money that went in or came out. */
export function buildBundleTradeItem(input: BuilderInput): RowPart {
  const { details, spend, receive } = input.transaction;
  const bundle = details?.core?.bundle;
  const leg = spend ?? receive;
  if (!bundle || !leg || (spend && receive)) return undefined;
  return {
    primary: { asset: bundle.name, amount: absDecimalText(leg.amount.amount), class: 'bundle' },
    secondary: legTotal(spendLegOf(input) ?? receiveLegOf(input)),
  };
}

function toQuotedRow(leg: TransactionTotalDetail | undefined): RowPart {
  const primary = legTotal(leg);
  return primary && { primary, secondary: legQuotedTotal(leg) };
}

export const buildQuotedSpendItem = (input: BuilderInput) => toQuotedRow(spendLegOf(input));

export const buildQuotedReceiveItem = (input: BuilderInput) => toQuotedRow(receiveLegOf(input));

/** For a transaction with one leg, whichever way it goes. */
export const buildQuotedItem = (input: BuilderInput) =>
  buildQuotedReceiveItem(input) ?? buildQuotedSpendItem(input);
