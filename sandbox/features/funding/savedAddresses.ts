/*
 * Keeps each customer's saved withdrawal addresses and lists them in two shapes. The state maps a
 * username to a list that starts from the seeds, or empty for other customers. Both answers go
 * through the same filter: one returns the records as they are, the other takes a method id and
 * wraps them as crypto or fiat details.
 */
import { METHOD_NAMES } from '@frontend/funding-sdk/constants';
import * as api from '@frontend/zweb-internal-handlers';
import { answer } from '../../core/answer';
import { asRecord } from '../../core/input';
import { worldState } from '../../core/world';
import { requireMethodById } from './catalogue';
import { methodIdOf } from './catalogue/method';
import { addressOn, NETWORKS, type Network } from './catalogue/networks';
import type { Caller } from './situations';

/**
 * The id is the name the customer sees, and also what the address is derived from, so each name
 * keeps its own address.
 */
const wallet = (
  id: string,
  asset: string,
  method: string,
  network: Network,
): api.WithdrawalAddress => ({
  id,
  asset,
  method,
  network: network.name,
  verified: true,
  info: { address: addressOn(network, id) },
});

const bankAccount = (
  id: string,
  asset: string,
  method: string,
  info: api.WithdrawalAddress['info'],
): api.WithdrawalAddress => ({ id, asset, method, verified: true, info });

/**
 * Keyed by username. Asset and method have to equal the catalogue's names exactly, or the listing
 * by method id leaves the address out.
 */
const createSeeds = (): Record<string, api.WithdrawalAddress[]> => ({
  demo: [
    wallet('Cold storage', 'BTC', 'Bitcoin', NETWORKS.bitcoin),
    wallet('Phone wallet', 'BTC', 'Bitcoin', NETWORKS.bitcoin),
    wallet('Hardware wallet', 'ETH', 'Ether (Hex)', NETWORKS.ethereum),
    wallet('Savings on Solana', 'USDC', 'USDC (SPL)', NETWORKS.solana),
    bankAccount('Everyday checking', 'USD', METHOD_NAMES.ACH, {
      bank: 'Frontier Savings',
      routing: '123456780',
      account: '004417823',
      account_type: 'checking',
    }),
  ],
  totp: [
    wallet('Tresor', 'BTC', 'Bitcoin', NETWORKS.bitcoin),
    bankAccount('Girokonto', 'EUR', METHOD_NAMES.BANKING_CIRCLE_SEPA, {
      bank: 'Leipziger Stadtbank',
      bic: 'LSTBDE8L',
      iban: 'DE02120300000000202051',
    }),
  ],
});

const addressesState = worldState(createSeeds);

/** The customer's own list: adding, renaming and deleting change it in place. */
export function savedAddressesOf({ world, customer }: Caller): api.WithdrawalAddress[] {
  const all = addressesState(world);
  const own = all[customer.username] ?? [];
  // Stores the list even when it is new; otherwise an address added to the empty one would be
  // lost.
  all[customer.username] = own;
  return own;
}

/**
 * A filter that is left out compares the address with itself and so lets it pass.
 */
const listSaved = (caller: Caller, { asset, method }: { asset?: unknown; method?: unknown }) =>
  savedAddressesOf(caller).filter(
    (saved) => saved.asset === (asset ?? saved.asset) && saved.method === (method ?? saved.method),
  );

export const savedAddressAnswers = [
  answer(api.listWithdrawalAddresses, (call) => listSaved(call, call.query)),
  answer(api.listFundingAddressesV1, (call) => {
    const method = requireMethodById(call, asRecord(call.query.address_scope).method_id);
    // A deposit method has no saved addresses, which gives an empty list and not a refusal.
    const saved =
      method.direction === 'withdraw'
        ? listSaved(call, { asset: method.asset.asset, method: method.name })
        : [];
    return {
      items: saved.map(({ id, verified, info }) => ({
        address_id: id,
        method_id: methodIdOf(method),
        name: id,
        verified,
        address_details: method.network
          ? { crypto: { ...info, address: info.address ?? '' } }
          : { fiat: info },
      })),
    };
  }),
];
