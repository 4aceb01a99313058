import type { TypeOf } from '../shape';
import * as shape from '../shape';

const text = shape.conditional(shape.text);
const flag = shape.conditional(shape.boolean);
const figure = shape.conditional(shape.numeric);
/** The older records write an empty text where there is no such figure. */
const figureOrBlank = shape.conditional(shape.either(shape.numeric, shape.exactly('')));
const charge = shape.conditional(shape.either(shape.charge, shape.exactly('')));
const trusted = <Type>() => shape.conditional(shape.unchecked<Type>());

export interface FundingNetworkInfo {
  id?: string;
  name: string;
  /** As the customer reads it: "About 30 minutes". */
  confirmation_time?: string | number;
  confirmations?: number;
  /** "eip155:1" */
  caip2_id?: string;
  contract_address?: string;
}

/** One input of the form for a new withdrawal address. */
export interface FundingMethodField {
  name: string;
  required?: boolean;
  default_value?: string;
  /** Its step in a form that asks field by field. */
  group?: string;
  validate?: {
    /** "digits", "string", "string-regex", "select", "crypto-address", "bankaccount-or-IBAN". */
    type: string;
    regex?: string;
    min_length?: number;
    max_length?: number;
    options?: { value: string; label: string }[];
  };
}

const plaidBankAccount = shape.record({
  account_id: shape.text,
  account_name: text,
  /** Its last digits. */
  account_number: text,
  full_name: text,
  rtp_capable: flag,
});
export type PlaidBankAccount = TypeOf<typeof plaidBankAccount>;

export const plaidBankInfo = shape.record({
  item_id: shape.text,
  institution_id: shape.text,
  institution_name: shape.text,
  /** "active", or "needs_update" when the link must be renewed. */
  status: text,
  accounts: shape.list(plaidBankAccount),
});
export type PlaidBankInfo = TypeOf<typeof plaidBankInfo>;

export interface PayPalAccount {
  account_id: string;
  /** A masked e-mail address. */
  name: string;
  added_at: string;
  account_type: 'PayPalAccount';
  status: string;
}

export type FundingAccountLimits = Partial<
  Record<'concurrent' | 'rolling', { used: number; max: number }>
>;

export interface FundingMethodMiscellaneous {
  accounts?: PayPalAccount[];
  accountLimits?: FundingAccountLimits;
  account_limits?: FundingAccountLimits;
  effective_date_estimate?: string;
  dynamic_withdrawal_hold_days?: number;
  /** Of a phone wallet, which otherwise takes debit cards only. */
  allow_credit_cards?: boolean;
}

/** Where a bank transfer goes. */
export interface FundingBankDetails {
  name_on_account?: string;
  /** Of the account's holder. */
  address?: string;
  bank?: string;
  bank_address?: string;
  account?: string;
  routing?: string;
  iban?: string;
  bic?: string;
  swift?: string;
  sort_code?: string;
  bsb?: string;
  transit?: string;
  reference?: string;
}

export interface FundingMethodInformation extends FundingBankDetails {
  is_new?: boolean;
  memo?: string;
  tag?: string;
  url?: string;
  miscellaneous?: FundingMethodMiscellaneous;
  plaid_banks_info?: PlaidBankInfo[];
}

/** A number, or numbers by country with a fallback whose key begins with "!". */
export type FundingSortWeight = number | Record<string, number>;

const dynamicLimits = shape.list(
  shape.record({
    /** "amount" is in the asset itself, "equiv_amount" in US dollars. */
    limit_type: shape.text,
    description: text,
    /** By the period's length in seconds. */
    limits: shape.conditional(
      shape.table(shape.record({ maximum: figure, remaining: figure, used: figure })),
    ),
  }),
);
export type FundingDynamicLimit = TypeOf<typeof dynamicLimits>[number];

const methodLimits = shape.record({
  asset: text,
  minimum: figureOrBlank,
  maximum: figureOrBlank,
  /** A period of 0 hours is the limit of one transaction. */
  rolling: shape.conditional(
    shape.list(shape.record({ max: shape.numeric, used: figure, period_hours: shape.number })),
  ),
});
export type FundingMethodLimits = TypeOf<typeof methodLimits>;

const beneficiary = shape.record({ threshold: figure });

/** What both generations of the API say in the same place. */
const methodFields = {
  name: shape.text,
  name_display: text,
  type_name: text,
  type: text,
  limits: shape.conditional(methodLimits),
  sort_weight: trusted<FundingSortWeight>(),
  needs_activation: flag,
  /** "pending" while the method is being activated. */
  activation_status: text,
  /** Whether an amount that is entered holds the fee already. */
  fee_included: flag,
  /** The banks that it serves, where it serves only some. */
  bank_codes: trusted<{ code: string; name: string }[]>(),
};

export const methodV0 = shape.record({
  ...methodFields,
  id: text,
  asset: text,
  asset_class: text,
  type_id: text,
  direct_funding: flag,
  fee: charge,
  fee_percentage: charge,
  fee_max: charge,
  fee_min: charge,
  min_fee: charge,
  /** "fee_holiday" takes its discount off the first deposit's fee. */
  modifiers: shape.conditional(shape.list(shape.record({ type: shape.text, discount: figure }))),
  network_id: text,
  deposit_network_info: trusted<FundingNetworkInfo>(),
  withdrawal_network_info: trusted<FundingNetworkInfo>(),
  information: trusted<FundingMethodInformation[]>(),
  fields: trusted<FundingMethodField[]>(),
  allow_new_funding_id: figure,
  max_funding_ids: figure,
  supports_virtual_accounts: flag,
  fsg_enrichment: trusted<PlaidBankInfo[] | { bank_accounts?: PlaidBankInfo[] }>(),
  address_verification_method: text,
  beneficiary: shape.conditional(beneficiary),
  funding_limits: shape.conditional(dynamicLimits),
});
export type FundingMethodV0 = TypeOf<typeof methodV0>;

export const methodV1 = shape.record({
  /** The customer's linked banks, or those beside what an information entry of the older API says. */
  fsg_enrichment: trusted<
    PlaidBankInfo[] | (FundingMethodMiscellaneous & { bank_accounts?: PlaidBankInfo[] })
  >(),
  ...methodFields,
  method_id: shape.text,
  asset: shape.record({ name: shape.text, class: text }),
  fee: shape.conditional(shape.record({ amount: shape.amount })),
  network: trusted<FundingNetworkInfo>(),
  withdrawal: shape.conditional(
    shape.record({
      address_verification_method: text,
      beneficiary: shape.conditional(beneficiary),
      fields: trusted<FundingMethodField[]>(),
    }),
  ),
});
export type FundingMethodV1 = TypeOf<typeof methodV1>;

/** What is left in each period, in the asset. */
export const fundingLimits = shape.record({
  daily: figure,
  weekly: figure,
  monthly: figure,
  lifetime: figure,
  /** The most that can be moved now. Of a withdrawal, `balance` is what is free before any limit or hold. */
  limit: shape.conditional(shape.record({ limit: shape.decimal, balance: figure })),
  funding_limits: shape.conditional(dynamicLimits),
});
export type FundingLimitsRecord = TypeOf<typeof fundingLimits>;

/** What an amount costs. `total` is all that moves, and `net` what arrives. */
export const transferFee = shape.record({
  fee: shape.amount,
  net: shape.amount,
  total: shape.amount,
});
export type TransferFee = TypeOf<typeof transferFee>;

export const depositAddress = shape.record({
  address: shape.text,
  method: text,
  /** Nothing has arrived at it yet. */
  is_new: flag,
  /** In seconds since the epoch; none or 0 for an address that lasts. */
  expire_time: trusted<string | number>(),
  memo: text,
  tag: text,
});
export type DepositAddress = TypeOf<typeof depositAddress>;

export const withdrawalAddress = shape.record({
  /** The name that the customer gave it. */
  id: shape.text,
  asset: shape.text,
  method: shape.text,
  network: text,
  /** False until the link in the e-mail has been followed. */
  verified: flag,
  /** In an organization: what it still waits for. The member's own e-mail comes first. */
  approval_request: trusted<{ status: 'pending_email' | 'pending_approval' }>(),
  /** The values of the method's `fields`: `address` and `tag`, or `iban` and `bic`. */
  info: shape.unchecked<Record<string, string | undefined>>(),
});
export type WithdrawalAddress = TypeOf<typeof withdrawalAddress>;

export const addressV1 = shape.record({
  address_id: shape.text,
  method_id: shape.text,
  /** Of a withdrawal address: what the customer called it, and its `id` in the older API. */
  name: text,
  verified: flag,
  is_new: flag,
  address_details: shape.record({
    crypto: shape.conditional(shape.record({ address: shape.text, tag: text, memo: text })),
    fiat: trusted<Record<string, string | undefined>>(),
  }),
});
export type FundingAddressV1 = TypeOf<typeof addressV1>;

export const fundingStatus = shape.record({
  /** Of a deposit that the customer has yet to approve at a provider. */
  payment_url: text,
  /** The provider's own: cash is handed out against it. */
  funding_reference: text,
  /** The id of the transaction in the history. */
  id: text,
  /** "Success" and "Failure" are final. */
  status: shape.text,
  amount: shape.decimal,
  fee: shape.conditional(shape.decimal),
  asset: text,
  asset_class: text,
  /** Of a deposit that was converted on its way: what reaches the balance. */
  credited: shape.conditional(shape.record({ asset: shape.text, amount: shape.decimal })),
  method: text,
  /** The id that the app sent with it. */
  request_id: text,
  /** In seconds since the epoch. A deposit has the first, a withdrawal the second. */
  created_time: shape.conditional(shape.number),
  request_time: shape.conditional(shape.number),
});
export type FundingStatusEntry = TypeOf<typeof fundingStatus>;

export const satoshiTestInfo = shape.record({
  expires_at: text,
  asset: shape.text,
  asset_class: text,
  network: shape.text,
  /** What has to arrive, in the asset. */
  amount: shape.conditional(shape.decimal),
  deposit_address: shape.record({ address: shape.text, memo: text, tag: text }),
});
export type SatoshiTestInfo = TypeOf<typeof satoshiTestInfo>;

const travelRuleVerificationMethod = shape.record({
  method: shape.oneOf<'satoshi_test' | 'self_attestation' | 'digital_signature'>(),
  /** Of a satoshi test that has been started. */
  payload: shape.conditional(satoshiTestInfo),
});
export type TravelRuleVerificationMethod = TypeOf<typeof travelRuleVerificationMethod>;

export const travelRuleEligibility = shape.record({
  /** True while the address has still to be verified. */
  is_eligible: shape.boolean,
  user_address: text,
  verification_methods: shape.conditional(shape.list(travelRuleVerificationMethod)),
});
export type TravelRuleEligibilityResult = TypeOf<typeof travelRuleEligibility>;
