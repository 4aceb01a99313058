/*
 * Lists the bank transfers by which customers pay in or withdraw, one entry for a currency, rail
 * and direction. The deposit helper adds the bank details to be shown, withdrawal takes the bare
 * terms, and bySwift makes a pair of both. The region constants carry the isOfferedTo test and are
 * spread into the terms. The helpers call requireAsset while the module loads, so the assets must
 * be there by then.
 */
import { METHOD_NAMES } from '@frontend/funding-sdk/constants';
import type { FundingBankDetails } from '@frontend/zweb-internal-handlers';
import { requireAsset } from '../../market/prices';
import type { Caller } from '../situations';
import { BANK_FIELDS } from './bankFields';
import type { FundingMethod } from './method';
import { livesIn, livesInEurope, livesOutside } from './regions';

/**
 * What an entry sets for itself. The three omitted keys are the helpers' own arguments; the
 * helpers spread the terms last, so a key allowed here would win over the argument.
 */
type Terms = Omit<FundingMethod, 'direction' | 'asset' | 'name'>;

const HOLDER = {
  name_on_account: 'Corvane Ventures, Inc.',
  address: '400 Granite Street, Cheyenne, WY 82001, United States',
};

const BANKS = {
  us: {
    bank: 'Dart Bank',
    bank_address: '18 Canal Row, Wilmington, DE 19801, United States',
    routing: '123456780',
    account: '8800412907',
  },
  swift: {
    bank: 'Alder Bank',
    bank_address: 'Austrasse 7, 9490 Vaduz, Liechtenstein',
    bic: 'ALDRLI22',
    iban: 'LI21088100002324013AA',
  },
  sepa: {
    bank: 'Banking Circle',
    bank_address: 'Lindenhof 12, 80333 Munich, Germany',
    bic: 'SXPYDEHH',
    iban: 'DE89370400440532013000',
  },
  openPayd: {
    bank: 'OpenPayd',
    bank_address: '9 Quarry Wharf, Valletta, Malta',
    bic: 'CFTEMTM1',
    iban: 'MT84MALT011000012345MTLCAST001S',
  },
  fps: {
    bank: 'Banking Circle',
    bank_address: '24 Pewter Lane, London EC4R 9AT, United Kingdom',
    sort_code: '608382',
    account: '31926819',
  },
  canada: {
    bank: 'Northgate Credit Union',
    bank_address: '77 Harbour Way, Toronto, ON, Canada',
    transit: '00412809',
    account: '5501284',
  },
  australia: {
    bank: 'Fjordal Bank',
    bank_address: '3 Wattle Street, Sydney NSW, Australia',
    bsb: '802985',
    account: '40128833',
  },
} satisfies Record<string, FundingBankDetails>;

/** Into the exchange's own account, where the reference says whose money it is. */
const deposit = (
  asset: string,
  name: string,
  bank: FundingBankDetails,
  terms: Terms,
): FundingMethod => ({
  direction: 'deposit',
  asset: requireAsset(asset),
  name,
  // Made from the caller, as the reference is that customer's accountId. The terms are spread
  // after it, so an entry can bring its own information, as the OpenPayd deposit does through
  // virtualAccount.
  information: ({ customer }: Caller) => [{ ...HOLDER, ...bank, reference: customer.accountId }],
  ...terms,
});

/** An account in the customer's own name, which has to be opened first and needs no reference. */
const virtualAccount = (bank: FundingBankDetails): Partial<Terms> => ({
  needsActivation: true,
  // Replaces the function that deposit would give, so neither HOLDER nor a reference appears. The
  // username ada gives the name "Vorlan for ada".
  information: ({ customer }) => [{ ...bank, name_on_account: `Vorlan for ${customer.username}` }],
  record: () => ({ supports_virtual_accounts: true }),
});

const withdrawal = (asset: string, name: string, terms: Terms): FundingMethod => ({
  direction: 'withdraw',
  asset: requireAsset(asset),
  name,
  ...terms,
});

/**
 * The region constants have this one key, so spreading one changes nothing but who is offered the
 * method.
 */
const US = { isOfferedTo: livesIn('US') };
const EUROPE = { isOfferedTo: livesInEurope };
const UK = { isOfferedTo: livesIn('GB') };
const CANADA = { isOfferedTo: livesIn('CA') };
const AUSTRALIA = { isOfferedTo: livesIn('AU') };
const SWITZERLAND = { isOfferedTo: livesIn('CH', 'LI') };

/**
 * The fee goes to the withdrawal alone: USD with 100 and 13 gives a deposit from 100 without a fee
 * and a withdrawal from 100 with a fee of 13. Without a region, isOfferedTo stays missing, which
 * means everybody. The weight of 10 is below the 40 to 60 of the other bank methods.
 */
const bySwift = (asset: string, minimum: string, fee: string, region?: Partial<Terms>) => [
  deposit(asset, METHOD_NAMES.BANK_TRANSFER_SWIFT, BANKS.swift, {
    minimum,
    sortWeight: 10,
    ...region,
  }),
  withdrawal(asset, METHOD_NAMES.BANK_TRANSFER_SWIFT, {
    minimum,
    fee,
    sortWeight: 10,
    fields: BANK_FIELDS.swift,
    ...region,
  }),
];

/**
 * Francs have an RTGS deposit for CH and LI beside the SWIFT pair, and both deposits show
 * BANKS.swift. The CAD withdrawal charges a percentage instead of a fixed fee: 0.35 percent of
 * 1000 is 3.50.
 */
export const BANK_METHODS: readonly FundingMethod[] = [
  deposit('USD', METHOD_NAMES.FEDWIRE, BANKS.us, { ...US, minimum: '1', sortWeight: 50 }),
  withdrawal('USD', METHOD_NAMES.ACH, {
    ...US,
    minimum: '1',
    rolling: { 24: '25000' },
    sortWeight: 60,
    fields: BANK_FIELDS.ach,
  }),
  withdrawal('USD', METHOD_NAMES.FEDWIRE, {
    ...US,
    minimum: '20',
    fee: '4',
    sortWeight: 50,
    fields: BANK_FIELDS.wire,
  }),
  ...bySwift('USD', '100', '13'),

  deposit('EUR', METHOD_NAMES.BANKING_CIRCLE_SEPA, BANKS.sepa, {
    ...EUROPE,
    minimum: '1',
    sortWeight: 50,
  }),
  deposit('EUR', METHOD_NAMES.OPENPAYD_SEPA, BANKS.openPayd, {
    ...EUROPE,
    ...virtualAccount(BANKS.openPayd),
    minimum: '1',
    maximum: '100000',
    sortWeight: 40,
  }),
  withdrawal('EUR', METHOD_NAMES.BANKING_CIRCLE_SEPA, {
    ...EUROPE,
    minimum: '2',
    fee: '1',
    sortWeight: 50,
    fields: BANK_FIELDS.sepa,
  }),
  ...bySwift('EUR', '100', '5'),

  deposit('GBP', METHOD_NAMES.BANKING_CIRCLE_FPS, BANKS.fps, {
    ...UK,
    minimum: '1',
    sortWeight: 50,
  }),
  withdrawal('GBP', METHOD_NAMES.BANKING_CIRCLE_FPS, {
    ...UK,
    minimum: '5',
    fee: '1.95',
    sortWeight: 50,
    fields: BANK_FIELDS.fps,
  }),
  ...bySwift('GBP', '100', '13'),

  deposit('CAD', 'Northgate (Wire Transfer)', BANKS.canada, {
    ...CANADA,
    minimum: '100',
    sortWeight: 50,
  }),
  withdrawal('CAD', 'Northgate (EFT)', {
    ...CANADA,
    minimum: '50',
    feePercentage: '0.35',
    sortWeight: 50,
    fields: BANK_FIELDS.eft,
  }),

  deposit('AUD', 'Fjordal Bank (Osko)', BANKS.australia, {
    ...AUSTRALIA,
    minimum: '5',
    sortWeight: 50,
  }),
  withdrawal('AUD', 'Fjordal Bank (Osko)', {
    ...AUSTRALIA,
    minimum: '5',
    sortWeight: 50,
    fields: BANK_FIELDS.osko,
  }),

  deposit('CHF', METHOD_NAMES.BANK_TRANSFER_RTGS, BANKS.swift, {
    ...SWITZERLAND,
    minimum: '1',
    sortWeight: 50,
  }),
  ...bySwift('CHF', '100', '8', { isOfferedTo: livesOutside('US') }),
  ...bySwift('JPY', '15000', '1500', { isOfferedTo: livesOutside('US') }),
];
