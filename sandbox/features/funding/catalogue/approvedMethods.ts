/*
 * Describes deposits that wait for the customer's approval on a page of their bank, and the
 * providers that carry them out. Each provider checks its order and passes it to `askBank`, which
 * puts the question and settles the order by the answer or when time runs out. With iDEAL the app
 * can also report the approval itself, through `update`, ahead of the bank's own report. What was
 * already used, payment ids or codes, is remembered per world.
 */
import { METHOD_NAMES } from '@frontend/funding-sdk/constants';
import type { CustomerCall } from '../../../core/answer';
import { later } from '../../../core/clock';
import { Refusal } from '../../../core/refusal';
import { newSecret } from '../../../core/secrets';
import { worldState } from '../../../core/world';
import { requireAsset } from '../../market/prices';
import { APPROVAL_MS, askProvider, isApprovedBy } from '../paymentPage';
import type { DepositOrder, FundingMethod, Provider } from './method';
import { livesIn } from './regions';

/** The bank tells us of an approval in its own time, whether or not the app does. */
function askBank(call: CustomerCall, order: DepositOrder, reportsAfterMs: number, token?: string) {
  const { method, amount, begin, settle } = order;
  const { asset, decimals } = method.asset;
  const succeed = () => settle({ status: 'successful' });
  const fail = () => settle({ status: 'failed', reason: 'payment_not_approved' });
  let isPaid = false;
  // This runs even after an answer was given. Without `isPaid`, an order that was approved would
  // be told to fail once the time is up.
  later(call.world, APPROVAL_MS, () => (isPaid ? succeed() : fail()));
  const question = {
    title: `Your bank · ${method.name}`,
    text: `Pay ${amount.toFixed(Math.min(decimals, 2))} ${asset} to Vorlan?`,
    // A refusal fails the order at once. An approval settles it at once where there is no delay;
    // otherwise the order begins now and succeeds after the delay.
    onAnswer(isApproved: boolean) {
      isPaid = isApproved;
      if (!isApproved) return fail();
      if (!reportsAfterMs) return succeed();
      begin();
      later(call.world, reportsAfterMs, succeed);
    },
  };
  return askProvider(call, question, token).url;
}

/**
 * Keeps each order under the payment id the app chose, so that `update` can find it later.
 */
const idealPaymentsState = worldState(() => new Map<unknown, DepositOrder>());

const ideal: Provider = {
  initialize: () => ({ client_token: newSecret() }),
  deposit(call, order) {
    const payments = idealPaymentsState(call.world);
    const id = order.payload.payment_id;
    // The id is both the key of the order and the token of its page, so using one twice would mix
    // up two payments.
    if (typeof id !== 'string' || payments.has(id))
      throw new Refusal('Invalid arguments', { field: 'payment_id' });
    payments.set(id, order);
    // The bank reports 20 seconds after the approval, which leaves the app time to do so first.
    askBank(call, order, 20_000, id);
    return { status: 'in_progress' };
  },
  update(call, { payment_id, nonce }) {
    // The payment id alone doesn't settle anything: the nonce has to match an approval too.
    if (!isApprovedBy(call, payment_id, nonce))
      throw new Refusal('Invalid arguments', { field: 'nonce' });
    idealPaymentsState(call.world).get(payment_id)?.settle({ status: 'successful' });
  },
};

const ivy: Provider = {
  // With no delay the order settles on approval. The answer carries the page's address, which
  // iDEAL's doesn't.
  deposit: (call, order) => ({ status: 'in_progress', url: askBank(call, order, 0) }),
};

const usedCodesState = worldState(() => new Set<unknown>());

const blik: Provider = {
  deposit(call, order) {
    const { blik_code: code } = order.payload;
    const used = usedCodesState(call.world);
    // A bank makes none that begin with a zero, and each is good for one payment.
    if (!/^[1-9]\d{5}$/.test(String(code)) || used.has(code))
      throw new Refusal('Invalid BLIK code');
    // The code is spent before the bank is asked, so 123456 can't be tried again even if its
    // payment is refused.
    used.add(code);
    return { status: 'in_progress', url: askBank(call, order, 0) };
  },
};

/**
 * `as const` keeps 'deposit' a literal type, as a plain string would be too wide for a method's
 * direction.
 */
const IN_EUROS = { direction: 'deposit', asset: requireAsset('EUR'), minimum: '1' } as const;

/** Deposits that the customer approves one by one, on their bank's page. */
export const APPROVED_METHODS: readonly FundingMethod[] = [
  {
    ...IN_EUROS,
    name: METHOD_NAMES.IDEAL,
    maximum: '50000',
    sortWeight: 90,
    isOfferedTo: livesIn('NL'),
    provider: ideal,
  },
  {
    ...IN_EUROS,
    name: METHOD_NAMES.IVY_DEPOSIT,
    maximum: '100000',
    sortWeight: 35,
    isOfferedTo: livesIn('NL'),
    provider: ivy,
  },
  {
    direction: 'deposit',
    asset: requireAsset('PLN'),
    heldIn: [requireAsset('EUR')],
    name: METHOD_NAMES.ADYEN_BLIK,
    minimum: '10',
    maximum: '20000',
    sortWeight: 90,
    isOfferedTo: livesIn('PL'),
    provider: blik,
  },
];
