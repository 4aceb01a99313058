/*
 * Collects deposits from PayPal accounts that the customer has linked. initialize asks for
 * approval and returns a client token, link trades that token and a nonce for an account, and
 * deposit then names the account by its id. The links live in the state of the world, where
 * unlinking marks an account as removed but keeps its entry.
 */
import { randomUUID } from 'node:crypto';
import { METHOD_NAMES } from '@frontend/funding-sdk/constants';
import type { PayPalAccount } from '@frontend/zweb-internal-handlers';
import { Refusal } from '../../../core/refusal';
import { worldState } from '../../../core/world';
import { requireAsset } from '../../market/prices';
import { askProvider, isApprovedBy } from '../paymentPage';
import type { Caller } from '../situations';
import type { FundingMethod, Provider } from './method';
import { livesIn, livesInEurope } from './regions';

const MAX_ACCOUNTS = 3;
/**
 * Used both for the method's own hold and for the figure shown in information, so that the two
 * agree.
 */
const HOLD_DAYS = 7;

/** By the nonce that each was linked with: one approval links one account. */
const linksState = worldState(() => new Map<unknown, { owner: string; account: PayPalAccount }>());

/**
 * Filters by owner, as the map holds the links of all customers in the world. Removed accounts
 * drop out here, which also frees their place under MAX_ACCOUNTS.
 */
const accountsOf = ({ world, customer }: Caller) =>
  [...linksState(world).values()]
    .filter(({ owner, account }) => owner === customer.accountId && account.status === 'active')
    .map(({ account }) => account);

const findAccount = (caller: Caller, id: unknown) =>
  accountsOf(caller).find(({ account_id }) => account_id === id);

const provider: Provider = {
  initialize: (call) => ({
    client_token: askProvider(call, {
      title: 'PayPal',
      text: 'Allow Vorlan to collect your deposits from your PayPal account?',
    }).token,
  }),
  link(call, { client_token, nonce_token }) {
    const { world, customer } = call;
    const links = linksState(world);
    // A nonce stays in the map after its account is unlinked, so it can't link a second one.
    if (!isApprovedBy(call, client_token, nonce_token) || links.has(nonce_token))
      throw new Refusal('Invalid arguments', { field: 'nonce_token' });
    if (accountsOf(call).length >= MAX_ACCOUNTS) throw new Refusal('Too many accounts');
    // The number in the name counts all links in the world, removed ones included: after two links
    // the next is 3, even if one was unlinked.
    const account: PayPalAccount = {
      account_id: randomUUID(),
      name: `${customer.email[0]}•••${links.size + 1}@example.com`,
      added_at: new Date(world.now()).toISOString().slice(0, 10),
      account_type: 'PayPalAccount',
      status: 'active',
    };
    links.set(nonce_token, { owner: customer.accountId, account });
    return { account_id: account.account_id };
  },
  unlink(call, { account_id }) {
    const account = findAccount(call, account_id);
    // Changes the stored object in place, so later lookups no longer find it. An unknown id is
    // ignored.
    if (account) account.status = 'removed';
  },
  deposit(call, { payload }) {
    // Finds only active accounts of this customer, so an unlinked one is refused as unknown.
    const account = findAccount(call, payload.account_id);
    if (!account) throw new Refusal('Unknown account');
    if (!payload.device_data) throw new Refusal('Invalid arguments', { field: 'device_data' });
    return { status: 'successful', account: account.name };
  },
};

const payPal = (asset: string, isOfferedTo: FundingMethod['isOfferedTo']): FundingMethod => ({
  direction: 'deposit',
  asset: requireAsset(asset),
  name: METHOD_NAMES.PAYPAL,
  minimum: '5',
  maximum: '2000',
  rolling: { 168: '10000' },
  holdDays: HOLD_DAYS,
  sortWeight: 30,
  isOfferedTo,
  provider,
  // Counts the accounts on each call, so used follows linking and unlinking.
  information(caller) {
    const accounts = accountsOf(caller);
    const concurrent = { used: accounts.length, max: MAX_ACCOUNTS };
    return [
      {
        miscellaneous: {
          accounts,
          account_limits: { concurrent },
          dynamic_withdrawal_hold_days: HOLD_DAYS,
        },
      },
    ];
  },
});

export const PAYPAL_METHODS = [payPal('USD', livesIn('US')), payPal('EUR', livesInEurope)];
