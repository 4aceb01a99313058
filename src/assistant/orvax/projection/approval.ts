/*
 * Turns an approval request into the chat item that asks the customer to decide.
 * projectV2ExecuteApprovalRequest tries its sources in order: the review, then the quotes in the
 * approval details, in the arguments and in a matching quote result. One trade becomes a trade
 * card, several become a basket, and where no source can be read a generic item says it in words.
 * An unreadable source gives `undefined`, which moves the search on. buildApprovalRequestSubmitMap
 * then names the key and id under which the answer goes back.
 */
import { readRecord } from '../payload';
import { normalizeApprovalReviewQuote } from '../runtime/approvals';
import type {
  ApprovalMoneyValue,
  OrvaxApprovalRequest,
  TradeSide,
  V2ExecuteDetails,
} from '../runtime/types';
import { t } from '../texts';
import {
  APPROVAL_MAP_KEY,
  MULTI_TRADE_APPROVAL_MAP_KEY,
  TRADE_APPROVAL_MAP_KEY,
} from '../tools/mapKeys';
import type { JsonObject } from '../tools/types';
import { createMeta, getDecision, type ProjectionContext, toApprovalStatus } from './meta';
import { describeTrade, inferSide } from './tradeDisplay';
import type {
  GenericApprovalItem,
  MultiTradeApprovalItem,
  OrvaxChatItem,
  TradeApprovalItem,
  TradeQuote,
} from './types';
import {
  addUp,
  findMatchingV2Quote,
  isWhollyRead,
  readV2QuoteSum,
  readV2QuoteTrades,
} from './v2Quote';

export interface ApprovalCopy {
  title: string;
  description: string;
}

/** Under which a card hands in its answer. */
export interface SubmitMapEntry {
  mapKey: string;
  domainId: string;
}

type ApprovalItem = TradeApprovalItem | MultiTradeApprovalItem | GenericApprovalItem;

/**
 * Shared by the three kinds of item, so that status, decision and pending flags are read from the
 * request in one way. A result from `pending_local` counts as a decision still on its way.
 */
const getCommon = (request: OrvaxApprovalRequest, traceId: string) => ({
  createdAt: request.createdAt,
  status: toApprovalStatus(request.status),
  meta: createMeta(request.id, traceId),
  isPendingResolution: request.status === 'awaiting_response',
  decision: getDecision(request.resultJson),
  isDecisionOnItsWay: request.resultSource === 'pending_local',
});

// In words, where the request says too little for a card

export const buildGenericApprovalCopy = ({
  toolName,
}: Pick<OrvaxApprovalRequest, 'toolName'>): ApprovalCopy => ({
  title: t('ORVAX_CHAT.APPROVAL.REQUIRED'),
  description: t('ORVAX_CHAT.APPROVAL.REQUIRED_FOR', { toolName }),
});

/**
 * The space in front is part of the result, so an unknown funding type adds nothing, not even a
 * gap.
 */
const describeFunding = ({ fundingType }: V2ExecuteDetails): string => {
  if (fundingType === 'balance') return ` ${t('ORVAX_CHAT.APPROVAL.FROM_BALANCE')}`;
  return fundingType ? ` ${t('ORVAX_CHAT.APPROVAL.USING', { method: fundingType })}` : '';
};

/**
 * BTC, ETH and SOL give "BTC, ETH" as `others` and "SOL" as `last`. One word comes back as it is,
 * and an empty list as an empty text.
 */
const listInWords = (words: readonly string[]): string =>
  words.length < 2
    ? words.join()
    : t('ORVAX_CHAT.APPROVAL.LIST', {
        others: words.slice(0, -1).join(', '),
        last: words.at(-1) ?? '',
      });

export function buildV2ExecuteApprovalCopy(
  request: Pick<OrvaxApprovalRequest, 'toolName' | 'details' | 'arguments'>,
  context: Pick<ProjectionContext, 'isFiatAsset'> = {},
): ApprovalCopy {
  const { details, arguments: args } = request;
  const generic = buildGenericApprovalCopy(request);
  if (!details) return generic;
  // Two quotes for BTC count as one asset, so the title keeps the wording for a single trade.
  const distinct = [...new Set(details.quotes.map(({ asset }) => asset))];
  // Naming only some of the assets would hide what else is approved.
  if (distinct.length === 0 || !isWhollyRead(args, details)) return generic;
  // Without amounts this text is empty, and the description then takes the `All` wording of the
  // side.
  const amount = listInWords(details.amounts.map((spent) => `${spent.amount} ${spent.asset}`));
  const assets = listInWords(distinct);
  const side = resolveSide(request, context);
  const trade = { assets, amount, funding: describeFunding(details) };
  return {
    title: t(`ORVAX_CHAT.APPROVAL.${distinct.length > 1 ? 'TRADES' : 'TRADE'}`),
    description: t(`ORVAX_CHAT.APPROVAL.${amount ? side : (`${side}All` as const)}`, trade),
  };
}

export const projectGenericApprovalRequest = (
  request: OrvaxApprovalRequest,
  { title, description }: ApprovalCopy,
  traceId: string,
): GenericApprovalItem => {
  const { createdAt, status, meta, ...pending } = getCommon(request, traceId);
  return {
    id: `approval:${request.approvalId}`,
    kind: 'approval',
    createdAt,
    status,
    meta,
    approvalId: request.approvalId,
    title,
    description,
    ...pending,
    submissionMode: request.submissionMode,
  };
};

// As a card

/** `quoted` is what the quote spends, where the request names no amount. */
export function buildPaymentMethodLabel(
  { review, details }: Pick<OrvaxApprovalRequest, 'review' | 'details'>,
  quoted?: ApprovalMoneyValue,
): string {
  if (review?.paymentMethodLabel) return review.paymentMethodLabel;
  // `quoted` steps in when the details or their amounts are missing or empty. With funding type
  // `balance` and USD spent the label is "USD Balance"; another funding type is shown as it
  // stands.
  const { fundingType, amounts: [spent = quoted] = [] } = details ?? {};
  if (fundingType && fundingType !== 'balance') return fundingType;
  return spent ? `${spent.asset} Balance` : t('ORVAX_CHAT.APPROVAL.REQUIRED');
}

/**
 * The id is the bare approvalId, since buildApprovalRequestSubmitMap hands in item.id as the
 * domain id. A prefix like that of the generic item would change what is submitted.
 */
function projectTrade(
  request: OrvaxApprovalRequest,
  quote: TradeQuote,
  side: TradeSide,
  traceId: string,
  { isFiatAsset }: ProjectionContext,
): TradeApprovalItem {
  const { createdAt, status, meta, ...pending } = getCommon(request, traceId);
  const trade = describeTrade(quote, side, isFiatAsset);
  return {
    id: request.approvalId,
    kind: 'trade_approval',
    createdAt,
    status,
    meta,
    side,
    displaySide: trade.displaySide,
    paymentMethodLabel: buildPaymentMethodLabel(request, quote.spend),
    quote,
    trackingRef: request.details?.trackingRef,
    ...pending,
    spendEquivalent: trade.spendEquivalent,
    receiveEquivalent: trade.receiveEquivalent,
    details: trade.details,
  };
}

/**
 * A review with legs has these fields too, so it goes to projectBasket as it is; projectFromQuote
 * builds the same shape from its trades.
 */
interface Basket {
  side: TradeSide;
  legs: MultiTradeApprovalItem['legs'];
  spendCurrency: string | undefined;
  quoteId: string | undefined;
  totalSpend: ApprovalMoneyValue | undefined;
  totalFee: ApprovalMoneyValue | undefined;
  total: ApprovalMoneyValue | undefined;
}

function projectBasket(
  request: OrvaxApprovalRequest,
  { side, spendCurrency, quoteId, legs, totalSpend, totalFee, total }: Basket,
  traceId: string,
): MultiTradeApprovalItem {
  const { createdAt, status, meta, ...pending } = getCommon(request, traceId);
  return {
    id: request.approvalId,
    kind: 'multi_trade_approval',
    createdAt,
    status,
    meta,
    quoteType: side,
    paymentMethodLabel: buildPaymentMethodLabel(
      request,
      addUp(legs.map(({ quote }) => quote.spend)),
    ),
    spendCurrency,
    quoteId,
    trackingRef: request.details?.trackingRef,
    portfolioPlanRefId: request.details?.portfolioPlanRefId,
    legs,
    totalSpend,
    totalFee,
    total,
    ...pending,
  };
}

function projectTradeApprovalFromReview(
  request: OrvaxApprovalRequest,
  traceId: string,
  context: ProjectionContext,
): ApprovalItem | undefined {
  const { review } = request;
  if (!review) return undefined;
  if (review.kind === 'trade_quote_preview') {
    return projectTrade(request, review.quote, review.side, traceId, context);
  }
  // A basket without legs would ask for approval of nothing, so it counts as no review and the
  // quotes are tried.
  return review.legs.length > 0 ? projectBasket(request, review, traceId) : undefined;
}

/** Of a request that says nothing of it, by what is spent. */
function resolveSide(
  { details }: Pick<OrvaxApprovalRequest, 'details'>,
  context: Pick<ProjectionContext, 'isFiatAsset'>,
): TradeSide {
  if (details?.side) return details.side;
  // The first amount is compared with the first quote, and later ones are not looked at. The
  // defaults turn missing details or empty lists into `undefined`, and then the side is buy.
  const [[spent] = [], [quoted] = []] = [details?.amounts, details?.quotes];
  return spent && quoted ? inferSide(spent, quoted, context.isFiatAsset) : 'buy';
}

function projectFromQuote(
  request: OrvaxApprovalRequest,
  quote: JsonObject | undefined,
  traceId: string,
  context: ProjectionContext,
): ApprovalItem | undefined {
  if (!quote) return undefined;
  const side = resolveSide(request, context);
  const reviewed = normalizeApprovalReviewQuote(quote);
  // A quote that can be read in the review's form stands for a single trade; otherwise it is read
  // as a V2 quote, which may hold several.
  const trades = reviewed ? [reviewed] : readV2QuoteTrades(quote, side, context.isFiatAsset);
  const [first] = trades;
  if (!first) return undefined;
  if (trades.length === 1) return projectTrade(request, first, side, traceId, context);
  // A total that the quote states goes before one added up here, field by field: a quote with a
  // total but no fee keeps its total and gets the fee from the trades.
  const sum = readV2QuoteSum(quote);
  // A leg is named by the asset that is spent when selling and received when buying, so ETH sold
  // for USD and ETH bought with USD are both ETH.
  return projectBasket(
    request,
    {
      side,
      spendCurrency: first.spend.asset,
      quoteId: request.details?.quoteId,
      legs: trades.map((trade) => ({
        asset: (side === 'sell' ? trade.spend : trade.receive).asset,
        quote: trade,
      })),
      totalSpend: sum?.totalSpend ?? addUp(trades.map(({ spend }) => spend)),
      totalFee: sum?.totalFee ?? addUp(trades.map(({ fee }) => fee)),
      total: sum?.total ?? addUp(trades.map(({ total }) => total)),
    },
    traceId,
  );
}

/** What the customer is asked to approve, from the best that the backend and the agent have said. */
export function projectV2ExecuteApprovalRequest(
  request: OrvaxApprovalRequest,
  context: ProjectionContext,
  traceId: string,
): ApprovalItem {
  const fromQuote = (quote: unknown) =>
    projectFromQuote(request, readRecord(quote), traceId, context);
  // The chain stops at the first item found, so findMatchingV2Quote runs only when the three
  // sources before it gave nothing. The last one needs no quote, so the customer still gets
  // something to answer.
  return (
    projectTradeApprovalFromReview(request, traceId, context) ??
    fromQuote(request.approvalDetails?.quote) ??
    fromQuote(request.arguments?.quote) ??
    fromQuote(findMatchingV2Quote(request, context)?.resultJson) ??
    projectGenericApprovalRequest(request, buildV2ExecuteApprovalCopy(request, context), traceId)
  );
}

/** Nothing once it is decided, so that it can't be decided again. */
export function buildApprovalRequestSubmitMap(
  { status }: Pick<OrvaxApprovalRequest, 'status'>,
  item: OrvaxChatItem,
): SubmitMapEntry | undefined {
  if (status !== 'awaiting_response') return undefined;
  // The generic item is submitted by its approvalId field, as its id has the `approval:` prefix;
  // the two cards use their id directly.
  switch (item.kind) {
    case 'approval':
      return { mapKey: APPROVAL_MAP_KEY, domainId: item.approvalId };
    case 'trade_approval':
      return { mapKey: TRADE_APPROVAL_MAP_KEY, domainId: item.id };
    case 'multi_trade_approval':
      return { mapKey: MULTI_TRADE_APPROVAL_MAP_KEY, domainId: item.id };
    default:
      return undefined;
  }
}
