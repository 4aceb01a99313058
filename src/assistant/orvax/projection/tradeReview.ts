/*
 * Builds the approval card for a trade review that the agent requests through a tool call. A
 * review with several legs becomes a multi-trade item, and its quotes are taken as the agent gave
 * them. A single leg first goes through `readTrade`, which settles the side and the direction from
 * the title, the assets and the basket, and then through `describeTrade` for what the card derives
 * from the quote. Both kinds share the pending state, which depends on the other parts of the
 * message as well as on this one.
 */
import type { OrvaxToolCallPart, TradeSide } from '../runtime/types';
import { readToolArgs, type ToolArgs } from '../tools/schemas';
import { createMeta, type ProjectionContext, toApprovalStatus } from './meta';
import { describeTrade, inferSide } from './tradeDisplay';
import type {
  ApprovalDecision,
  MultiTradeApprovalItem,
  TradeApprovalItem,
  TradeQuote,
} from './types';

type Review = ToolArgs<'request_trade_review'>;

/**
 * The title is searched before the subtitle, and the first match wins: "Selling BTC" gives "sell".
 * Words such as "seller" or "bought" don't match.
 */
function readSideHint({ title, subtitle }: Review): TradeSide | undefined {
  const [word] = /\b(buy|sell)(?=ing\b|\b)/i.exec(`${title} ${subtitle}`) ?? [];
  return word?.toLowerCase() as TradeSide | undefined;
}

function toQuote({ asset, spend, receive, unit_price, fee }: Review['legs'][number]): TradeQuote {
  // A price or fee given as bare text is taken to be in the asset on the other side of the trade.
  // For a leg in BTC that spends USD, a fee of "2.50" becomes 2.50 USD.
  const money = (asset === spend.asset ? receive : spend).asset;
  const toMoney = (value: typeof fee) =>
    typeof value === 'string' ? { amount: value, asset: money } : value;
  return { spend, receive, unitPrice: toMoney(unit_price), fee: toMoney(fee) };
}

/** Agents sometimes name the two halves the other way round than the trade that they describe. */
function readTrade(
  args: Review,
  leg: Review['legs'][number],
  isFiatAsset: ProjectionContext['isFiatAsset'],
): { side: TradeSide; quote: TradeQuote } {
  const quote = toQuote(leg);
  const { spend, receive } = quote;
  const inferred = inferSide(spend, receive, isFiatAsset);
  const side = readSideHint(args) ?? inferred;
  const isOneFiat = isFiatAsset && isFiatAsset(spend.asset) !== isFiatAsset(receive.asset);
  // The halves are questioned only where exactly one is fiat and the title contradicts them.
  // Between two cryptos the title's word stands and the quote stays.
  if (!isOneFiat || side === inferred) return { side, quote };
  // What the basket spends is surer than a word in a title.
  const [spent] = args.basket.amounts;
  // With "Sell BTC" over 100 USD for 0.001 BTC, a basket that spends USD keeps the quote and makes
  // it a buy. Otherwise the halves are swapped, and 0.001 BTC is spent for 100 USD.
  if (spent?.asset.toUpperCase() === spend.asset.toUpperCase()) return { side: inferred, quote };
  return { side, quote: { ...quote, spend: receive, receive: spend } };
}

function getDecision({ resultJson }: OrvaxToolCallPart): ApprovalDecision | undefined {
  const outcome = resultJson?.outcome;
  if (outcome === 'confirm' || outcome === 'approved') return 'approved';
  return outcome === 'declined' ? 'rejected' : undefined;
}

/** An answer only names the review's id, so of several open ones it would be for the newest. */
const takesAnswer = (
  part: OrvaxToolCallPart,
  reviewId: string,
  messageParts: ProjectionContext['messageParts'],
) =>
  part ===
  messageParts.findLast(
    (other) =>
      other.kind === 'tool_call' &&
      other.toolName === part.toolName &&
      other.status === 'awaiting_response' &&
      readToolArgs('request_trade_review', other.args)?.reviewId === reviewId,
  );

/** A trade that the agent asks the app itself to confirm; it looks like one that the backend asks. */
export function projectTradeReview(
  part: OrvaxToolCallPart,
  args: Review,
  traceId: string,
  { isFiatAsset, messageParts }: ProjectionContext,
): TradeApprovalItem | MultiTradeApprovalItem {
  const { basket, legs, reviewId } = args;
  const [spent] = basket.amounts;
  const [first] = legs;
  const id = `request_trade_review:${reviewId}`;
  const { createdAt } = part;
  const status = toApprovalStatus(part.status);
  const meta = createMeta(part.parentMessageId, traceId);
  const paymentMethodLabel = spent ? `${spent.asset} Balance` : 'Balance';
  // `takesAnswer` compares by identity, so `part` has to be the very object in `messageParts`; a
  // copy would never count as pending.
  const pending = {
    isPendingResolution: takesAnswer(part, reviewId, messageParts),
    decision: getDecision(part),
    isDecisionOnItsWay: part.resultSource === 'pending_local',
  };

  if (first && legs.length > 1) {
    return {
      id,
      kind: 'multi_trade_approval',
      createdAt,
      status,
      meta,
      quoteType: inferSide(first.spend, first.receive, isFiatAsset),
      paymentMethodLabel,
      spendCurrency: spent?.asset,
      legs: legs.map((leg) => ({ asset: leg.asset, quote: toQuote(leg) })),
      totalSpend: spent,
      ...pending,
      swipeOutcome: 'confirm',
    };
  }

  // Without a leg there is no quote to describe, so the card gets zero amounts and no display
  // side, equivalents or details.
  const { side, quote } = first
    ? readTrade(args, first, isFiatAsset)
    : { side: readSideHint(args) ?? 'buy', quote: undefined };
  const trade = quote && describeTrade(quote, side, isFiatAsset);
  return {
    id,
    kind: 'trade_approval',
    createdAt,
    status,
    meta,
    side,
    displaySide: trade?.displaySide,
    paymentMethodLabel,
    quote: quote ?? {
      spend: { amount: '0', asset: spent?.asset ?? 'USD' },
      receive: { amount: '0', asset: 'UNKNOWN' },
    },
    spendEquivalent: trade?.spendEquivalent,
    receiveEquivalent: trade?.receiveEquivalent,
    details: trade?.details,
    ...pending,
    swipeOutcome: 'confirm',
  };
}
