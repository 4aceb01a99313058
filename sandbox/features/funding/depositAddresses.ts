/*
 * Hands out deposit addresses and answers for them in both generations of the API. The lists live
 * in the world's state, one for an account and method, and are filled lazily: the first read
 * creates the list and later reads return the same array, to which new addresses are pushed. The
 * older answers give the stored records as they are, while the newer ones reshape them and also
 * present bank details as addresses.
 */
import * as api from '@frontend/zweb-internal-handlers';
import { answer } from '../../core/answer';
import { Refusal } from '../../core/refusal';
import { worldState } from '../../core/world';
import { activationOf } from './activation';
import { methodsOf, requireMethod, requireMethodById } from './catalogue';
import { type FundingMethod, methodIdOf } from './catalogue/method';
import { addressOn, sha256 } from './catalogue/networks';
import { HOUR_MS, movementsOf } from './movements';
import { type Caller, isIn } from './situations';

export const MAX_DEPOSIT_ADDRESSES = 5;

const addressesState = worldState(() => new Map<string, api.DepositAddress[]>());

/**
 * Derives the address from the account, asset, method and count, so the same four give the same
 * result. The outcome is undefined when the method has no network or the network cannot make an
 * address.
 */
function makeAddress(
  caller: Caller,
  { name, asset, network }: FundingMethod,
  count: number,
): api.DepositAddress | undefined {
  if (!network) return undefined;
  const { customer, world } = caller;
  const { memoField } = network;
  const own = `${customer.accountId} ${asset.asset} ${name} ${count}`;
  // Where a network has a memo field, its customers share one address made from the network's id,
  // and the memo alone tells their payments apart.
  const address = addressOn(network, memoField ? network.id : own);
  if (!address) return undefined;
  const memo = memoField && { [memoField]: String(sha256(own).readUInt32BE()) };
  // The sum is in milliseconds and the answer in whole seconds: 30 days come to 2,592,000 seconds
  // from now, while '0' stands for no expiry.
  const expiry = isIn(caller, 'expiringAddresses') ? world.now() + 30 * 24 * HOUR_MS : 0;
  const expire_time = String(Math.floor(expiry / 1000));
  return { address, method: name, is_new: true, expire_time, ...memo };
}

/** The oldest first. Whoever has been paid by the method already has the address that it came to. */
export function depositAddressesOf(caller: Caller, method: FundingMethod): api.DepositAddress[] {
  const all = addressesState(caller.world);
  const key = `${caller.customer.accountId} ${methodIdOf(method)}`;
  const known = all.get(key);
  // This is the stored array itself, not a copy; `addDepositAddress` relies on that when it
  // pushes.
  if (known) return known;

  const first = makeAddress(caller, method, 0);
  // Methods are compared by identity, so the movement must point at the same catalogue object.
  const wasUsed =
    first && movementsOf(caller, 'deposit').some((movement) => movement.method === method);
  const addresses = wasUsed ? [{ ...first, is_new: false }] : [];
  all.set(key, addresses);
  return addresses;
}

export function addDepositAddress(caller: Caller, method: FundingMethod): api.DepositAddress {
  const addresses = depositAddressesOf(caller, method);
  if (addresses.length >= MAX_DEPOSIT_ADDRESSES) throw new Refusal('Too many addresses');
  // The count is the present length, so the first address gets 0 and the next 1. The direction is
  // tested here because a method looked up by id alone may be for withdrawals.
  const address = method.direction === 'deposit' && makeAddress(caller, method, addresses.length);
  if (!address) throw new Refusal('Invalid arguments', { field: 'method' });
  addresses.push(address);
  return address;
}

/**
 * A shared address is not unique by itself, so the tag or memo joins the id: address `abc` with
 * tag `7` becomes `abc:7`, and without one it stays `abc`.
 */
const toAddressV1 = (
  method: FundingMethod,
  { address, tag, memo, is_new }: api.DepositAddress,
): api.FundingAddressV1 => ({
  address_id: [address, tag ?? memo].filter(Boolean).join(':'),
  method_id: methodIdOf(method),
  is_new,
  address_details: { crypto: { address, tag, memo } },
});

/** In the newer API a bank's details are an address too. */
function claimedAddressesOf(caller: Caller, method: FundingMethod): api.FundingAddressV1[] {
  if (method.direction !== 'deposit' || activationOf(caller, method).needs_activation) return [];
  if (method.network)
    return depositAddressesOf(caller, method).map((each) => toAddressV1(method, each));
  const id = methodIdOf(method);
  // Bank details have no id of their own, so their position supplies one. Values that are not
  // strings, such as nested limits, are dropped.
  return (method.information?.(caller) ?? []).map((details, index) => ({
    address_id: `${id}-${index}`,
    method_id: id,
    address_details: {
      fiat: Object.fromEntries(
        Object.entries(details).flatMap(([name, value]) =>
          typeof value === 'string' ? [[name, value]] : [],
        ),
      ),
    },
  }));
}

export const depositAddressAnswers = [
  answer(api.getDepositAddresses, (call) => {
    const { query } = call;
    const methods = query.method
      ? [requireMethod(call, 'deposit', query)]
      : methodsOf(call, 'deposit', query);
    // A method without a network contributes an empty list here, so it needs no filter.
    return methods.flatMap((method) => depositAddressesOf(call, method));
  }),
  answer(api.createDepositAddress, (call) =>
    addDepositAddress(call, requireMethod(call, 'deposit', call.body ?? {})),
  ),
  answer(api.listFundingClaimedAddressesV1, (call) => ({
    addresses: claimedAddressesOf(call, requireMethodById(call, call.body?.method_id)),
  })),
  answer(api.claimFundingDepositAddressV1, (call) => {
    const method = requireMethodById(call, call.body?.method_id);
    return toAddressV1(method, addDepositAddress(call, method));
  }),
];
