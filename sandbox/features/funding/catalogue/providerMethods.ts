/*
 * Describes bank-based funding methods as plain records in one list. Fields that several methods
 * share sit in small objects that are spread first, so an entry can add its own limits and fees or
 * replace a shared field by stating it afterwards. Two fields are functions of the caller:
 * `isOfferedTo` settles who may use a method, and `information` builds its details on demand.
 */
import { METHOD_NAMES } from '@frontend/funding-sdk/constants';
import { requireAsset } from '../../market/prices';
import { linkedBanksOf, MAX_LINKED_BANKS } from '../linkedBanks';
import type { Caller } from '../situations';
import type { FundingMethod } from './method';
import { livesIn, livesInEurope } from './regions';

/**
 * Feeds both the hold on a deposit and the number of days that the customer is told, so that the
 * two cannot drift apart.
 */
const ACH_HOLD_DAYS = 7;

/**
 * Gives one record even when no bank is linked; with two banks, `used` is 2.
 */
function listLinkedBanks(caller: Caller) {
  const banks = linkedBanksOf(caller);
  const miscellaneous = {
    account_limits: { concurrent: { used: banks.length, max: MAX_LINKED_BANKS } },
    dynamic_withdrawal_hold_days: ACH_HOLD_DAYS,
  };
  return [{ plaid_banks_info: banks, miscellaneous }];
}

const LINKED = {
  asset: requireAsset('USD'),
  isOfferedTo: livesIn('US'),
  information: listLinkedBanks,
  sortWeight: 90,
};
/**
 * `as const` keeps the direction a literal type; widened to `string`, it would not fit a method's
 * direction.
 */
const OPEN_BANKING = { direction: 'deposit', minimum: '1', sortWeight: 90 } as const;
const CANADA = { asset: requireAsset('CAD'), isOfferedTo: livesIn('CA') };

/** Banks that are reached through Plaid, Interac, or a bill payment. */
export const PROVIDER_METHODS: readonly FundingMethod[] = [
  {
    ...LINKED,
    direction: 'deposit',
    name: METHOD_NAMES.PLAID_US_DEPOSIT,
    minimum: '1',
    maximum: '25000',
    holdDays: ACH_HOLD_DAYS,
  },
  {
    ...LINKED,
    direction: 'withdraw',
    name: METHOD_NAMES.PLAID_US_WITHDRAWAL_RTP,
    minimum: '5',
    maximum: '10000',
    feePercentage: '1.5',
  },
  {
    ...OPEN_BANKING,
    asset: requireAsset('EUR'),
    name: METHOD_NAMES.BANKING_CIRCLE_PLAID_EU_PLAID,
    // There Ivy makes the same transfer, under the same name.
    isOfferedTo: (caller) => livesInEurope(caller) && !livesIn('NL')(caller),
  },
  {
    ...OPEN_BANKING,
    asset: requireAsset('GBP'),
    name: METHOD_NAMES.BANKING_CIRCLE_PLAID_EU_FPS,
    isOfferedTo: livesIn('GB'),
  },
  {
    ...CANADA,
    direction: 'deposit',
    name: METHOD_NAMES.INTERAC_E_TRANSFER,
    minimum: '5',
    maximum: '10000',
    sortWeight: 90,
  },
  {
    ...CANADA,
    direction: 'withdraw',
    name: METHOD_NAMES.INTERAC_E_TRANSFER,
    minimum: '20',
    maximum: '10000',
    fee: '10',
    sortWeight: 90,
    fields: [
      {
        name: 'email',
        group: 'account',
        required: true,
        validate: { type: 'string-regex', regex: '^[^@\\s]+@[^@\\s]+\\.[^@\\s]+$' },
      },
    ],
  },
  {
    ...CANADA,
    direction: 'deposit',
    name: METHOD_NAMES.BILL_PAY_APAYLO,
    minimum: '10',
    maximum: '25000',
    sortWeight: 60,
    // Both values are strings, which is what the newer address listing keeps.
    information: ({ customer }) => [
      { name_on_account: 'Apaylo Finance', account: customer.accountId.replaceAll(' ', '') },
    ],
  },
];
