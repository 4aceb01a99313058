/*
 * Lets money arrive for a customer, as if someone outside had sent it. A transfer enters the
 * ledger as pending and settles thirty seconds later by the world's clock, while a Lightning
 * payment is entered as successful at once. Whether a transfer will succeed is decided on arrival,
 * and the timer only carries that out. The controls find the customer by e-mail and pick the
 * method before they add anything.
 */
import { later } from '../../core/clock';
import { Refusal } from '../../core/refusal';
import type { World } from '../../core/world';
import { requireCustomer } from '../../seeds/customers';
import { addEntry } from '../portfolio/ledger';
import { activationOf } from './activation';
import { methodsOf, requireMethod } from './catalogue';
import type { FundingMethod } from './catalogue/method';
import { NETWORKS } from './catalogue/networks';
import { depositAddressesOf } from './depositAddresses';
import { requireAmount } from './fees';
import { takeLightningRequest } from './lightningRequests';
import { maximumOf } from './limits';
import type { Caller } from './situations';
import { settleEntry, traceOnChain, traceTo } from './traces';

/** Stands for a network's confirmations, and for a bank's days. */
export const CONFIRMED_AFTER_MS = 30_000;

interface Transfer {
  email: string;
  asset: string;
  amount: string;
  /** The asset's usual one, where it is missing. */
  method?: string;
}

/** Coins or a bank transfer: pending at once, and in the balance once confirmed. */
export function receiveTransfer(caller: Caller, method: FundingMethod, text: string) {
  const { world, customer } = caller;
  const address = depositAddressesOf(caller, method).at(-1);
  // A method with a network needs an address to send to. A bank method needs to be active instead,
  // and may do without an address.
  if (method.network ? !address : activationOf(caller, method).needs_activation) {
    throw new Refusal('No address to send to');
  }
  const amount = requireAmount(text);
  // What a method doesn't take comes all the same, and is turned away.
  const isTooSmall = amount.lt(method.minimum);
  // Without a maximum the amount is compared with itself and passes. Amounts equal to the minimum
  // or the maximum are taken.
  const isTaken = !isTooSmall && amount.lte(maximumOf(caller, method) ?? amount);
  // The address counts as used even if the transfer is going to fail.
  if (address) address.is_new = false;
  const entry = addEntry(world, customer, {
    type: 'deposit',
    status: 'in_progress',
    receive: { asset: method.asset, amount },
    funding: { method: method.name },
    ...traceOnChain(method, { extended: traceTo(method, address ?? {}) }, `${world.now()} ${text}`),
  });
  // Read only on failure. An amount that isn't too small can then only have failed for exceeding
  // the maximum.
  const reason = isTooSmall ? 'quantity_too_small' : 'funding_rail_transaction_limit_exceeded';
  later(world, CONFIRMED_AFTER_MS, () =>
    settleEntry(
      caller,
      entry.id,
      isTaken ? { status: 'successful' } : { status: 'failed', reason },
    ),
  );
  return entry;
}

export const arrivalControls = {
  sendDeposit(world: World, { email, asset, amount: text, method: name }: Transfer) {
    const caller = { world, customer: requireCustomer(world, email) };
    // Without a name, the first deposit method offered for the asset is used.
    const method = requireMethod(caller, 'deposit', {
      asset,
      method: name ?? methodsOf(caller, 'deposit', { asset })[0]?.name,
    });
    const { id } = receiveTransfer(caller, method, text);
    return { id };
  },

  /** Pays the customer's newest request. Lightning has nothing to confirm. */
  payLightningRequest(world: World, { email }: { email: string }) {
    const caller = { world, customer: requireCustomer(world, email) };
    const method = methodsOf(caller, 'deposit').find(
      ({ network }) => network === NETWORKS.lightning,
    );
    if (!method) throw new Refusal('No open request');
    // The request is taken while the entry's details are put together, so if none is open this
    // throws before the ledger is touched.
    const { id } = addEntry(world, caller.customer, {
      type: 'deposit',
      status: 'successful',
      receive: { asset: method.asset, amount: takeLightningRequest(caller).amount },
      funding: { method: method.name },
      ...traceOnChain(method, {}, `${world.now()}`),
    });
    return { id };
  },
};
