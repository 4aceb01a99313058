/*
 * Serves the futures part of the sandbox from two sides: the exchange's own calls, and the routes
 * of the separate venue. A session crosses from one to the other: the exchange issues a grant, the
 * venue swaps it for a token of its own, and later calls are tied to the customer by that token.
 * Handlers read and change the customer's live futures account directly, while prices, orders and
 * balances are worked out by the modules they call. Some market routes serve visitors without a
 * session as well.
 */
import * as futures from '@frontend/futures-handlers';
import { getAllFuturesContracts, getFuturesApiSession } from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import { answer } from '../../core/answer';
import { asTexts } from '../../core/input';
import { Refusal } from '../../core/refusal';
import { findToken, issueToken, revokeToken } from '../../core/socketTokens';
import { findCustomer } from '../../seeds/customers';
import { accountOf, hasLeft, openPositionsOf, readLog, returnCash } from './account';
import {
  FEE_SCHEDULES,
  INSTRUMENTS,
  LISTINGS,
  readCandles,
  readOrderBook,
  readTicker,
  requireInstrument,
} from './markets';
import { openWithLimits, sendOrder } from './orders';
import { readBalances, toOpenPosition, tradedVolumeOf } from './positions';
import { isAnybodyIn, isIn } from './situations';
import { requireService, requireTrader, serve, type VenueCall } from './venue';

export const futuresAnswers = [
  // The demo market lists no contracts with an expiry.
  answer(getAllFuturesContracts, () => []),
  answer(getFuturesApiSession, (call) => {
    // Checked before the grant is issued, so a restricted customer can't get as far as a session
    // at the venue.
    if (isIn(call, 'futuresRestricted')) throw new Refusal('Permission denied', { status: 401 });
    // Good for one exchange at the venue, and of no use anywhere else.
    return issueToken(call.world, 'futuresGrant', call.customer.accountId);
  }),
  answer(futures.getFuturesAccountInfo, (call) => ({ has_account: accountOf(call).isOpen })),
];

/**
 * Both the listing and the signing use these names, so nothing outside them can be signed.
 */
const DOCUMENTS = Object.values(futures.FuturesDocumentName);

/** The customer of the call, or nobody where the route serves visitors too. */
const traderIfAny = ({ world, token }: VenueCall) => {
  // A token that isn't found gives no account id, and the result is then no trader rather than a
  // refusal. Callers must handle that case.
  const customer = findCustomer(world, findToken(world, 'futures', token)?.accountId);
  return customer && { world, customer };
};

/**
 * Positions that have been closed are left out.
 */
const positionsOf = (call: VenueCall) =>
  openPositionsOf(accountOf(requireTrader(call))).map((position) =>
    toOpenPosition(call.world, position),
  );

export const venueRoutes = [
  serve(futures.startFuturesSession, ({ world, request }) => {
    const { token: given } = request.body as { token?: unknown };
    // Only a token of the grant's kind is taken here; a session token can't be swapped for
    // another.
    const grant = findToken(world, 'futuresGrant', given);
    if (!grant) throw new Refusal('General:Invalid session', { status: 401 });
    // Revoked before the session is issued, so the same grant can't open a second one.
    revokeToken(world, given);
    const { token, expires } = issueToken(world, 'futures', grant.accountId);
    // The token's expiry is in seconds, and a date takes milliseconds: 60 becomes 60,000.
    return { token, expires: new Date(expires * 1000).toISOString() };
  }),
  serve(futures.futuresLogout, ({ world, token }) => {
    // Ends the session only; the futures account with its cash and positions stays.
    revokeToken(world, token);
    return {};
  }),
  serve(futures.activateFuturesVorlanTransfers, (call) => {
    // This flag is what the other answers report as having an account and as having accepted the
    // terms.
    accountOf(requireTrader(call)).isOpen = true;
    return {};
  }),
  serve(futures.getFuturesIsLoggedIn, (call) => ({ isLoggedIn: traderIfAny(call) !== undefined })),
  serve(futures.getFuturesAccountProfile, (call) => {
    const { accountId, email } = requireTrader(call).customer;
    return { accountId, email };
  }),
  serve(futures.getFuturesAccountDetails, (call) => {
    const trader = requireTrader(call);
    // Acceptance of the terms follows from the account being open, not from the signed documents,
    // which are listed separately.
    const { isOpen } = accountOf(trader);
    return {
      isConsumer: true,
      isEligible: true,
      hasAcceptedTerms: isOpen,
      isZTQ: false,
      isRestricted: isIn(trader, 'futuresCloseOnly'),
      accountType: futures.AccountType.Individual,
    };
  }),
  serve(futures.getFuturesDocuments, (call) => {
    const { signedDocuments } = accountOf(requireTrader(call));
    return { documents: DOCUMENTS.map((name) => ({ name, isSigned: signedDocuments.has(name) })) };
  }),
  serve(futures.signFuturesTermsAndConditions, (call) => {
    // The name from the path must match exactly. What is kept is the known name, in a set, so
    // signing twice changes nothing.
    const name = DOCUMENTS.find((document) => document === call.path.documentName);
    if (!name) throw new Refusal('Documents:Unknown document', { status: 404 });
    accountOf(requireTrader(call)).signedDocuments.add(name);
    return {};
  }),
  serve(futures.getFuturesActivityStats, (call) => ({
    tradeCount: accountOf(requireTrader(call)).positions.length,
  })),
  serve(futures.getFuturesUnifiedBalanceSetting, (call) => ({
    enabled: isIn(requireTrader(call), 'unifiedFuturesBalance'),
  })),
  serve(futures.getFuturesPnLCurrencyPreferences, (call) => ({
    preferences: accountOf(requireTrader(call)).pnlCurrencies,
  })),
  serve(
    futures.setFuturesPnLCurrencyPreference,
    (call) => {
      const { symbol, pnlPreference } = call.query;
      // Stored under the symbol of the instrument that was found, not under the text of the query.
      accountOf(requireTrader(call)).pnlCurrencies[requireInstrument(symbol).symbol] =
        String(pnlPreference);
      return {};
    },
    ['symbol', 'pnlPreference'],
  ),

  serve(futures.getFuturesInstruments, () => ({ instruments: [...LISTINGS] })),
  serve(futures.getFuturesAccessibleInstruments, (call) => {
    // Leaves out what is restricted for everybody, and also the contracts this customer has traded
    // if they are in the situation of having lost access to them.
    const trader = requireTrader(call);
    return {
      instruments: LISTINGS.filter(
        ({ restricted, symbol }) => !restricted && !hasLeft(trader, symbol),
      ),
    };
  }),
  serve(futures.getFuturesTickers, ({ world }) => ({
    tickers: INSTRUMENTS.map((instrument) => readTicker(world, instrument)),
  })),
  serve(futures.getFuturesOrderBook, (call) => {
    const trader = traderIfAny(call);
    // A customer sees the book of their own situation. A visitor has none, so the thin book is
    // shown as soon as anybody in the world is in that situation.
    const isThin = trader
      ? isIn(trader, 'thinFuturesBook')
      : isAnybodyIn(call.world, 'thinFuturesBook');
    return readOrderBook(call.world, requireInstrument(call.path.symbol), isThin);
  }),
  serve(
    futures.getFuturesMarketCandles,
    ({ world, path, query }) => ({ candles: readCandles(world, path, query) }),
    ['from', 'to'],
  ),
  serve(futures.getFuturesFeeSchedules, () => ({ feeSchedules: FEE_SCHEDULES })),
  serve(futures.getFuturesUserFeeScheduleVolumes, (call) => {
    // Whoever has no account yet has traded nothing, and sees what a first order costs.
    const trader = traderIfAny(call);
    // The same volume is reported under every schedule, as it isn't kept apart by them.
    const volume = trader ? tradedVolumeOf(accountOf(trader)).toNumber() : 0;
    return {
      volumesByFeeSchedule: Object.fromEntries(FEE_SCHEDULES.map(({ uid }) => [uid, volume])),
    };
  }),

  serve(futures.getFuturesBalances, (call) => readBalances(requireTrader(call))),
  serve(futures.getFuturesOpenPositions, (call) => ({ openPositions: positionsOf(call) })),
  serve(futures.getFuturesOpenOrders, (call) => ({
    openTriggers: accountOf(requireTrader(call)).triggers,
  })),
  serve(futures.getFuturesOrdersStatus, (call) => {
    const { orders } = accountOf(requireTrader(call));
    // The answer has one item per id asked for, in the same order. An id without an order is
    // reported as unknown, and a request without ids gets an empty list.
    const asked = call.request.body?.cliOrdIds ?? [];
    return {
      orders: asked.map(
        (cliOrdId) => orders.get(cliOrdId) ?? { status: 'unknown' as const, cliOrdId },
      ),
    };
  }),
  serve(futures.sendFuturesConsumerOrderGroup, (call) => ({
    sendStatus: openWithLimits(requireTrader(call), call.request.body),
  })),
  serve(futures.sendFuturesOrder, (call) => ({
    sendStatus: sendOrder(requireTrader(call), call.request.body),
  })),
  serve(futures.transferToFuturesSpot, (call) => {
    const { amount, currency } = call.request.body;
    // Comes before the amount is looked at, so a refusal from it hides any fault in the request.
    requireService(call.world);
    // Only dollars, written plainly with at most two decimals: 12.5 and 12.50 pass, while 12.345,
    // -5 and 1e3 don't. Zero fits the pattern and is refused in the next step.
    if (currency !== 'USD' || !/^\d+(\.\d{1,2})?$/.test(String(amount))) {
      throw new Refusal('Invalid amount');
    }
    // Only idle cash can go back: with 100 dollars of which positions hold 60, at most 40.
    returnCash(requireTrader(call), new Decimal(amount));
    return {};
  }),
  serve(
    futures.getFuturesAccountLog,
    (call) => {
      const { count, contract, since, before } = call.query;
      // Several kinds can be asked for at once; an empty list means no filter by kind.
      const info = asTexts(call.query.info);
      // Read in full before filtering, so each balance still counts the entries that the filter
      // drops.
      const logs = readLog(accountOf(requireTrader(call)));
      // Dates are compared as text, which works because the log writes them all in one ISO form in
      // UTC; the bounds must have that form too. The start is included and the end is not. The
      // count is applied last and keeps the newest: 2 gives the two latest matches, while 0, no
      // count or one that isn't a number gives them all.
      return {
        logs: logs
          .filter(
            (entry) =>
              (!contract || entry.contract === contract) &&
              (!since || entry.date >= String(since)) &&
              (!before || entry.date < String(before)) &&
              (info.length === 0 || info.includes(entry.info)),
          )
          .slice(0, Number(count) || undefined),
      };
    },
    ['contract', 'since', 'before', 'count', 'info'],
  ),
];
