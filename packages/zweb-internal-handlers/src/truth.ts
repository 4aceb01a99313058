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
/** The sides of a trade are worth the same. Fees and rounding count only in the smallest ones. */
const SAME_WORTH = 10;

/** A fee on top is never more than the amount itself. */
export function isAmountAsked(told: string, asked: string, feeOnTop = '0'): boolean {
  const [amount, wanted] = [Number(told), Number(asked)];
  // Some requests leave the amount to the backend.
  if (!(wanted > 0)) return true;
  return amount >= wanted * LEAST && amount <= wanted * MOST + Math.min(Number(feeOnTop), wanted);
}

const areWorthTheSame = (one: number, other: number) =>
  one === 0 || other === 0 || (one <= other * SAME_WORTH && other <= one * SAME_WORTH);

const sum = (figures: readonly string[]) =>
  figures.reduce((total, figure) => total + Number(figure), 0);

function isPriced(price: QuoteAmount, spend: QuoteAmount, receive: QuoteAmount): boolean {
  const [money, traded] = price.asset === receive.asset ? [receive, spend] : [spend, receive];
  return (
    price.asset !== money.asset ||
    Number(price.amount) === 0 ||
    areWorthTheSame(Number(traded.amount) * Number(price.amount), Number(money.amount))
  );
}

export function answersOrder(quote: PtlQuote, { payload }: Asked<PtlOrder>): boolean {
  const { spend, receive, fee, unit_price } = quote;
  const isSpend = payload.amount_asset === 'spend';
  const feeOnTop = isSpend && fee.asset === spend.asset ? fee.amount : undefined;
  return (
    isAmountAsked((isSpend ? spend : receive).amount, payload.amount, feeOnTop) &&
    isPriced(unit_price, spend, receive)
  );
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
  areWorthTheSame(sum(spends.map(({ value }) => value)), sum([receive.amount, fee.amount]));

export const answersOrderV2 = (
  { spends = [], receives = [] }: PtlQuoteV2,
  { payload }: Asked<PtlQuoteV2Request>,
): boolean =>
  payload.amounts.every(({ asset, amount }) => {
    // What of several amounts is already in the wanted asset comes back among all that arrives.
    const legs = payload.amounts.length > 1 ? spends : [...spends, ...receives];
    const leg = legs.find((entry) => entry.asset === asset);
    return leg === undefined || isAmountAsked(leg.total, amount, leg.fee);
  });

export function answersBundleOrder(
  { spends, receives }: BundleQuote,
  { payload: { amount: asked } }: Asked<BundleQuoteRequest>,
): boolean {
  const side = [spends, receives].find((legs) => legs.some(isAskedFor)) ?? [];
  function isAskedFor({ asset }: { asset: string }) {
    return asset === asked.asset?.asset;
  }
  const legs = side.filter(isAskedFor);
  const fees = legs.flatMap(({ in_display }) => (isAskedFor(in_display) ? in_display.fee : []));
  const total = String(sum(legs.map((leg) => leg.total)));
  return (
    (legs.length === 0 || isAmountAsked(total, asked.amount, String(sum(fees)))) &&
    areWorthTheSame(
      sum(spends.map(({ in_display }) => in_display.total)),
      sum(receives.map(({ in_display }) => in_display.total)),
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
