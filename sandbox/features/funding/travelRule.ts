/*
 * Decides whether a wallet has to be verified before money goes to it, and keeps what each
 * customer has proved so far. The records live per world, then per account, then per wallet
 * address, and are handed out as live objects: the code that takes the proofs changes them in
 * place, and the next check here sees the result. A query for eligibility either names a held
 * transfer by its id or gives an address, asset, network and perhaps an amount; both ways end in
 * the same shape of answer.
 */
import {
  getTravelRuleEligibility,
  type SatoshiTestInfo,
  type TravelRuleEligibilityResult,
} from '@frontend/zweb-internal-handlers';
import type { Decimal } from 'decimal.js';
import { answer } from '../../core/answer';
import { Refusal } from '../../core/refusal';
import { worldState } from '../../core/world';
import type { Asset } from '../../seeds/assets';
import { rateOf, requireAsset } from '../market/prices';
import type { Entry } from '../portfolio/entries';
import { entriesOf } from '../portfolio/ledger';
import { methodsOf, requireAssetOf } from './catalogue';
import type { FundingMethod } from './catalogue/method';
import { livesInEurope } from './catalogue/regions';
import { requireAmount } from './fees';
import { type Caller, isIn } from './situations';

/**
 * The limit itself counts. At a rate of 50,000 euros, 0.02 is worth exactly 1000 and needs a
 * verification, while 0.0199 is worth 995 and needs none.
 */
const THRESHOLD_IN_EUROS = 1000;

export interface WalletVerification {
  isVerified: boolean;
  /** From its start until the test deposit has come. */
  satoshiTest?: SatoshiTestInfo;
}

const verificationsState = worldState(() => new Map<string, Map<string, WalletVerification>>());

/** By the wallet's address, in lower case. */
export function verificationsOf({ world, customer }: Caller): Map<string, WalletVerification> {
  // Even a plain read stores the new map. Without that, a record added to the returned map would
  // be lost.
  const own = verificationsState(world).get(customer.accountId) ?? new Map();
  verificationsState(world).set(customer.accountId, own);
  return own;
}

/** What the customer has proved about a wallet; a verification changes the record in place. */
export function verificationOf(caller: Caller, address: string): WalletVerification {
  // The default record is stored too, so that a caller who sets a field on it changes what later
  // calls read. Lower case makes two spellings of one address share a record.
  const verification = verificationsOf(caller).get(address.toLowerCase()) ?? { isVerified: false };
  verificationsOf(caller).set(address.toLowerCase(), verification);
  return verification;
}

export const canSign = (address: string) => address.startsWith('0x');

/**
 * The address of the funding wins; the description is used when there is none, as with bank
 * accounts.
 */
export const senderOf = ({ funding, extended }: Entry) =>
  funding?.address ?? extended?.address_description;

/**
 * The tests run from left to right, so the rate is looked up only for customers under the rule,
 * and a record is made only once the amount reaches the limit.
 */
export const needsVerification = (caller: Caller, address: string, asset: Asset, amount: Decimal) =>
  (livesInEurope(caller) || isIn(caller, 'travelRule')) &&
  amount.mul(rateOf(caller.world, asset, requireAsset('EUR'))).gte(THRESHOLD_IN_EUROS) &&
  !verificationOf(caller, address).isVerified;

/**
 * Assets are compared as objects, so a copy with the same fields doesn't match.
 */
const isOn = (method: FundingMethod, asset: Asset, network: unknown) =>
  method.asset === asset && method.network?.name === network;

const toEligibility = (
  caller: Caller,
  address: string,
  isEligible: boolean,
): TravelRuleEligibilityResult => ({
  is_eligible: isEligible,
  user_address: address,
  verification_methods: isEligible
    ? [
        { method: 'self_attestation' },
        { method: 'satoshi_test', payload: verificationOf(caller, address).satoshiTest },
        ...(canSign(address) ? [{ method: 'digital_signature' as const }] : []),
      ]
    : [],
});

/** A transfer that waits for a verification names it by an id. */
function readEligibilityById(caller: Caller, id: unknown) {
  // Only the customer's own entries are searched, so another customer's id is unknown here.
  const entry = entriesOf(caller.world, caller.customer).find(
    ({ core }) => core?.address_verification_eligibility_id === id,
  );
  const address = entry && senderOf(entry);
  if (!address) throw new Refusal('Unknown eligibility', { status: 404 });
  // Neither region nor amount matters on this path: the transfer is already held, and only the
  // missing proof counts.
  return toEligibility(caller, address, !verificationOf(caller, address).isVerified);
}

export const travelRuleAnswers = [
  answer(getTravelRuleEligibility, (call) => {
    const { eligibility_id, address, network, amount } = call.query;
    // An id takes precedence, and the other fields of the query are then ignored.
    if (eligibility_id) return readEligibilityById(call, eligibility_id);
    if (typeof address !== 'string' || !address)
      throw new Refusal('Invalid arguments', { field: 'address' });
    const asset = requireAssetOf(call.query);
    if (!methodsOf(call, 'withdraw').some((each) => isOn(each, asset, network)))
      throw new Refusal('Invalid arguments', { field: 'network' });
    // A test that was begun is told of before there is an amount.
    const isEligible =
      amount === undefined
        ? verificationOf(call, address).satoshiTest !== undefined
        : needsVerification(call, address, asset, requireAmount(amount));
    return toEligibility(call, address, isEligible);
  }),
];
