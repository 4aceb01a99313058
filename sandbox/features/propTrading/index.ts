/*
 * Wires prop trading into the sandbox by pairing each endpoint with the function that answers it.
 * Requests that change something go to the order and purchase modules, which work on the trader's
 * book; reads take accounts, orders, purchases and payouts from that same book and convert them to
 * the shape of the response. Account rules are applied by a job and once more when accounts are
 * listed. Reading a single account, its trades or its positions doesn't start that check here.
 */
import {
  activateAscendoAccount,
  closeAscendoPosition,
  createAscendoOrder,
  getAllExternalMarkets,
  getAscendoAccount,
  getAscendoOrder,
  getAscendoPayout,
  getAscendoPurchase,
  getAscendoTradingFees,
  getExternalPairs,
  getPropPositionsOverview,
  listAscendoAccounts,
  listAscendoPlans,
  listAscendoTrades,
  payOutAscendoProfit,
  purchaseAscendoChallenge,
} from '@frontend/zweb-internal-handlers';
import { answer } from '../../core/answer';
import { defineFeature } from '../../core/feature';
import { Refusal } from '../../core/refusal';
import { bookOf, countEarningAccounts, requireAccount } from './accounts';
import { readExternalMarkets, readExternalPairs } from './markets';
import { buy, close } from './orders';
import { PLANS, TAKER_FEE } from './plans';
import { activate, payOut, purchase } from './purchases';
import { situations } from './situations';
import { supervisePropAccounts, superviseTrader } from './supervise';
import { toDetail, toPosition, toPropAccount, toTrade } from './valuation';

/**
 * Turns a missed lookup into a 404. Only `undefined` counts as missing, which is what a map gives
 * for a name it doesn't hold.
 */
function found<Value>(value: Value | undefined): Value {
  if (value === undefined) throw new Refusal('not_found', { status: 404 });
  return value;
}

export const propTrading = defineFeature({
  situations,
  jobs: [supervisePropAccounts],
  // Counts funded, active accounts with an open position or a payout due. A challenge account adds
  // nothing, whatever it holds.
  claims: (trader) => [{ type: 'props', count: countEarningAccounts(trader) }],
  answers: [
    answer(listAscendoPlans, () => PLANS),
    answer(listAscendoAccounts, (call) => {
      // Also right after a price has moved, when the rules have not been looked at yet.
      superviseTrader(call);
      // Accounts keep the order of the book, oldest first. Trades further down are reversed to
      // show the latest first; `map` has made a new array by then, so the account's own fills keep
      // their order.
      return bookOf(call).accounts.map((account) => toPropAccount(call.world, account));
    }),
    answer(getAscendoAccount, (call) =>
      toDetail(call.world, requireAccount(call, call.query.account_id)),
    ),
    answer(purchaseAscendoChallenge, (call) => purchase(call, call.body)),
    answer(getAscendoPurchase, (call) =>
      found(bookOf(call).purchases.get(call.path.purchaseId ?? '')),
    ),
    answer(activateAscendoAccount, (call) => activate(call, call.path.accountId)),
    answer(payOutAscendoProfit, (call) => payOut(call, call.path.accountId, call.body.payout_id)),
    answer(getAscendoPayout, (call) => found(bookOf(call).payouts.get(call.path.payoutId ?? ''))),
    answer(getAscendoTradingFees, () => ({ taker_fee: TAKER_FEE })),
    answer(createAscendoOrder, (call) => buy(call, call.body)),
    answer(closeAscendoPosition, (call) =>
      close(call, {
        accountId: call.query.account_id,
        tradeId: call.path.tradeId,
        amount: call.query.amount,
        id: call.body.client_order_id,
      }),
    ),
    answer(getAscendoOrder, (call) =>
      found(bookOf(call).orders.get(call.path.clientOrderId ?? '')),
    ),
    answer(listAscendoTrades, (call) =>
      requireAccount(call, call.query.account_id).fills.map(toTrade).reverse(),
    ),
    answer(getPropPositionsOverview, (call) => ({
      positions: requireAccount(call, call.query.account_id).positions.map(toPosition),
    })),
    answer(getAllExternalMarkets, ({ world }) => ({ data: readExternalMarkets(world) })),
    answer(getExternalPairs, () => ({ pairs: readExternalPairs() })),
  ],
});
