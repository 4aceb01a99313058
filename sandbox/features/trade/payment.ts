import type { InstantPayAsset, InstantPayMethod } from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import { Refusal } from '../../core/refusal';
import type { World } from '../../core/world';
import type { Customer } from '../../seeds/customers';
import type { Leg } from '../portfolio/entries';
import { entriesOf } from '../portfolio/ledger';

const CARD_MAXIMUM = '5000';

export interface Payment {
  method: string;
  /** One of the accounts that the customer has stored for the method. */
  accountId?: string;
}

function readQuota(world: World, customer: Customer, method: string) {
  const paid = entriesOf(world, customer)
    .filter(({ fundingType, status }) => fundingType === method && status !== 'failed')
    .flatMap(({ spend }) => (spend ? [spend.amount] : []));
  return { maximum: CARD_MAXIMUM, spent: Decimal.sum(0, ...paid).toFixed() };
}

/** The ways to pay for a trade other than from the balance. */
export function paymentMethodsOf(world: World, customer: Customer): InstantPayMethod[] {
  const { username, country, currency: asset } = customer;
  const bank = {
    asset,
    accounts: [
      {
        account_id: `bank-${username}`,
        institution_id: 'ins_meadow',
        institution_name: 'Meadow Savings',
      },
    ],
  };
  const card: InstantPayAsset = {
    asset,
    accounts: [{ account_id: `card-${username}`, type: 'creditCard' }],
    quota: readQuota(world, customer, 'creditCard'),
  };
  return [
    { method: 'creditCard', disabled: false, add_cards: { enabled: true }, assets: [card] },
    {
      method: 'google',
      disabled: false,
      google_pay_recurring_mid: 'sandbox',
      assets: [{ asset, googlePayMID: 'sandbox', quota: readQuota(world, customer, 'google') }],
    },
    country === 'US'
      ? { method: 'achPlaid', disabled: false, ...bank }
      : { method: 'sepaDirectDebitAdyen', disabled: country !== 'DE', ...bank },
  ];
}

export function checkPayment(
  world: World,
  customer: Customer,
  { method, accountId }: Payment,
  { asset, amount }: Leg,
): void {
  const known = paymentMethodsOf(world, customer).find((candidate) => candidate.method === method);
  const offer = [known, ...(known?.assets ?? [])].find((option) => option?.asset === asset.asset);
  const accounts = offer?.accounts;
  if (
    !known ||
    known.disabled ||
    !offer ||
    (accounts && !accounts.some(({ account_id }) => account_id === accountId))
  ) {
    throw new Refusal('Invalid funding method', { field: method });
  }
  const { quota } = offer as InstantPayAsset;
  if (quota && amount.plus(quota.spent).gt(quota.maximum)) throw new Refusal('Deposits exceeded');
}
