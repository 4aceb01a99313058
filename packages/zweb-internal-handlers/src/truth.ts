// Whether answers about money can be true, given what was asked for. Figures are compared roughly, so
// that rounding, a fee on top or a price that moves never costs an honest answer.
import type {
  BulkQuote,
  BundleQuote,
  PtlQuote,
  PtlQuoteV2,
  QuoteAmount,
} from './operations/quoteRecords';
import type {
  BulkQuoteRequest,
  BundleQuoteRequest,
  PtlOrder,
  PtlQuoteV2Request,
} from './operations/quoteRequests';

interface Asked<Payload> {
  payload: Payload;
}

/** Where only whole shares are sold, up to half of an amount stays. */
const LEAST = 0.5;
const MOST = 1.1;
/** The sides of a trade are worth the same, but for a spread, and for rounding in the smallest ones. */
const SAME_WORTH = 10;
/** What is worth less may be rounded to nothing: some currencies have no smaller coin. */
const SMALLEST_COIN = 1;

/** A fee in the same asset may be added or taken off. On top, it is never more than the amount. */
export function isAmountAsked(told: string, asked: string, ownFee = '0'): boolean {
  const [amount, wanted, fee] = [Number(told), Number(asked), Number(ownFee)];
  // Some requests leave the amount to the backend.
  if (!(wanted > 0)) return true;
  return amount + fee >= wanted * LEAST && amount <= wanted * MOST + Math.min(fee, wanted);
}

/** In one currency. A fee can take most of what a small trade brings. */
export function areWorthTheSame(given: number, received: number, fee = 0): boolean {
  if (given === 0 || received + fee === 0) return given + received < SMALLEST_COIN;
  return received <= given * SAME_WORTH && given <= (received + fee) * SAME_WORTH;
}

const sum = (figures: readonly string[]) =>
  figures.reduce((total, figure) => total + Number(figure), 0);

function isPriced({ unit_price: price, spend, receive, fee }: PtlQuote): boolean {
  const traded = price.asset === receive.asset ? spend : receive;
  const money = traded === spend ? receive : spend;
  if (price.asset !== money.asset || Number(price.amount) === 0) return true;
  const worthOf = ({ amount, asset }: QuoteAmount) =>
    Number(amount) * (asset === traded.asset ? Number(price.amount) : 1);
  const isKnown = fee && [spend.asset, receive.asset].includes(fee.asset);
  return areWorthTheSame(worthOf(spend), worthOf(receive), isKnown ? worthOf(fee) : 0);
}

export function answersOrder(quote: PtlQuote, { payload }: Asked<PtlOrder>): boolean {
  const { fee } = quote;
  const { amount, asset } = payload.amount_asset === 'spend' ? quote.spend : quote.receive;
  const ownFee = fee?.asset === asset ? fee.amount : undefined;
  return isAmountAsked(amount, payload.amount, ownFee) && isPriced(quote);
}

export function answersBulkOrder(quote: BulkQuote, { payload }: Asked<BulkQuoteRequest>): boolean {
  const { spends, receive, fee } = quote;
  return (
    spends.every(({ asset, amount }) => {
      const asked = payload.spend_assets.find((entry) => entry.asset === asset)?.amount;
      return asked === undefined || isAmountAsked(amount, asked);
    }) && isSweepTrue({ spends, receive, fee })
  );
}

/** What is swept is not asked for by amount, but brings what it is worth. */
export const isSweepTrue = ({
  spends,
  receive,
  fee,
}: Pick<BulkQuote, 'spends' | 'receive' | 'fee'>) =>
  areWorthTheSame(
    sum(spends.map(({ value }) => value)),
    Number(receive.amount),
    Number(fee.amount),
  );

/** By the quote's own prices; true where it tells none for one of the assets. */
function isPricedV2({ spends = [], receives = [], unit_prices = [] }: PtlQuoteV2): boolean {
  const [received, ...others] = receives;
  if (!received || others.length > 0) return true;
  const worths = spends.map(({ asset, total }) => {
    const price = unit_prices.find(
      (entry) => entry.denomination_asset === asset && entry.asset === received.asset,
    );
    return asset === received.asset ? Number(total) : Number(total) * Number(price?.unit_price);
  });
  const worth = worths.reduce((total, each) => total + each, 0);
  return !(worth > 0) || areWorthTheSame(worth, Number(received.total), Number(received.fee ?? 0));
}

export const answersOrderV2 = (quote: PtlQuoteV2, { payload }: Asked<PtlQuoteV2Request>): boolean =>
  payload.amounts.every(({ asset, amount }) => {
    const { spends = [], receives = [] } = quote;
    // What of several amounts is already in the wanted asset comes back among all that arrives.
    const legs = payload.amounts.length > 1 ? spends : [...spends, ...receives];
    const leg = legs.find((entry) => entry.asset === asset);
    return leg === undefined || isAmountAsked(leg.total, amount, leg.fee);
  }) && isPricedV2(quote);

/** The amount is always of money: what is paid for a bundle, or what its sale brings. */
export function answersBundleOrder(
  { spends, receives }: BundleQuote,
  { payload: { amount: asked, operation } }: Asked<BundleQuoteRequest>,
): boolean {
  const isMoney = ({ asset }: { asset: string }) => asset === asked.asset?.asset;
  const money = (operation.op === 'Buy' ? spends : receives).filter(isMoney);
  const fees = money.flatMap(({ in_display }) => (isMoney(in_display) ? in_display.fee : []));
  const total = String(sum(money.map((leg) => leg.total)));
  return (
    (money.length === 0 || isAmountAsked(total, asked.amount, String(sum(fees)))) &&
    areWorthTheSame(
      sum(spends.map(({ in_display }) => in_display.total)),
      sum(receives.map(({ in_display }) => in_display.total)),
      sum(receives.map(({ in_display }) => in_display.fee)),
    )
  );
}

export function answersWithdrawal(
  { fee, net, total }: { fee: string; net: string; total: string },
  { query }: { query: { amount?: unknown; amount_type?: unknown } },
): boolean {
  const told = query.amount_type === 'net' ? net : total;
  // Nothing arrives of an amount that is less than its fee.
  const isSplit = Number(net) === 0 || isAmountAsked(String(Number(net) + Number(fee)), total);
  return isAmountAsked(told, String(query.amount)) && isSplit;
}
