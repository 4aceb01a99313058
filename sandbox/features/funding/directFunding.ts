/*
 * Lets a customer link an account at a payment provider and pay in from it. The provider's part is
 * a set of optional step functions on the catalogue method; `requireStep` finds the one that a
 * request needs, and the answers here supply the shared work around it. Creating a deposit runs
 * its checks first, then the provider's step, and writes the ledger entry last. The request id is
 * stored with that entry, which is how a repeated or updated request finds it again.
 */
import * as api from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import { answer } from '../../core/answer';
import { asRecord } from '../../core/input';
import { Refusal } from '../../core/refusal';
import { addEntry, endEntry, entriesOf } from '../portfolio/ledger';
import { requireSlotCode } from '../security/secondFactors';
import { requireMethod } from './catalogue';
import type { DepositOrder, Provider } from './catalogue/method';
import { findEarlierDeposit, requireDepositAmount } from './depositOrders';
import { feeOf } from './fees';
import { convertedLegs, requireFxRate } from './fxRates';
import type { Caller } from './situations';
import { toFundingStatus } from './statuses';
import { settleEntry } from './traces';

/**
 * Refuses a method without a provider and a provider without this step in the same way. The type
 * parameter ties `step` to its name, so each answer gets the right signature.
 */
function requireStep<Name extends keyof Provider>(
  call: Caller & { body: api.DirectFundingRequest },
  name: Name,
) {
  const method = requireMethod(call, 'deposit', call.body);
  const step = method.provider?.[name];
  if (!step) throw new Refusal('Invalid arguments', { field: 'method' });
  return { method, step, payload: asRecord(call.body.payload) };
}

/** A payment that was begun at its provider goes by the provider's id. */
const requestIdOf = ({ request_id, payload }: Partial<api.DirectFundingDepositRequest>) =>
  request_id ?? (typeof payload?.payment_id === 'string' ? payload.payment_id : undefined);

function findDeposit(caller: Caller, requestId: string | undefined) {
  const transaction = findEarlierDeposit(caller, requestId);
  return transaction && { transaction };
}

export const directFundingAnswers = [
  answer(api.directFundingInitializeAccount, (call) => {
    const { step, payload } = requireStep(call, 'initialize');
    return { payload: step(call, payload) };
  }),
  answer(api.directFundingLinkAccount, (call) => {
    const { step, payload } = requireStep(call, 'link');
    return { payload: step(call, payload) };
  }),
  answer(api.directFundingDeleteAccount, (call) => {
    const { step, payload } = requireStep(call, 'unlink');
    step(call, payload);
    return {};
  }),
  answer(api.directFundingCreateDepositRequest, (call) => {
    const { world, customer, body } = call;
    const requestId = requestIdOf(body);
    const earlier = findDeposit(call, requestId);
    // A repeat is answered before anything else is checked, so it neither needs a fresh second
    // factor nor books a second deposit.
    if (earlier) return earlier;

    const { method, step, payload } = requireStep(call, 'deposit');
    const amount = requireDepositAmount(call, method, body.amount);
    // Only a method whose money is held in another currency needs a quote; for the others `rate`
    // stays undefined.
    const rate = method.heldIn && requireFxRate(call, method, payload.fx_quote_id);
    // Asked for after the amount and the rate have passed, so that a malformed request is turned
    // down before the code is looked at.
    requireSlotCode(call, 'funds', body);
    // Reads `entry`, which is declared further down. The order's callbacks therefore belong to the
    // time after the step has returned; run during the step, they would reach `entry` before it
    // exists.
    const isPending = () =>
      entriesOf(world, customer).find(({ id }) => id === entry.id)?.status === 'in_progress';
    const order: DepositOrder = {
      method,
      amount,
      payload,
      isPending,
      begin() {
        // The guard keeps a payment that has already ended from being put back in progress.
        if (isPending()) endEntry(world, customer, entry.id, { status: 'in_progress' });
      },
      settle: (end) => settleEntry(call, entry.id, end),
    };
    const { status, url, account } = step(call, order);
    // The amount is the total that the customer pays, so the fee comes out of it and the net is
    // what arrives.
    const { net, fee } = feeOf(world, method, amount, 'total');
    const leg = { asset: method.asset, amount: new Decimal(net), fee: new Decimal(fee) };
    const funding = { method: method.name, requestId, paymentUrl: url };
    const legs = rate
      ? convertedLegs(rate, amount, leg.fee)
      : { type: 'deposit' as const, receive: leg };
    const entry = addEntry(world, customer, {
      ...legs,
      status,
      // Nothing moves before the customer has approved it.
      state: status === 'in_progress' ? 'initial' : undefined,
      funding,
      extended: account ? { address_description: account } : undefined,
    });
    return { transaction: toFundingStatus('deposit', { entry, leg, method }), url };
  }),
  answer(api.directFundingUpdateDepositRequest, (call) => {
    const { step, payload } = requireStep(call, 'update');
    // The step runs only for a deposit that is already booked. The lookup is repeated afterwards
    // so that the answer shows what the step changed.
    if (findDeposit(call, requestIdOf(call.body))) step(call, payload);
    const deposit = findDeposit(call, requestIdOf(call.body));
    if (!deposit) throw new Refusal('Unknown payment');
    return deposit;
  }),
];
