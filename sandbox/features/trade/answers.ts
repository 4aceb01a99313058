import {
  getProspectivePtlQuote,
  getPtlQuoteLimits,
  instantMethods,
  statusPtlQuoteV2,
} from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import { answer, answerRoute, type CustomerCall } from '../../core/answer';
import { asRecord } from '../../core/input';
import { Refusal } from '../../core/refusal';
import { type Asset, minimumTrade } from '../../seeds/assets';
import { dollarPrice, requireAsset } from '../market/prices';
import { paymentMethodsOf } from './payment';
import { priceTrade, type TradeOrder, type TradeTerms } from './pricing';
import {
  availableBalance,
  DEPTH,
  executeQuote,
  findQuote,
  openQuote,
  priceOrder,
  statusOf,
  tradedSide,
} from './quotes';

/** A prospective quote only tells the price; nobody can execute it. */
const PROSPECTIVE_ID = 'Q00000-PREVIEW-VORLAN';

const readAsset = (reference: unknown) => requireAsset(asRecord(reference).asset);

function readAmount(text: unknown, { decimals }: Asset): Decimal {
  const amount = /^\d+(\.\d+)?$/.test(String(text)) ? new Decimal(String(text)) : undefined;
  if (!amount?.gt(0) || amount.decimalPlaces() > decimals) {
    throw new Refusal('Invalid amount', { field: 'amount' });
  }
  return amount;
}

function readOrder(body: unknown): TradeOrder {
  const { spend_asset, receive_asset, amount, amount_asset } = asRecord(body);
  const spend = readAsset(spend_asset);
  const receive = readAsset(receive_asset);
  return amount_asset === 'receive'
    ? { spend, receive, amount: readAmount(amount, receive), amountSide: 'receive' }
    : { spend, receive, amount: readAmount(amount, spend), amountSide: 'spend' };
}

function toQuote(
  id: string,
  { spend, receive }: Record<'spend' | 'receive', Asset>,
  terms: TradeTerms,
) {
  const { spent, fee, received } = terms;
  const { traded, other } = tradedSide({ spend, receive });
  const price = traded === spend ? received.div(spent.minus(fee)) : spent.minus(fee).div(received);
  return {
    quote_id: id,
    spread_percent: '0',
    unit_price: { amount: price.toSignificantDigits(8).toFixed(), asset: other.asset },
    spend: { amount: spent.toFixed(), asset: spend.asset },
    receive: { amount: received.toFixed(), asset: receive.asset },
    fee: { amount: fee.toFixed(), asset: spend.asset },
  };
}

/** Keeps the smallest amount tradable while the price moves on. */
const PRICE_MARGIN = 1.02;

/** From what both assets allow at least, to what the order book and the balance allow at most. */
function readLimits({ world, customer, query }: CustomerCall) {
  const spend = readAsset(query.spend_asset);
  const receive = readAsset(query.receive_asset);
  const price = (amount: Decimal, amountSide: TradeOrder['amountSide']) =>
    priceTrade(world, { spend, receive, amount, amountSide });
  const smallest = Decimal.max(
    minimumTrade(spend),
    price(minimumTrade(receive), 'receive').spent.mul(PRICE_MARGIN),
  ).toDecimalPlaces(spend.decimals, Decimal.ROUND_UP);
  const depth = new Decimal(DEPTH).div(dollarPrice(world, spend));
  const largest = (
    query.funding_type === 'balance'
      ? Decimal.min(depth, availableBalance(world, customer, spend))
      : depth
  ).toDecimalPlaces(spend.decimals, Decimal.ROUND_DOWN);
  const toSide = ({ decimals }: Asset, minimum: Decimal, maximum: Decimal) => ({
    minimum_tradable_amount: minimum.toFixed(),
    maximum: maximum.toFixed(),
    precision: decimals,
  });
  return {
    spendLimits: toSide(spend, smallest, largest),
    receiveLimits: toSide(
      receive,
      price(smallest, 'spend').received,
      price(largest, 'spend').received,
    ),
  };
}

export const tradeAnswers = [
  answer(instantMethods, ({ world, customer }) => paymentMethodsOf(world, customer)),
  answer(getProspectivePtlQuote, ({ world, body }) => {
    const order = readOrder(body);
    return toQuote(PROSPECTIVE_ID, order, priceOrder(world, order));
  }),
  answer(getPtlQuoteLimits, readLimits),
  answerRoute({ method: 'POST', route: '/instant/quote' }, ({ world, customer, body }) => {
    const quote = openQuote(world, customer, readOrder(body));
    return toQuote(quote.id, quote, quote);
  }),
  answerRoute(
    { method: 'POST', route: '/instant/quote/{quoteId}' },
    ({ world, customer, path, body }) => {
      const quote = findQuote(world, customer, path.quoteId);
      const { funding_type, funding_method_id } = asRecord(body);
      executeQuote(world, customer, quote, {
        method: String(funding_type),
        accountId: funding_method_id === undefined ? undefined : String(funding_method_id),
      });
      return { quote_id: quote.id, status: statusOf(quote) };
    },
  ),
  answer(statusPtlQuoteV2, ({ world, customer, path }) => {
    const quote = findQuote(world, customer, path.quoteId);
    return { quote_id: quote.id, status: statusOf(quote) };
  }),
];
