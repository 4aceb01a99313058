/*
 * Links US bank accounts and draws deposits from them. A link token carries a purpose that names
 * the bank it is for, and the exchange accepts a public token only if it proves that purpose and
 * was not used before. Deposits then draw on an account of a linked bank. No bank balance is
 * stored: it is the opening balance less the deposits in the ledger that name the account, so
 * booking one is what lowers it.
 */
import { METHOD_NAMES } from '@frontend/funding-sdk/constants';
import * as api from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import { answer } from '../../core/answer';
import { asTexts } from '../../core/input';
import { Refusal } from '../../core/refusal';
import { newSecret } from '../../core/secrets';
import { worldState } from '../../core/world';
import { requireAsset } from '../market/prices';
import { linkTokenFor, purposeProvenBy } from '../plaid/links';
import { requireSlotCode } from '../security/secondFactors';
import { requireMethod } from './catalogue';
import { bookDeposit, findEarlierDeposit, requireDepositAmount } from './depositOrders';
import {
  holderNameOf,
  linkedBanksOf,
  linkNewBank,
  requireBank,
  requireRoomForBank,
  requireUsableAccount,
  unlinkAccount,
} from './linkedBanks';
import { movementsOf } from './movements';
import type { Caller } from './situations';
import { describeAccount } from './traces';

const OPENING_BALANCE = 8250;

/**
 * Public tokens that were exchanged. Without this, one token could link several new banks.
 */
const spentTokensState = worldState(() => new Set<unknown>());

const requirePlaid = (caller: Caller, asset: unknown) =>
  requireMethod(caller, 'deposit', { asset, method: METHOD_NAMES.PLAID_US_DEPOSIT });

/**
 * The space at the end matters: the purpose is matched as a prefix, and without it a token for
 * item-demo-lapsed would also pass for item-demo.
 */
const purposeOf = (itemId = 'new') => `bank ${itemId} `;

/** What is left at the bank, after the deposits that were drawn from it. */
const bankBalanceOf = (caller: Caller, accountId: string) =>
  movementsOf(caller, 'deposit')
    .filter(({ entry }) => entry.funding?.bankAccountId === accountId)
    .reduce((left, { leg }) => left.minus(leg.amount), new Decimal(OPENING_BALANCE));

/** Dollars can become digital ones as they arrive, and nothing else. */
function targetOf({ auto_convert_to: target }: { auto_convert_to?: string }) {
  if (target === undefined) return undefined;
  if (target !== 'USDG') throw new Refusal('Invalid arguments', { field: 'auto_convert_to' });
  return requireAsset(target);
}

export const plaidUSAnswers = [
  answer(api.createPlaidLinkToken, (call) => {
    const { asset, item_id } = call.body;
    requirePlaid(call, asset);
    // A new bank needs room, while one that is linked already only has to exist.
    if (item_id) requireBank(call, item_id);
    else requireRoomForBank(call);
    return { link_token: linkTokenFor(call, purposeOf(item_id) + newSecret(6)) };
  }),

  answer(api.exchangePlaidPublicToken, (call) => {
    const { asset, item_id, public_token } = call.body;
    requirePlaid(call, asset);
    const spent = spentTokensState(call.world);
    if (
      spent.has(public_token) ||
      !purposeProvenBy(call, public_token)?.startsWith(purposeOf(item_id))
    )
      throw new Refusal('Invalid arguments', { field: 'public_token' });
    // Marked before the bank is looked up, so the token is used up even if that lookup refuses.
    spent.add(public_token);
    const bank = item_id ? requireBank(call, item_id) : linkNewBank(call);
    // Also brings back a bank that was not active; balances are listed for active ones only.
    bank.status = 'active';
    return { bank };
  }),

  answer(api.removePlaidAccount, (call) => {
    unlinkAccount(call, call.body.account_id);
    return true;
  }),

  answer(api.listPlaidAccountBalances, (call) => ({
    balances: linkedBanksOf(call)
      .filter(
        ({ item_id, status }) =>
          status === 'active' && asTexts(call.body.item_ids).includes(item_id),
      )
      .flatMap(({ item_id, accounts }) =>
        accounts.map(({ account_id }) => ({
          item_id,
          account_id,
          available_amount: bankBalanceOf(call, account_id).toFixed(2),
        })),
      ),
  })),

  answer(api.checkFundingAccountNames, ({ body, customer }) => ({
    result: Object.fromEntries(
      asTexts(body.names).map((name) => [name, { valid: name === holderNameOf(customer) }]),
    ),
  })),

  // The money can be traded with at once; the method's hold covers the days that ACH takes.
  answer(api.createPlaidDeposit, (call) => {
    const { body } = call;
    // First of all, so that a retry gets its deposit even when the bank no longer has enough left.
    const earlier = findEarlierDeposit(call, body.request_id);
    if (earlier) return earlier;
    const method = requirePlaid(call, body.asset);
    const amount = requireDepositAmount(call, method, body.amount);
    const { account_id: bankAccountId, account_number } = requireUsableAccount(call, body);
    // Drawing exactly what is left is allowed: after a deposit of 100, 8150 passes and 8150.01
    // does not.
    if (amount.gt(bankBalanceOf(call, bankAccountId))) throw new Refusal('Insufficient bank funds');
    const bank = requireBank(call, body.item_id).institution_name;
    // The balance above counts deposits by bankAccountId, so one booked without it would not lower
    // it.
    const details = {
      requestId: body.request_id,
      bankAccountId,
      convertTo: targetOf(body),
      account: describeAccount(bank, account_number),
    };
    // Asked for last, so a deposit that fails another check is refused for that reason instead.
    requireSlotCode(call, 'funds', body);
    return bookDeposit(call, method, amount, { status: 'successful', ...details });
  }),
];
