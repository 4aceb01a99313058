/*
 * Works out the receipt fields of orders and trades: order type, payment method, rate,
 * counterparty and the Canadian regulatory role. Type tests decide which kind of transaction a
 * field applies to, and a getter returns undefined for the others. The regulatory getter is the
 * exception: it returns a record in every case, with only the role left out. Wording comes from
 * the caller's labels and text functions.
 */
import type { ExtendedConsolidatedTransaction } from '../records';
import {
  isConsolidatedCustomOrderTransaction,
  isConsolidatedRecurringBuyBundleTradeTransaction,
  isConsolidatedRecurringOrderTransaction,
  isExtendedConsolidatedBundleTradeBuyTransaction,
  isExtendedConsolidatedSimpleOrderTransaction as isSimpleOrder,
  isExtendedConsolidatedTradeTransaction as isTrade,
} from '../typeTests';
import { type FieldInput, rowIfAny } from './row';

export type ReceiptOrderType = 'instant' | 'recurring' | 'custom';

export function getReceiptOrderTypeLabel(
  transaction: ExtendedConsolidatedTransaction,
): ReceiptOrderType | undefined {
  const { type } = transaction;
  // Custom is tested first, then recurring, and instant is what remains of the simple orders, so
  // the order of the tests decides when a transaction passes more than one. The failed types are
  // compared by name beside the type tests.
  if (isConsolidatedCustomOrderTransaction(transaction) || type === 'custom_simple_order_failed') {
    return 'custom';
  }
  const isRecurring =
    isConsolidatedRecurringOrderTransaction(transaction) ||
    isConsolidatedRecurringBuyBundleTradeTransaction(transaction) ||
    type === 'recurring_simple_order_failed';
  if (isRecurring) return 'recurring';
  return isSimpleOrder(transaction) ? 'instant' : undefined;
}

export function getReceiptOrderType({
  transaction,
  orderTypeLabel,
  getOrderTypeText,
}: FieldInput<{ orderTypeLabel: string; getOrderTypeText: (type: ReceiptOrderType) => string }>) {
  const type = getReceiptOrderTypeLabel(transaction);
  return type && { label: orderTypeLabel, value: getOrderTypeText(type) };
}

/**
 * Shows the order type recorded on a trade, which is separate from the instant, recurring or
 * custom label worked out above.
 */
export const getReceiptTradeOrderType = ({
  transaction,
  orderTypeLabel,
  getTradeOrderTypeText,
}: FieldInput<{ orderTypeLabel: string; getTradeOrderTypeText: (type: string) => string }>) =>
  isTrade(transaction) && transaction.orderType
    ? { label: orderTypeLabel, value: getTradeOrderTypeText(transaction.orderType) }
    : undefined;

/** Canada asks whether we traded for the customer, or with them. */
export function getReceiptCanadianRegulatoryFields({
  transaction,
  principalOrAgentLabel,
  principleText,
  agentText,
  publicAccountId,
}: FieldInput<{
  principalOrAgentLabel: string;
  principleText: string;
  agentText: string;
  publicAccountId: string | undefined;
}>) {
  const asPrincipal = isSimpleOrder(transaction) ? principleText : undefined;
  // A trade is tested first and gets the agent text, a simple order the principal text. For
  // anything else the role is undefined and `rowIfAny` drops the row, while the account id is
  // still returned.
  const role = isTrade(transaction) ? agentText : asPrincipal;
  return { publicAccountId, principleOrAgent: rowIfAny(principalOrAgentLabel, role) };
}

function fundingTypeOf(transaction: ExtendedConsolidatedTransaction) {
  const { tradeType, fundingType, marketType } = transaction;
  // A conversion or a sale has no payment method, whatever funding type it carries, so this must
  // come before the type tests. After it, bundle purchases and simple orders give their recorded
  // funding type, and an equity trade counts as paid from the wallet.
  if (tradeType === 'convert' || tradeType === 'sell') return undefined;
  if (isExtendedConsolidatedBundleTradeBuyTransaction(transaction)) return fundingType;
  if (isSimpleOrder(transaction)) return fundingType;
  return isTrade(transaction) && marketType === 'equity' ? 'wallet' : undefined;
}

export function getReceiptPaymentMethod({
  transaction,
  paymentLabel,
  getPaymentText,
}: FieldInput<{
  paymentLabel: string;
  getPaymentText: (fundingType: string, asset: string) => string;
}>) {
  const fundingType = fundingTypeOf(transaction);
  // The asset named is the one that was spent; `total` stands in when there is no spend total.
  const { asset } = transaction.spendTotal ?? transaction.total;
  return fundingType
    ? { label: paymentLabel, value: getPaymentText(fundingType, asset) }
    : undefined;
}

export function getReceiptRate({
  transaction,
  rateLabel,
  getRateBaseText,
  getRateQuoteText,
}: FieldInput<{
  rateLabel: string;
  getRateBaseText: (amount: string) => string;
  getRateQuoteText: (amount: string) => string;
}>) {
  const { tradeType, userPrice } = transaction;
  if (!isSimpleOrder(transaction) || tradeType !== 'convert' || !userPrice) return undefined;
  // The price is for one unit of the base: a user price of 2000 passes '1' to the base text and
  // '2000' to the quote text, joined by an equals sign.
  const rate = `${getRateBaseText('1')} = ${getRateQuoteText(userPrice.amount)}`;
  return { label: rateLabel, rate };
}

export function getReceiptHoldexCounterparty({
  transaction,
  holdexCounterpartyLabel,
  getHoldexCounterpartyText,
}: FieldInput<{
  holdexCounterpartyLabel: string;
  getHoldexCounterpartyText: (counterparty: string) => string;
}>) {
  const { holdexInventoryCounterparty } = transaction;
  if (!isSimpleOrder(transaction) || !holdexInventoryCounterparty) return undefined;
  const value = getHoldexCounterpartyText(holdexInventoryCounterparty);
  // The raw counterparty goes along with its text, so the caller can tell counterparties apart
  // without reading the wording.
  return { label: holdexCounterpartyLabel, value, holdexInventoryCounterparty };
}
