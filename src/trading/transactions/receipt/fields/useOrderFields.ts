/*
 * Collects the receipt rows about how an order was placed, priced and paid for. The portfolio-sdk
 * hooks work out the rows from the transaction, while this hook supplies the translated labels and
 * the formatters. The object at the end then settles which result wins where two of them could
 * fill the same row.
 */
import { getCommonAssetName } from '@frontend/formatting-core';
import { accountIibanSelector } from '@frontend/monorepo-user-account-legacy';
import {
  type ExtendedConsolidatedTransaction,
  useReceiptCanadianRegulatoryFields,
  useReceiptHoldexCounterparty,
  useReceiptOrderType,
  useReceiptPaymentMethod,
  useReceiptRate,
  useReceiptTradeOrderType,
} from '@frontend/portfolio-sdk';
import { useSelector } from 'react-redux';
import { isCanadianAccountSelector } from '../../../../markets/markets';
import { useReceiptFormatter } from '../formatting';
import { priceOf } from '../receiptRules';
import { useTranslation } from '../texts';

export function useOrderFields(transaction: ExtendedConsolidatedTransaction) {
  const { t } = useTranslation();
  const { amount, base, quote } = priceOf(transaction);
  // Two formatters are needed because a rate has two halves: the base is written without decimals,
  // the quote with the decimals of a price.
  const formatBase = useReceiptFormatter(base, { decimals: 0 });
  const formatPrice = useReceiptFormatter(quote, { decimals: 'price' });
  const orderTypeLabel = t('TRANSACTION_DETAILS.ORDER_TYPE.LABEL');

  // This hook and the next get the same label, since their results compete for one row. The trade
  // order type is only used when this one gives null or undefined.
  const orderType = useReceiptOrderType({
    transaction,
    orderTypeLabel,
    getOrderTypeText: (type) => t(`TRANSACTION_DETAILS.ORDER_TYPE.${type}`),
  });
  const tradeOrderType = useReceiptTradeOrderType({
    transaction,
    orderTypeLabel,
    getTradeOrderTypeText: (type) =>
      t('TRANSACTION_DETAILS.TRADE_ORDER_TYPE', { context: type, type }),
  });
  // The quote text takes no argument from the hook and formats the amount from priceOf. A rate and
  // the plain price below therefore rest on the same number.
  const rate = useReceiptRate({
    transaction,
    rateLabel: t('TRANSACTION_DETAILS.RATE'),
    getRateBaseText: formatBase,
    getRateQuoteText: () => formatPrice(amount),
  });
  const paymentMethod = useReceiptPaymentMethod({
    transaction,
    paymentLabel: t('TRANSACTIONS.RECEIPT_V2.PAYMENT_METHOD.LABEL'),
    getPaymentText: (context, asset) =>
      t('TRANSACTION_DETAILS.PAID_WITH', { context, asset: getCommonAssetName(asset) }),
  });
  const counterparty = useReceiptHoldexCounterparty({
    transaction,
    holdexCounterpartyLabel: t('TRANSACTION_DETAILS.COUNTERPARTY.LABEL'),
    getHoldexCounterpartyText: (name) =>
      t('TRANSACTION_DETAILS.COUNTERPARTY.NAME', { context: name, name }),
  });
  // Runs for each account, because a hook may not sit behind a condition. The result is dropped in
  // the returned object unless the account is Canadian.
  const canadian = useReceiptCanadianRegulatoryFields({
    transaction,
    principalOrAgentLabel: t('TRANSACTION_DETAILS.PRINCIPAL_OR_AGENT'),
    principleText: t('TRANSACTION_DETAILS.PRINCIPAL'),
    agentText: t('TRANSACTION_DETAILS.AGENT'),
    publicAccountId: useSelector(accountIibanSelector),
  });
  const isCanadian = useSelector(isCanadianAccountSelector);

  // A falsy amount comes through the && as itself, not as a row. That is why the object below ends
  // with "|| undefined", and why a rate, if there is one, is tested before the price.
  const price = amount && { label: t('TRANSACTION_DETAILS.PRICE'), value: formatPrice(amount) };
  return {
    orderType: orderType ?? tradeOrderType,
    price: rate ? { label: rate.label, value: rate.rate } : price || undefined,
    paymentMethod,
    counterparty,
    canadian: isCanadian ? canadian : undefined,
  };
}
