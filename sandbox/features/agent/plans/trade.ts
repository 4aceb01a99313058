/*
 * Takes a trade from a message to a receipt. trade fills the gaps in the wish with questions and
 * hands the orders to offerTrade, which opens a real quote, asks for approval, executes that quote
 * and waits for its end. The portfolio builder enters at offerTrade too, so the approval there
 * stands before the orders of both. One Offer feeds the review, the tool result and the receipt,
 * which therefore show the same terms. preview prices a trade without opening a quote.
 */
import { Decimal } from 'decimal.js';
import { Refusal } from '../../../core/refusal';
import { type Asset, isFiat } from '../../../seeds/assets';
import { checkMarkets } from '../../bundles/pricing';
import { requireAsset } from '../../market/prices';
import type { Leg } from '../../portfolio/entries';
import { checkWayOut } from '../../portfolio/wayOut';
import { draftTrade } from '../../trade/draftTrade';
import { checkRestrictions, executeQuote } from '../../trade/execution';
import { toAmount, toPtlQuote } from '../../trade/orders';
import { type TradeOrder, type TradeTerms, tradedSide } from '../../trade/pricing';
import { findQuote, openQuote, type Quote } from '../../trade/quotes';
import type { Turn } from '../Turn';
import { toLabel, toMoney, toSentence, toShort } from './labels';
import { readWish, type Sum, toOrders, type Wish } from './readWish';

/** Whoever is asked in a chat reads first. */
const LIFETIME_MS = 120_000;
/**
 * Together with POLL_MS this allows 50 looks at the order before the chat stops waiting.
 */
const LONGEST_SETTLEMENT_MS = 5000;
const POLL_MS = 100;

/**
 * The quote is what gets executed; the trades are its terms for display, in the same order as the
 * orders.
 */
interface Offer {
  quote: Quote;
  trades: TradeTerms[];
}

function openOffer(turn: Turn, orders: readonly TradeOrder[]): Offer {
  // Nobody should approve what they may not trade, or can't pay.
  for (const order of orders) checkRestrictions(turn.call, order);
  // With several orders, the assets of both sides are also checked together as one set of markets.
  if (orders.length > 1) {
    checkMarkets(
      turn.call,
      orders.flatMap(({ spend, receive }) => [spend, receive]),
    );
  }
  // Each draft gets the whole list as well as its own order, since the orders are to be paid
  // together.
  const priced = orders.map((order) => draftTrade(turn.call, order, orders));
  const [only] = priced;
  const quote = openQuote(turn.call, {
    fundingType: 'balance',
    drafts: priced.map(({ draft }) => draft),
    terms: priced.length === 1 ? only?.terms : undefined,
  });
  // Needs the finished drafts, so it follows openQuote, but it still runs before the customer sees
  // the offer.
  checkWayOut(turn.call, quote.drafts);
  // Sets the longer time for a chat. It has to happen before toQuoteResult, which passes the
  // expiry on.
  quote.expiresAt = turn.call.world.now() + LIFETIME_MS;
  return { quote, trades: priced.map(({ terms }) => terms) };
}

/**
 * Adds up legs by asset and keeps the order of first appearance: 1 BTC, 2 USD and 3 BTC become 4
 * BTC and 2 USD.
 */
const sumOf = (legs: readonly Leg[]): Leg[] => {
  const sums = new Map<Asset, Decimal>();
  for (const { asset, amount } of legs) sums.set(asset, amount.plus(sums.get(asset) ?? 0));
  return [...sums].map(([asset, amount]) => ({ asset, amount }));
};

/**
 * The fee is looked for on the receiving side first, then on the spending side. Without one the
 * result is zero in the spent asset, so callers needn't handle a missing fee.
 */
const feeOf = ({ spend, receive }: TradeTerms): Leg =>
  receive.fee
    ? { asset: receive.asset, amount: receive.fee }
    : { asset: spend.asset, amount: spend.fee ?? new Decimal(0) };

const toReviewQuote = (id: string, terms: TradeTerms) => {
  const { spend, receive, unit_price, fee } = toPtlQuote(id, terms);
  // What is paid holds the fee already, and what a sale brings is without it.
  return { spend, receive, unit_price, fee, total: isSale(terms) ? receive : spend };
};

/**
 * A trade is a sale when the traded side of its pair is the one given away. Review, receipt and
 * preview rely on this instead of the wording of the message.
 */
const isSale = ({ pair }: TradeTerms) => tradedSide(pair).traded === pair.spend;

function toReview({ quote, trades }: Offer, paymentMethod: string) {
  const [first] = trades as [TradeTerms];
  const common = {
    source: 'v2_quote',
    exact: true,
    side: isSale(first) ? 'sell' : 'buy',
    payment_method_label: paymentMethod,
    quote_id: quote.id,
  };
  if (trades.length === 1) {
    return { kind: 'trade_quote_preview', ...common, quote: toReviewQuote(quote.id, first) };
  }
  // Offers of several trades come from purchases and portfolios, which spend the customer's
  // currency throughout. The spending therefore adds up to a single leg.
  const [total] = sumOf(trades.map(({ spend }) => spend)) as [Leg];
  const [fee] = sumOf(trades.map(feeOf)) as [Leg];
  return {
    kind: 'multi_trade_quote_preview',
    ...common,
    spend_currency: total.asset.asset,
    legs: trades.map((terms) => ({
      asset: terms.receive.asset.asset,
      quote: toReviewQuote(quote.id, terms),
    })),
    total_spend: toAmount(total),
    total_fee: toAmount(fee),
    total: toAmount(total),
  };
}

/** As the app's own newer quotes are. */
function toQuoteResult({ quote, trades }: Offer) {
  const toLeg = ({ asset, amount, fee }: Leg) => ({
    asset: asset.asset,
    total: amount.toFixed(),
    ...(fee && { fee: fee.toFixed() }),
  });
  // The expiry goes out in whole seconds, though the quote keeps milliseconds. Rounding down keeps
  // it from promising more time than there is.
  return {
    quote_id: quote.id,
    spends: trades.map(({ spend }) => toLeg(spend)),
    receives: trades.map(({ receive }) => toLeg(receive)),
    unit_prices: trades.map((terms) => {
      const { traded } = tradedSide(terms.pair);
      const { unit_price } = toPtlQuote(quote.id, terms);
      return {
        denomination_asset: traded.asset,
        asset: unit_price.asset,
        unit_price: unit_price.amount,
      };
    }),
    expires_at: Math.floor(quote.expiresAt / 1000),
  };
}

const priceRowOf = (terms: TradeTerms): string => {
  const { traded, other } = tradedSide(terms.pair);
  const { unit_price } = toPtlQuote('', terms);
  const price = new Decimal(unit_price.amount);
  // A fiat price above 1 is cut to the currency's decimals. One of 1 or less keeps its digits, so
  // that 0.001234 doesn't turn into 0.00.
  const shown = isFiat(other) && price.gt(1) ? price.toDecimalPlaces(other.decimals) : price;
  return `1 ${traded.asset} = ${toLabel({ asset: other, amount: shown })}`;
};

async function showReceipt(turn: Turn, { quote, trades }: Offer, paymentMethod: string) {
  const [first] = trades as [TradeTerms];
  // Fees may lie in different assets, so they are added up by asset and listed side by side. The
  // receipt says "Free" when they are all zero.
  const fees = sumOf(trades.map(feeOf));
  const isFree = fees.every(({ amount }) => amount.isZero());
  const { legalName } = turn.call.customer;
  const common = {
    status: 'Completed',
    dateTime: new Date(turn.call.world.now()).toISOString(),
    accountOwner: legalName && `${legalName.first_name} ${legalName.last_name}`,
    paymentMethod,
    feeValue: isFree ? 'Free' : toSentence(fees.map(toLabel)),
    ...(isFree && { feeKind: 'free' }),
  };
  const total = toSentence(sumOf(trades.map(({ spend }) => spend)).map(toLabel));
  // Shows the traded side of a deal: what was given in a sale, what was received in a purchase.
  const toTraded = (terms: TradeTerms) => {
    const leg = isSale(terms) ? terms.spend : terms.receive;
    return { asset: leg.asset.asset, amountAsset: toLabel(leg), price: priceRowOf(terms) };
  };
  if (trades.length > 1) {
    await turn.show('render_multi_trade_receipt', { legs: trades.map(toTraded), ...common, total });
    return;
  }
  // The receipt for a single trade names the traded asset. Its total is the other side: the
  // proceeds of a sale, or what a purchase has cost.
  const traded = (isSale(first) ? first.spend : first.receive).asset;
  await turn.show('render_trade_receipt', {
    tradeId: quote.entries?.[0]?.id ?? quote.id,
    ...toTraded(first),
    assetDisplayName: traded.name,
    assetClass: traded.assetClass,
    headlineAmount: toTraded(first).amountAsset,
    ...common,
    total: isSale(first) ? toLabel(first.receive) : total,
  });
}

/** How the order has ended, or nothing while it is still under way. */
async function waitForEnd(turn: Turn, quoteId: string) {
  // Looks before it pauses, so an order that has ended at once costs no waiting. The quote is read
  // again each time, and running out of time means still under way, not failed.
  for (let waited = 0; waited < LONGEST_SETTLEMENT_MS; waited += POLL_MS) {
    const { status } = findQuote(turn.call, quoteId);
    if (status.status === 'OrderComplete' || status.status === 'QuoteCancelled') return status;
    await turn.pause(POLL_MS);
  }
  return undefined;
}

const suggestAfterTrade = (turn: Turn) =>
  turn.suggest({ label: 'Show my holdings' }, { label: 'Can I earn on it?' });

const declineTrade = (turn: Turn) => turn.say('All right, I haven’t ordered anything.');

/** Asks for the customer's approval of a real quote, and orders once they have given it. */
export async function offerTrade(turn: Turn, orders: readonly TradeOrder[]): Promise<void> {
  const [first] = orders;
  // Without orders it ends without a word. This happens when the customer was asked for a sum and
  // gave none, because toOrders then returns an empty list.
  if (!first) return;
  const isMulti = orders.length > 1;
  const spent = sumOf(orders.map(({ spend, amount }) => ({ asset: spend, amount })));
  // The same request serves the tool call for the quote and the one for execution. When the first
  // order fixes what is spent, amounts holds the sum; an order that fixes what is received carries
  // its own amount. With several orders, weight is the part of the first spent sum: 125 of 250
  // gives 0.5000.
  const request = {
    side: tradedSide(first).traded === first.spend ? 'sell' : 'buy',
    amounts: (first.amountSide === 'spend' ? spent : []).map(toAmount),
    quotes: orders.map(({ receive, amount, amountSide }) => ({
      asset: receive.asset,
      ...(amountSide === 'receive' && { amount: amount.toFixed() }),
      ...(isMulti && { weight: amount.div(spent[0]?.amount ?? amount).toFixed(4) }),
    })),
    funding_type: 'balance',
  };
  // Checks and pricing come before the question, so what is approved is a quote with fixed terms
  // and not an estimate.
  const offer = await turn.step('Getting a price', () => openOffer(turn, orders));
  const { id } = offer.quote;
  turn.runOwnTool('v2_quote', request, () => toQuoteResult(offer));
  const paymentMethod = `${first.spend.asset} Balance`;
  await turn.say('Here’s what it comes to. Nothing is ordered until you approve it.');
  // Offered before the approval is awaited, because the code below doesn't run until there is an
  // answer. Its first word matches the pattern for a refusal in PLANS.
  turn.suggest({ label: 'No, thanks' });
  // The arguments carry the quote's id, which ties the approval to this one price.
  const isApproved = await turn.isApproved(
    'v2_execute',
    { ...request, quote_id: id, tracking_ref: `orvax-${id}` },
    toReview(offer, paymentMethod),
  );
  turn.suggest();
  if (!isApproved) return declineTrade(turn);
  // Approval can come after the quote's lifetime has passed, so the status is read again before
  // anything is executed.
  if (findQuote(turn.call, id).status.status === 'QuoteCancelled') {
    await turn.say(
      'That price had expired, so I haven’t ordered anything. I’ll get you a new one.',
    );
    // Starts over with the same orders. The new quote may have another price, so the earlier
    // approval doesn't count for it and the customer is asked again.
    return offerTrade(turn, orders);
  }
  // The app's own way to order: a quote is executed once, however often it is asked for.
  executeQuote({ ...turn.call, path: { quoteId: id }, body: { funding_type: 'balance' } });
  const end = await turn.step('Placing your order', () => waitForEnd(turn, id));
  // No end within the waiting time isn't a failure. The order may still complete, so the text
  // points to the transactions and no receipt is shown.
  if (!end) {
    await turn.say(
      'Your order is placed and still under way. You’ll find it in your transactions.',
    );
  } else if (end.status === 'QuoteCancelled') {
    await turn.say('Your order didn’t go through, and nothing was taken from your balance.');
  } else if (end.queued_order) {
    await turn.say('Your order is placed. It runs as soon as the market opens.');
  } else {
    // Reached when the order is complete and not queued for the market's opening, so the receipt
    // can call it completed.
    await showReceipt(turn, offer, paymentMethod);
    await turn.say(
      isMulti
        ? `Done. You now own more ${toSentence(orders.map(({ receive }) => receive.asset))}.`
        : `Done. ${toLabel(offer.trades[0]?.receive as Leg)} is in your account.`,
    );
    suggestAfterTrade(turn);
  }
}

async function askForAsset(turn: Turn): Promise<Asset | undefined> {
  const { optionId } = await turn.ask('ask_question', {
    questionId: 'asset',
    question: 'Which asset would you like to trade?',
    options: ['BTC', 'ETH', 'SOL'].map((asset) => ({
      id: asset,
      label: requireAsset(asset).name,
      actionPayload: asset,
    })),
  });
  // Without a chosen option the result is undefined, and trade stops there.
  return optionId === undefined ? undefined : requireAsset(optionId);
}

async function askForSum(turn: Turn, { side, assets }: Wish): Promise<Sum | undefined> {
  const currency = requireAsset(turn.call.customer.currency);
  const { optionId } = await turn.ask('ask_question', {
    questionId: 'amount',
    question: `How much ${assets[0]?.name} would you like to ${side}?`,
    options: ['25', '50', '100'].map((amount) => ({
      id: amount,
      label: toMoney(currency, new Decimal(amount)),
      actionPayload: amount,
    })),
  });
  // A missing option turns into NaN, which isn't above zero, so the sum stays undefined.
  const amount = Number(optionId) > 0 ? new Decimal(String(optionId)) : undefined;
  return amount && { asset: currency, amount };
}

export async function trade(turn: Turn, text: string): Promise<void> {
  const wish = readWish(turn.call, text);
  // Set before the first question, so that a typed answer can be joined to this request. If no
  // asset is chosen, trade returns with it still in place.
  turn.expectMore(text);
  if (wish.assets.length === 0) {
    const asset = await askForAsset(turn);
    if (!asset) return;
    wish.assets = [asset];
    // The chosen asset is added to the text, so that a later "50" completes a request that already
    // names it.
    turn.expectMore(`${text} ${asset.asset}`);
  }
  // Asks just where no sum was read. A zero from "sell all" is kept and dealt with below.
  wish.sum ??= await askForSum(turn, wish);
  // The questions are over, so the next message should no longer be read as the rest of this one.
  turn.expectMore(undefined);
  // Zero arises when all or half of an asset is to be sold and none is available.
  if (wish.sum?.amount.isZero()) {
    await turn.say(`You don’t hold any ${wish.assets[0]?.name}, so I haven’t ordered anything.`);
    return;
  }
  await offerTrade(turn, toOrders(turn.call, wish));
}

/** What a trade would cost, without an offer. */
export async function preview(turn: Turn, text: string): Promise<void> {
  const wish = readWish(turn.call, text);
  // A preview covers one trade, so further assets are left out, and without any it takes bitcoin.
  wish.assets = wish.assets.length > 0 ? wish.assets.slice(0, 1) : [requireAsset('BTC')];
  // With 100 in the customer's currency as the default sum, a preview gets by without questions.
  wish.sum ??= { asset: requireAsset(turn.call.customer.currency), amount: new Decimal(100) };
  const [order] = toOrders(turn.call, wish);
  if (!order) throw new Refusal('Invalid arguments');
  // Drafts the trade without openQuote, so there is no quote that could be approved or executed.
  const { terms } = await turn.step('Getting a price', () => draftTrade(turn.call, order));
  const { traded, other } = tradedSide(order);
  const price = new Decimal(toPtlQuote('', terms).unit_price.amount);
  // amountSide is itself the key of the asset that the amount is counted in: for "receive" this is
  // order.receive.
  const shownAmount = toShort(order[order.amountSide], order.amount);
  await turn.say('Prepared a trade preview for you.');
  await turn.show('render_trade_preview', {
    pair: `${traded.asset}/${other.asset}`,
    side: isSale(terms) ? 'sell' : 'buy',
    amount: shownAmount,
    estimatedPrice: toShort(other, price),
  });
  await turn.say('Prices move all the time. Ask me for the trade, and I’ll get you a firm price.');
  // The text is a complete request that PLANS passes to trade, such as "buy $100.00 of BTC".
  // readSum can read the amount as toShort writes it, thousands separators included.
  turn.suggest({
    label: 'Make this trade',
    text: `${wish.side} ${shownAmount} of ${traded.asset}`,
  });
}
