/*
 * Plays the backend for on-chain orders. A quote is first accepted, which checks it and remembers
 * it for the account, and then ordered, which takes the spend through the ledger and starts two
 * timed steps that end in success or failure. Orders are kept per account and also serve as the
 * record of tokens: holdings are worked out from them each time and not stored. The ledger entry
 * and the order settle together, so that money and tokens agree.
 */
import type { DexQuoteRequest } from '@frontend/dex-trading/contract';
import { POSITIONS, TOKENS_BY_ID } from '@frontend/dex-trading/sampleData';
import {
  createProspectiveQuote,
  parseDexQuoteId,
  QUOTE_LIFETIME_MS,
} from '@frontend/dex-trading/sampleQuotes';
import {
  getV1ConsumerDexOrders,
  getV1ConsumerDexOrdersOrderId,
  type OnChainOrder,
  postV1ConsumerDexOrder,
  putV1ConsumerDexQuoteQuoteIdAccept,
} from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import { answer, type CustomerCall } from '../../core/answer';
import { later } from '../../core/clock';
import type { Claim } from '../../core/feature';
import { Refusal } from '../../core/refusal';
import { newSecret } from '../../core/secrets';
import { defineSituations } from '../../core/situations';
import { worldState } from '../../core/world';
import type { Asset } from '../../seeds/assets';
import { hashOf } from '../../seeds/seedEvents';
import { requireAsset } from '../market/prices';
import { endEntry } from '../portfolio/ledger';
import { checkWayOut, spend } from '../portfolio/wayOut';
import { mayTrade } from '../verification/standing';

/**
 * Looked up when an order settles, not when it is placed, so switching it on also fails orders
 * already under way.
 */
export const { situations, isIn } = defineSituations({
  onchainOrdersFail: 'Has on-chain orders that fail on the network; the money comes back.',
});

type Trader = Pick<CustomerCall, 'world' | 'customer'>;

const STEP_MS = 1500;

/**
 * By account id, with the newest order first.
 */
const ordersState = worldState(() => new Map<string, OnChainOrder[]>());
/**
 * Holds the account id and quote id joined by a space, so one customer's acceptance doesn't count
 * for another.
 */
const acceptedState = worldState(() => new Set<string>());

const ordersOf = ({ world, customer }: Trader) => ordersState(world).get(customer.accountId) ?? [];

/** The app makes the quotes, so their terms are read from their ids. */
function requireQuote(id: string) {
  // Everything is worked out anew from the id on each call, so accepting and ordering both check
  // the amount and the expiry.
  const quote = parseDexQuoteId(id);
  const terms = quote && createProspectiveQuote(quote.request);
  if (!quote || !terms) throw new Refusal('Invalid quote');
  if (Number(terms.estimatedToAmount) <= 0) throw new Refusal('Amount too small');
  // By real time, as the app tells it: the backend's clock may have been moved.
  if (quote.time + QUOTE_LIFETIME_MS <= Date.now()) throw new Refusal('Quote expired');
  // A purchase goes from money to tokens and a sale the other way round. Sorting that out here
  // lets the rest of the code speak of money and tokens for both.
  const isBuy = quote.request.type === 'QUOTE_TYPE_BUY';
  return {
    request: quote.request,
    isBuy,
    fee: Decimal.sum(0, ...terms.fees.map(({ amount }) => amount)),
    money: isBuy ? terms.fromAmount : terms.estimatedToAmount,
    tokens: isBuy ? terms.estimatedToAmount : terms.fromAmount,
  };
}

/**
 * Starts from the sample position and replays the account's orders. With 250 tokens at the start,
 * a pending sale of 250 leaves 0, and if it fails the result is 250 again.
 */
function tokensHeld(trader: Trader, tokenId: string): Decimal {
  const start = POSITIONS.find(({ id }) => id === tokenId)?.wallet.quantity ?? 0;
  return ordersOf(trader)
    .filter((order) => order.tokenId === tokenId)
    .reduce((held, { side, status, tokenAmount }) => {
      // A sale takes its tokens at once, so they can't be sold twice while it is pending.
      if (side === 'SELL') return status === 'FAILED' ? held : held.minus(tokenAmount);
      // Bought tokens count once the purchase has completed, so they can't be sold before that.
      return status === 'COMPLETED' ? held.plus(tokenAmount) : held;
    }, new Decimal(start));
}

/**
 * What lies in the customer's own wallet, which only this account opens. The backend first hears of
 * the wallet with an order.
 */
export function tokenClaims(trader: Trader): Claim[] {
  const orders = ordersOf(trader);
  // Without an order there is no claim, even though the sample positions would give the account
  // tokens.
  if (orders.length === 0) return [];
  const known = [...POSITIONS.map(({ id }) => id), ...orders.map(({ tokenId }) => tokenId)];
  // The set is needed because a token may be among the positions and in several orders, and would
  // otherwise be counted more than once.
  const held = [...new Set(known)].filter((id) => tokensHeld(trader, id).gt(0));
  const worth = held.map((id) => tokensHeld(trader, id).mul(tokenAsset(id).price));
  return [{ type: 'onchain', count: held.length, id: held[0], dollars: Decimal.sum(0, ...worth) }];
}

/** How the ledger names it. */
function tokenAsset(tokenId: string): Asset {
  // Tokens aren't among the backend's own assets, so an asset is made up from SOL's, with the
  // fields that differ replaced. Whatever isn't replaced, such as the decimals, is SOL's.
  const token = TOKENS_BY_ID.get(tokenId);
  if (!token) throw new Refusal('Unknown asset');
  return {
    ...requireAsset('SOL'),
    asset: token.symbol,
    name: token.name,
    assetClass: 'onchain_asset',
    price: new Decimal(token.currentPriceUsd).toFixed(),
    volatility: 0,
  };
}

const currencyOf = ({ fundingSource }: DexQuoteRequest) =>
  requireAsset(fundingSource === 'FUNDING_SOURCE_USD' ? 'USD' : 'USDC');

/** The line that the ledger gets for it. It knows of no tokens, which are in the customer's wallet. */
function requireDraft(trader: Trader, { request, isBuy, money, tokens, fee }: Quote) {
  // Runs both when a quote is accepted and when it is ordered, since the customer's standing or
  // tokens may have changed in between.
  if (!mayTrade(trader)) throw new Refusal('User Locked');
  // Tokens are checked here because the ledger has no balance of them; the money for a purchase is
  // left to the portfolio's own checks.
  if (!isBuy && tokensHeld(trader, request.tokenId).lt(tokens))
    throw new Refusal('Insufficient funds');
  // The fee belongs to the money leg, so on a sale it sits on the receiving side.
  const paid = { asset: currencyOf(request), amount: new Decimal(money), fee };
  const token = { asset: tokenAsset(request.tokenId), amount: new Decimal(tokens) };
  return {
    type: 'simple_order',
    spend: isBuy ? paid : token,
    receive: isBuy ? token : paid,
  } as const;
}

type Quote = ReturnType<typeof requireQuote>;

function placeOrder(trader: Trader, quoteId: string): OnChainOrder {
  const { world, customer } = trader;
  const quote = requireQuote(quoteId);
  const { request, isBuy, money, tokens } = quote;
  // Comes before the order is made, so that a refusal leaves no order behind.
  const [entry] = spend(trader, { ...requireDraft(trader, quote), status: 'in_progress' });

  // Orders carry seconds, while the world's clock counts milliseconds.
  const now = () => Math.floor(world.now() / 1000);
  const order: OnChainOrder = {
    id: newSecret(8),
    tokenId: request.tokenId,
    side: isBuy ? 'BUY' : 'SELL',
    status: 'PENDING_FUNDING',
    createdAt: now(),
    updatedAt: now(),
    grossUsdcAmount: Number(money),
    tokenAmount: Number(tokens),
    quoteId,
  };
  // Changes the order in place. The stored list holds the same object, so lookups see each new
  // status without another write.
  const move = (status: string) => Object.assign(order, { status, updatedAt: now() });

  later(world, STEP_MS, () => {
    move('SWAP_IN_PROGRESS');
    // Scheduled from within the first step, so the order settles 3000 ms after it was placed and
    // passes through both states in turn.
    later(world, STEP_MS, () => {
      const hasFailed = isIn(trader, 'onchainOrdersFail');
      move(hasFailed ? 'FAILED' : 'COMPLETED');
      if (!hasFailed) order.transactionHash = hashOf(quoteId);
      // Ends the ledger's entry in the same step as the order; a failed entry gives the money
      // back.
      endEntry(world, customer, entry.id, { status: hasFailed ? 'failed' : 'successful' });
    });
  });
  ordersState(world).set(customer.accountId, [order, ...ordersOf(trader)]);
  return order;
}

/** What the customer's wallet has to sign, as the wallet service would take it. */
const swapRequestOf = (quoteId: string) =>
  JSON.stringify({
    version: 1,
    method: 'POST',
    url: 'https://api.privy.io/v1/wallets/sandboxwallet00000000001/rpc',
    body: {
      method: 'signTransaction',
      params: { transaction: Buffer.from(quoteId).toString('base64'), encoding: 'base64' },
    },
    headers: { 'privy-app-id': 'sandboxapp000000000000001' },
  });

export const orderAnswers = [
  answer(putV1ConsumerDexQuoteQuoteIdAccept, ({ world, customer, path, body }) => {
    const { quoteId = '' } = path;
    if (!body.privyAccessToken)
      throw new Refusal('Invalid arguments', { field: 'privyAccessToken' });
    const trader = { world, customer };
    // Makes the same draft as the order will, so what can't be paid is refused before the customer
    // signs. No order is placed yet.
    checkWayOut(trader, [requireDraft(trader, requireQuote(quoteId))]);
    acceptedState(world).add(`${customer.accountId} ${quoteId}`);
    return { acceptedQuote: { swapRequest: swapRequestOf(quoteId) } };
  }),
  answer(postV1ConsumerDexOrder, ({ world, customer, body }) => {
    const { quoteId, swapRequestAuthorization } = body;
    const isAccepted = acceptedState(world).has(`${customer.accountId} ${quoteId}`);
    if (!isAccepted || !swapRequestAuthorization) throw new Refusal('Not authorized');
    const trader = { world, customer };
    // The acceptance isn't removed after use, so this check is what limits a quote to one order. A
    // failed order uses up its quote too.
    if (ordersOf(trader).some((order) => order.quoteId === quoteId)) {
      throw new Refusal('Quote already used');
    }
    return { orderId: placeOrder(trader, quoteId).id };
  }),
  answer(getV1ConsumerDexOrders, ({ world, customer, query }) => ({
    orders: ordersOf({ world, customer }).filter(({ tokenId }) => tokenId === query.tokenId),
  })),
  answer(getV1ConsumerDexOrdersOrderId, ({ world, customer, path }) => {
    // Searches the customer's own orders, so another customer's order id is answered as unknown.
    const order = ordersOf({ world, customer }).find(({ id }) => id === path.orderId);
    if (!order) throw new Refusal('Unknown order', { status: 404 });
    return { order };
  }),
];
