import {
  getTravelRuleEligibility,
  type SatoshiTestInfo,
  type TravelRuleEligibility,
} from '@frontend/zweb-internal-handlers';
import type { Decimal } from 'decimal.js';
import { answer } from '../../core/answer';
import { Refusal } from '../../core/refusal';
import { worldState } from '../../core/world';
import type { Asset } from '../../seeds/assets';
import { rateOf, requireAsset } from '../market/prices';
import { entriesOf } from '../portfolio/ledger';
import { livesInEurope } from './catalogue/regions';
import { requireAmount } from './fees';
import { type Caller, isIn } from './situations';

const THRESHOLD_IN_EUROS = 1000;

export interface WalletVerification {
  isVerified: boolean;
  /** From its start until the test deposit has come. */
  satoshiTest?: SatoshiTestInfo;
}

const verificationsState = worldState(() => new Map<string, WalletVerification>());

/** What the customer has proved about a wallet; a verification changes the record in place. */
export function verificationOf({ world, customer }: Caller, address: string): WalletVerification {
  const key = `${customer.accountId} ${address.toLowerCase()}`;
  const verification = verificationsState(world).get(key) ?? { isVerified: false };
  verificationsState(world).set(key, verification);
  return verification;
}

export const needsVerification = (caller: Caller, address: string, asset: Asset, amount: Decimal) =>
  (livesInEurope(caller) || isIn(caller, 'travelRule')) &&
  amount.mul(rateOf(caller.world, asset, requireAsset('EUR'))).gte(THRESHOLD_IN_EUROS) &&
  !verificationOf(caller, address).isVerified;

const toEligibility = (
  caller: Caller,
  address: string,
  isEligible: boolean,
): TravelRuleEligibility => ({
  is_eligible: isEligible,
  user_address: address,
  verification_methods: isEligible
    ? [
        { method: 'self_attestation' },
        { method: 'satoshi_test', payload: verificationOf(caller, address).satoshiTest },
      ]
    : [],
});

/** A transfer that waits for a verification names it by an id. */
function readEligibilityById(caller: Caller, id: unknown) {
  const address = entriesOf(caller.world, caller.customer).find(
    ({ core }) => core?.address_verification_eligibility_id === id,
  )?.funding?.address;
  if (!address) throw new Refusal('Unknown eligibility', { status: 404 });
  return toEligibility(caller, address, !verificationOf(caller, address).isVerified);
}

export const travelRuleAnswers = [
  answer(getTravelRuleEligibility, (call) => {
    const { eligibility_id, address, asset, amount = '0' } = call.query;
    if (eligibility_id) return readEligibilityById(call, eligibility_id);
    if (typeof address !== 'string' || !address)
      throw new Refusal('Invalid arguments', { field: 'address' });
    return toEligibility(
      call,
      address,
      needsVerification(call, address, requireAsset(asset), requireAmount(amount)),
    );
  }),
];
