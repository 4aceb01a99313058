/*
 * Hands out payment details for Latin American deposits and later plays the bank transfer that
 * pays them. Asking for details checks the method, amount, personal details and rate, then stores
 * a request without touching the ledger. The control picks a stored request that is still open,
 * books its legs as an entry in progress and settles it after a short delay. Both halves share one
 * list of requests per world, which only grows.
 */
import { METHOD_NAMES } from '@frontend/funding-sdk/constants';
import {
  createLatamDepositRequest,
  type LatamDepositDetails,
} from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import { answer } from '../../core/answer';
import { later } from '../../core/clock';
import { asRecord } from '../../core/input';
import { Refusal } from '../../core/refusal';
import { type World, worldState } from '../../core/world';
import { requireCustomer } from '../../seeds/customers';
import type { Entry } from '../portfolio/entries';
import { addEntry } from '../portfolio/ledger';
import { requireMethod } from './catalogue';
import type { FundingMethod } from './catalogue/method';
import { requireDepositAmount } from './depositOrders';
import { feeOf } from './fees';
import { convertedLegs, requireFxRate } from './fxRates';
import { createPixCode } from './pixCode';
import { creditedBy } from './statuses';
import { settleEntry } from './traces';

const MINUTE_MS = 60_000;
const ARRIVES_AFTER_MS = 3000;

/**
 * The legs are worked out when the details are asked for, so a later payment is booked at the rate
 * quoted then. `answer` is kept to be repeated word for word.
 */
interface DepositRequest {
  id: string;
  accountId: string;
  method: FundingMethod;
  legs: ReturnType<typeof convertedLegs>;
  expiresAt: number;
  isPaid: boolean;
  answer: LatamDepositDetails;
}

/**
 * Kept oldest first: the control searches from the end for the newest, and the references count on
 * nothing being removed.
 */
const requestsState = worldState((): DepositRequest[] => []);

/** The customer's and the account's details: a wrong one is named, so that the form can show it. */
export function requireDetails({ details = {} }: FundingMethod, given: unknown): void {
  const values = asRecord(given);
  // Only the fields that the method names are checked. Extra values are ignored, and a method
  // without `details` accepts anything.
  for (const [field, isValid] of Object.entries(details)) {
    const value = values[field];
    // The type is tested first, so a validator is only ever given a string; a missing field is
    // refused here too.
    if (typeof value !== 'string' || !isValid(value))
      throw new Refusal('Invalid arguments', { field });
  }
}

const BENEFICIARY = { beneficiary_name: 'PayAmigo S.A.' };

const accountOf = (
  { name }: FundingMethod,
  amount: Decimal,
  reference: string,
): Partial<LatamDepositDetails> => {
  // A method without a case of its own gets the default account, so a new one needs a case if its
  // details differ. PIX carries the reference inside its code.
  switch (name) {
    case METHOD_NAMES.PAYAMIGO_PIX:
      return { pix_code: createPixCode(amount, reference) };
    case METHOD_NAMES.PAYAMIGO_SPEI:
      return {
        ...BENEFICIARY,
        account_number: '646180115400000006',
        bank_name: 'Banco Chapala',
        reference,
      };
    case METHOD_NAMES.PAYAMIGO_AR_OBT:
      return {
        ...BENEFICIARY,
        alias: 'payamigo.pesos',
        account_number: '1234567412345678901233',
        bank_name: 'Banco del Litoral',
      };
    default:
      return {
        ...BENEFICIARY,
        account_number: '20881140937',
        bank_name: 'Banco Quindiano',
        reference,
      };
  }
};

export const latamDepositAnswers = [
  answer(createLatamDepositRequest, (call) => {
    const { world, customer, body } = call;
    const requests = requestsState(world);
    // Ids are matched within an account, so two customers may use the same one. A repeat is
    // answered even after the request was paid or has expired.
    const earlier = requests.find(
      ({ id, accountId }) => id === body.request_id && accountId === customer.accountId,
    );
    if (earlier) return earlier.answer;

    const method = requireMethod(call, 'deposit', body);
    const amount = requireDepositAmount(call, method, body.amount);
    requireDetails(method, body.payload);
    const rate = requireFxRate(call, method, body.payload?.fx_quote_id);
    const fee = new Decimal(feeOf(world, method, amount, 'total').fee);
    const legs = convertedLegs(rate, amount, fee);
    const isPix = method.name === METHOD_NAMES.PAYAMIGO_PIX;
    const expiresAt = world.now() + (isPix ? 10 : 60) * MINUTE_MS;
    // Numbered across all customers of the world: after eleven requests the next is `VP000012`.
    const reference = `VP${String(requests.length + 1).padStart(6, '0')}`;
    // Where `creditedBy` gives nothing, the credit is stated as the amount paid, in the method's
    // own asset.
    const created = {
      status: 'pending',
      expire_time: new Date(expiresAt).toISOString(),
      ...accountOf(method, amount, reference),
      credited: creditedBy(legs) ?? { asset: method.asset.asset, amount: amount.toFixed() },
    };
    requests.push({
      id: body.request_id,
      accountId: customer.accountId,
      method,
      legs,
      expiresAt,
      isPaid: false,
      answer: created,
    });
    return created;
  }),
];

export const latamDepositControls = {
  /**
   * The customer's bank pays the newest code, or sends what the newest details ask for. What comes
   * from somebody else's account is refused.
   */
  payLatamDeposit(world: World, { email, isRefused }: { email: string; isRefused?: boolean }) {
    const customer = requireCustomer(world, email);
    const request = requestsState(world).findLast(
      ({ accountId, expiresAt, isPaid }) =>
        accountId === customer.accountId && !isPaid && expiresAt > world.now(),
    );
    if (!request) throw new Refusal('No open request');
    // Marked before booking, so paying again takes the next older open request, or is refused if
    // there is none.
    request.isPaid = true;
    const funding = { method: request.method.name, requestId: request.id };
    const entry: Omit<Entry, 'id' | 'time'> = { ...request.legs, status: 'in_progress', funding };
    const { id } = addEntry(world, customer, entry);
    // A refused payment is booked as well and then fails, so the customer sees it in progress
    // first.
    later(world, ARRIVES_AFTER_MS, () =>
      settleEntry(
        { world, customer },
        id,
        isRefused ? { status: 'failed', reason: 'name_mismatch' } : { status: 'successful' },
      ),
    );
    return { id };
  },
};
