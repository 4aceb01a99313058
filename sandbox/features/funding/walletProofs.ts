/*
 * Takes the proofs that a wallet is the customer's and releases what was held for lack of one. A
 * signature, a self-attestation or a hosted wallet is accepted within the call. A test deposit
 * takes two steps: the call only starts the test and tells where to send how much, and the control
 * at the end books the deposit and then accepts the wallet. Both steps meet in the wallet's
 * verification record, which is changed in place.
 */
import { type SatoshiTestInfo, submitAddressVerification } from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import { answer } from '../../core/answer';
import { Refusal } from '../../core/refusal';
import type { World } from '../../core/world';
import { requireCustomer } from '../../seeds/customers';
import { dollarPrice, requireAsset } from '../market/prices';
import { addEntry, endEntry, entriesOf } from '../portfolio/ledger';
import { checkProof, factorsIn } from '../security/secondFactors';
import { methodsOf } from './catalogue';
import { addDepositAddress, depositAddressesOf } from './depositAddresses';
import { HOUR_MS } from './movements';
import type { Caller } from './situations';
import { canSign, senderOf, verificationOf, verificationsOf } from './travelRule';

const TEST_VALUE_IN_DOLLARS = 2;

/** Only its form is looked at: the keys of the demo's wallets don't exist. */
const SIGNATURE = /^0x[0-9a-f]{130}$/i;

/** What was held for want of it is released. */
function accept(caller: Caller, address: string): void {
  const { world, customer } = caller;
  // The record itself is changed, so the next withdrawal to this wallet passes the check. Clearing
  // the test also keeps a later control call from paying it again.
  Object.assign(verificationOf(caller, address), { isVerified: true, satoshiTest: undefined });
  for (const entry of entriesOf(world, customer)) {
    // Entries already marked as verified are passed over, so accepting a wallet twice doesn't end
    // them twice.
    const isHeld = entry.core?.address_verification_status === 'required';
    // An entry without a sender compares as undefined and is skipped.
    if (!isHeld || senderOf(entry)?.toLowerCase() !== address.toLowerCase()) continue;
    // The copy keeps the other fields of the core, among them the id by which the eligibility is
    // asked for.
    const core = { ...entry.core, address_verification_status: 'verified' };
    endEntry(world, customer, entry.id, { status: 'successful', state: undefined, core });
  }
}

/**
 * Needed when a test starts and again when its deposit arrives, both times by the asset's code and
 * the network's name.
 */
const findDepositMethod = (
  caller: Caller,
  { asset, network }: { asset?: string; network?: string },
) =>
  methodsOf(caller, 'deposit').find(
    (method) => method.asset.asset === asset && method.network?.name === network,
  );

/**
 * The end is exclusive: at the very millisecond of its expiry a test no longer runs.
 */
const isRunning = (world: World, test: SatoshiTestInfo | undefined): test is SatoshiTestInfo =>
  Date.parse(test?.expires_at ?? '') > world.now();

/** A test that is running is not begun anew: its deposit may be under way. */
function startTest(
  caller: Caller,
  address: string,
  wanted: { asset?: string; network?: string } = {},
) {
  const { world } = caller;
  const verification = verificationOf(caller, address);
  // The running test is returned even if another asset or network is wanted this time.
  if (isRunning(world, verification.satoshiTest)) return verification.satoshiTest;
  const method = findDepositMethod(caller, wanted);
  // A method without a network is refused as well, since the deposit has to come from a wallet.
  if (!method?.network) throw new Refusal('Invalid arguments', { field: 'network' });
  // An address the customer already has is reused; a new one is made only if there is none.
  const target = depositAddressesOf(caller, method)[0] ?? addDepositAddress(caller, method);
  const price = dollarPrice(world, method.asset, world.now());
  // The amount is the test's value at today's price, cut to three digits: at 60,000 dollars, 2 /
  // 60,000 gives 0.0000333. With toFixed it is written out, not as 3.33e-5. Since this is the
  // stored record, the eligibility answer shows the test too.
  verification.satoshiTest = {
    asset: method.asset.asset,
    asset_class: method.asset.assetClass,
    network: method.network.name,
    amount: new Decimal(TEST_VALUE_IN_DOLLARS).div(price).toSignificantDigits(3).toFixed(),
    deposit_address: { address: target.address, memo: target.memo, tag: target.tag },
    expires_at: new Date(world.now() + HOUR_MS).toISOString(),
  };
  return verification.satoshiTest;
}

export const walletProofAnswers = [
  answer(submitAddressVerification, async (call) => {
    const { user_address: address, user_address_classification: kind, verification } = call.body;
    if (typeof address !== 'string' || !address)
      throw new Refusal('Invalid arguments', { field: 'user_address' });
    // Returns before the wallet is accepted: starting a test proves nothing yet.
    if (verification?.method === 'satoshi_test')
      return { satoshi_test_info: startTest(call, address, verification.satoshi_test_info) };

    if (verification?.method === 'digital_signature') {
      if (!canSign(address) || !SIGNATURE.test(verification.signature))
        throw new Refusal('Invalid signature', { msg: 'Signature mismatch' });
    } else if (verification?.method === 'self_attestation') {
      const factors = factorsIn(call.customer, 'main');
      // Awaited, so that a failed proof throws before the wallet is accepted. A customer without
      // such factors is asked for none.
      if (factors.length > 0) await checkProof(call, factors, call.body);
    } else if (kind !== 'hosted') {
      // Without one of the proofs above, only a wallet classed as hosted goes on.
      throw new Refusal('Invalid arguments', { field: 'verification' });
    }
    accept(call, address);
    return { whitelisted: true };
  }),
];

export const walletProofControls = {
  /** The deposits of the customer's running tests arrive. */
  sendTestDeposit(world: World, { email }: { email: string }) {
    const caller = { world, customer: requireCustomer(world, email) };
    // Accepting a wallet sets a key that the map already has, which doesn't lengthen the loop. The
    // test is taken out of the record first, because accepting clears it there.
    for (const [address, { satoshiTest: test }] of verificationsOf(caller)) {
      if (!isRunning(world, test)) continue;
      addEntry(world, caller.customer, {
        type: 'deposit',
        status: 'successful',
        receive: { asset: requireAsset(test.asset), amount: new Decimal(test.amount ?? 0) },
        funding: { method: findDepositMethod(caller, test)?.name ?? '', address },
      });
      accept(caller, address);
    }
  },
};
