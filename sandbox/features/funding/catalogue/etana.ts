/*
 * Offers dollar transfers through Etana to customers in Japan: two ways in and one way out. The
 * methods share one asset and one region test through JAPAN, and both deposits name the customer's
 * accountId as the reference.
 */
import { METHOD_NAMES } from '@frontend/funding-sdk/constants';
import { requireAsset } from '../../market/prices';
import { BANK_FIELDS } from './bankFields';
import type { FundingMethod } from './method';
import { livesIn } from './regions';

export const ETANA_PAGE = '/sandbox/etana';

/** Dollars for those whose country has no rail for them. */
const JAPAN = { asset: requireAsset('USD'), isOfferedTo: livesIn('JP') };

/** A custodian: it passes on what it holds for the customer, or opens an account for transfers. */
export const ETANA_METHODS: readonly FundingMethod[] = [
  {
    ...JAPAN,
    direction: 'deposit',
    name: METHOD_NAMES.ETANA_CUSTODY,
    minimum: '150',
    sortWeight: 40,
    // The page's address follows the host that the request came to. A caller without a request
    // gets no url, but still the reference.
    information: ({ customer, request }) => [
      {
        url: request && `${request.protocol}://${request.host}${ETANA_PAGE}`,
        reference: customer.accountId,
      },
    ],
  },
  {
    ...JAPAN,
    direction: 'deposit',
    name: METHOD_NAMES.ETANA_CONNECT,
    minimum: '150',
    sortWeight: 30,
    needsActivation: true,
    // The account is in the custodian's name, so the reference is what ties a transfer to the
    // customer.
    information: ({ customer }) => [
      {
        name_on_account: 'Etana Custody Limited',
        bank: 'Alder Bank',
        bank_address: 'Austrasse 7, 9490 Vaduz, Liechtenstein',
        bic: 'ALDRLI22',
        iban: 'LI4508800023240130045',
        reference: customer.accountId,
      },
    ],
  },
  {
    ...JAPAN,
    direction: 'withdraw',
    name: METHOD_NAMES.ETANA_CONNECT,
    minimum: '150',
    fee: '35',
    sortWeight: 30,
    fields: BANK_FIELDS.wire,
  },
];
