/*
 * Connects the trading calls of the frontend's API to the functions that do the work. Handlers
 * read the loose request into assets and orders, pass these on for pricing or limits, and shape
 * the result for the wire. A trade takes two calls: one opens a quote and returns its id, the
 * other executes the quote found by that id. Single and bulk quotes share the same execution and
 * status functions.
 */
import * as api from '@frontend/zweb-internal-handlers';
import { answer, type CustomerCall } from '../../core/answer';
import { asList, asRecord, asTexts } from '../../core/input';
import { Refusal } from '../../core/refusal';
import { isUnkind } from '../../core/unkind';
import { requireAsset } from '../market/prices';
import { bulkLimitsOf, openBulkQuote } from './bulk';
import { cardRefusal } from './cardChecks';
import { draftTrade, forMember } from './draftTrade';
import { openSweepQuote, sweepableOf } from './dust';
import { checkTokenizedMarket, executeQuote } from './execution';
import { limitsOf } from './limits';
import { priceOrder, readAsset, readOrder, toPtlQuote } from './orders';
import { paymentMethodsOf } from './payment';
import { cancelQueuedOrder, queuedOrdersOf } from './queuedOrders';
import { cancelQuote, findQuote, isLive, openQuote } from './quotes';

/** A prospective quote only tells the price; nobody can execute it. */
const PROSPECTIVE_ID = 'Q00000-PREVIEW-VORLAN';

/**
 * Serves single and bulk quotes alike, since both are found by the id in the path.
 */
const readStatus = (call: CustomerCall) => findQuote(call, call.path.quoteId).status;

export const tradeAnswers = [
  answer(api.instantMethods, paymentMethodsOf),
  answer(api.getPtlQuoteLimits, (call) => {
    const { spend_asset, receive_asset, funding_type, user_balance } = call.query;
    return limitsOf(call, {
      spend: readAsset(spend_asset),
      receive: readAsset(receive_asset),
      fundingType: funding_type,
      balance: user_balance,
    });
  }),
  answer(api.getProspectivePtlQuote, (call) => {
    const { world, body } = call;
    const order = forMember(call, readOrder(call.body));
    // A scheduled order may be previewed while the market is closed, because it doesn't trade now.
    // Opening a real quote has no such exception: draftTrade makes this check each time.
    if (!asRecord(body).scheduled_order_type) checkTokenizedMarket(world, order);
    return toPtlQuote(PROSPECTIVE_ID, priceOrder(world, order));
  }),
  answer(api.newPtlQuote, (call) => {
    const { terms, draft } = draftTrade(call, readOrder(call.body));
    const { id, expiresAt } = openQuote(call, {
      fundingType: draft.fundingType,
      terms,
      drafts: [draft],
    });
    // The quote keeps milliseconds and the wire has whole seconds. Rounding down means that the
    // customer never sees a later end than the real one: 1999 becomes 1.
    return { ...toPtlQuote(id, terms), expires_at: Math.floor(expiresAt / 1000) };
  }),
  answer(api.executePtlQuote, executeQuote),
  answer(api.statusPtlQuoteV2, readStatus),
  answer(api.cancelPtlQuote, (call) => {
    const quote = findQuote(call, call.path.quoteId);
    // Only an unkind world refuses to cancel a quote that is no longer live.
    if (isUnkind(call.world) && !isLive(quote)) throw new Refusal('Quote can’t be cancelled');
    // A reason is given only if the quote was waiting for the card issuer's check; otherwise it is
    // undefined.
    cancelQuote(quote, quote.status.challenge && cardRefusal('Authentication cancelled'));
    return quote.status;
  }),

  answer(api.getPtlQuoteLimitsV2, (call) => {
    const { amounts, quotes } = asRecord(call.body);
    return bulkLimitsOf(call, amounts, quotes);
  }),
  answer(api.getBulkPtlQuoteLimits, (call) => {
    const { spend_assets, receive_assets } = asRecord(call.body);
    return bulkLimitsOf(call, spend_assets, receive_assets);
  }),
  answer(api.newBulkPtlQuote, (call) => {
    const { spend_assets, receive_assets, amounts, quotes } = asRecord(call.body);
    // Without amounts, the body has the older form, with the assets under spend_assets and
    // receive_assets.
    if (!amounts) return openBulkQuote(call, spend_assets, receive_assets);
    const into = readAsset(asList(quotes)[0]);
    // The amounts may also list the asset to be received, which can't be traded for itself: BTC,
    // ETH and EUR into EUR leaves BTC and ETH. Assets are compared as objects, so readAsset has to
    // return the same one for the same name.
    const others = asList(amounts).filter((entry) => readAsset(entry) !== into);
    return openBulkQuote(call, others, quotes);
  }),
  answer(api.executeBulkPtlQuote, executeQuote),
  answer(api.statusBulkPtlQuote, readStatus),

  answer(api.getSweepableAssets, (call) =>
    sweepableOf(call, requireAsset(call.query.receive_asset)),
  ),
  answer(api.newDustSweepQuote, (call) => {
    const { receive_asset, assets } = asRecord(call.body);
    // Without a list, all dust is swept. An empty list is still a list: it selects nothing and
    // ends in a refusal.
    return openSweepQuote(call, requireAsset(receive_asset), assets ? asTexts(assets) : undefined);
  }),

  answer(api.getOpenOrders, (call) => ({ orders: queuedOrdersOf(call) })),
  answer(api.cancelOrder, (call) => cancelQueuedOrder(call, call.path.id)),
];
