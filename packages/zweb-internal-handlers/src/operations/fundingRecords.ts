import type { Shape, TypeOf } from '../shape';
import * as shape from '../shape';

const text = shape.optional(shape.text);
const flag = shape.optional(shape.boolean);
const figure = shape.optional(shape.numeric);

/** Without it, there is none: no memo is needed, say, or no bank code. */
const textIfAny = shape.optional(shape.text, 'none');
const flagIfAny = shape.optional(shape.boolean, 'none');
/** The older records write an empty text where there is no such figure. */
const figureIfAny = shape.optional(shape.numeric, 'none');
const charge = shape.optional(shape.charge, 'none');

export const networkInfo = shape.record({
  id: text,
  name: shape.text,
  /** As the customer reads it: "About 30 minutes". */
  confirmation_time: text,
  confirmations: shape.optional(shape.number),
  /** "eip155:1" */
  caip2_id: text,
  contract_address: text,
});
export type FundingNetworkInfo = TypeOf<typeof networkInfo>;

const methodField = shape.record({
  name: shape.text,
  required: flagIfAny,
  default_value: text,
  /** Its step in a form that asks field by field. */
  group: text,
  validate: shape.optional(
    shape.record({
      /** "digits", "string", "string-regex", "select", "crypto-address", "bankaccount-or-IBAN". */
      type: shape.text,
      regex: text,
      min_length: shape.optional(shape.number),
      max_length: shape.optional(shape.number),
      options: shape.optional(
        shape.completeList(shape.record({ value: shape.text, label: shape.text })),
        'none',
      ),
    }),
    'none',
  ),
});
/** One input of the form for a new withdrawal address. */
export type FundingMethodField = TypeOf<typeof methodField>;

const plaidBankAccount = shape.record({
  account_id: shape.text,
  account_name: text,
  /** Its last digits. */
  account_number: text,
  full_name: text,
  rtp_capable: flag,
});
export type PlaidBankAccount = TypeOf<typeof plaidBankAccount>;

const plaidBankInfo = shape.record({
  item_id: shape.text,
  institution_id: text,
  institution_name: shape.text,
  /** "active", or "needs_update" when the link must be renewed. */
  status: textIfAny,
  accounts: shape.list(plaidBankAccount),
});
export type PlaidBankInfo = TypeOf<typeof plaidBankInfo>;

const payPalAccount = shape.record({
  account_id: shape.text,
  /** A masked e-mail address. */
  name: shape.text,
  added_at: text,
  account_type: text,
  /** "active" while money can be taken from it. */
  status: shape.text,
});
export type PayPalAccount = TypeOf<typeof payPalAccount>;

const accountLimit = shape.optional(shape.record({ used: shape.number, max: shape.number }));
const accountLimits = shape.optional(
  shape.record({ concurrent: accountLimit, rolling: accountLimit }),
);
export type FundingAccountLimits = NonNullable<TypeOf<typeof accountLimits>>;

const miscellaneousFields = {
  accounts: shape.optional(shape.list(payPalAccount), 'none'),
  accountLimits,
  account_limits: accountLimits,
  effective_date_estimate: text,
  dynamic_withdrawal_hold_days: shape.optional(shape.number),
  /** Of a phone wallet, which otherwise takes debit cards only. */
  allow_credit_cards: flag,
};
const miscellaneous = shape.record(miscellaneousFields);
export type FundingMethodMiscellaneous = TypeOf<typeof miscellaneous>;

const linkedBanks = shape.list(plaidBankInfo);

const bankDetailFields = {
  name_on_account: textIfAny,
  /** Of the account's holder. */
  address: textIfAny,
  bank: textIfAny,
  bank_address: textIfAny,
  account: textIfAny,
  routing: textIfAny,
  iban: textIfAny,
  bic: textIfAny,
  swift: textIfAny,
  sort_code: textIfAny,
  bsb: textIfAny,
  transit: textIfAny,
  /** Where there is one, a transfer without it is not found again. */
  reference: textIfAny,
};
const bankDetails = shape.record(bankDetailFields);
/** Where a bank transfer goes. */
export type FundingBankDetails = TypeOf<typeof bankDetails>;

const information = shape.record({
  ...bankDetailFields,
  is_new: flag,
  memo: textIfAny,
  tag: textIfAny,
  url: text,
  miscellaneous: shape.optional(miscellaneous, 'none'),
  plaid_banks_info: shape.optional(linkedBanks, 'none'),
});
export type FundingMethodInformation = TypeOf<typeof information>;

/** A number, or numbers by country with a fallback whose key begins with "!". */
const sortWeight = shape.either(shape.number, shape.table(shape.number));
export type FundingSortWeight = TypeOf<typeof sortWeight>;

const dynamicLimits = shape.list(
  shape.record({
    /** "amount" is in the asset itself, "equiv_amount" in US dollars. */
    limit_type: shape.text,
    description: text,
    /** By the period's length in seconds. */
    limits: shape.optional(
      shape.table(shape.record({ maximum: figureIfAny, remaining: figure, used: figure })),
      'none',
    ),
  }),
);
export type FundingDynamicLimit = TypeOf<typeof dynamicLimits>[number];

const methodLimits = shape.record({
  asset: text,
  minimum: figureIfAny,
  maximum: figureIfAny,
  /** A period of 0 hours is the limit of one transaction. */
  rolling: shape.optional(
    shape.completeList(
      shape.record({ max: shape.numeric, used: figure, period_hours: shape.number }),
    ),
    'none',
  ),
});
export type FundingMethodLimits = TypeOf<typeof methodLimits>;

const beneficiary = shape.optional(
  shape.record({
    threshold: shape.optional(shape.either(shape.numeric, shape.record({ amount: shape.numeric }))),
  }),
);

/** What both generations of the API say in the same place. */
const methodFields = {
  name: shape.text,
  name_display: text,
  type_name: text,
  type: text,
  limits: shape.optional(methodLimits, 'free'),
  sort_weight: shape.optional(sortWeight),
  needs_activation: flagIfAny,
  /** "pending" while the method is being activated. */
  activation_status: textIfAny,
  /** Whether an amount that is entered holds the fee already. */
  fee_included: flagIfAny,
  /** The banks that it serves, where it serves only some. */
  bank_codes: shape.optional(
    shape.list(shape.record({ code: shape.text, name: shape.text })),
    'none',
  ),
};

const addressFormFields = {
  /** In the order in which they are asked. */
  fields: shape.optional(shape.ordered(shape.completeList(methodField)), 'none'),
  address_verification_method: textIfAny,
  beneficiary,
};

const methodV0Fields = {
  ...methodFields,
  ...addressFormFields,
  id: text,
  /** A record without one is of no asset that the app could offer. */
  asset: textIfAny,
  asset_class: text,
  type_id: textIfAny,
  direct_funding: flag,
  fee: charge,
  fee_percentage: charge,
  fee_max: charge,
  /** Where it is there, even empty, it takes the place of `min_fee`. */
  fee_min: shape.optional(shape.either(shape.charge, shape.exactly('')), 'free'),
  min_fee: charge,
  /** "fee_holiday" takes its discount off the first deposit's fee. */
  modifiers: shape.optional(
    shape.list(
      shape.record({ type: shape.text, discount: figureIfAny }),
      ({ type }) => type === 'fee_holiday',
    ),
    'none',
  ),
  network_id: text,
  withdrawal_network_info: shape.optional(networkInfo, 'none'),
  /** Of a network: its addresses. Otherwise the first entry holds the bank's details, or linked accounts. */
  information: shape.optional(shape.ordered(shape.completeList(information)), 'none'),
  allow_new_funding_id: figure,
  max_funding_ids: figure,
  supports_virtual_accounts: flag,
  fsg_enrichment: shape.optional(
    shape.either(linkedBanks, shape.record({ bank_accounts: shape.optional(linkedBanks, 'none') })),
    'none',
  ),
  funding_limits: shape.optional(dynamicLimits, 'none'),
};

export const withdrawalMethodV0 = shape.record({
  ...methodV0Fields,
  deposit_network_info: shape.optional(shape.nullable(networkInfo), 'none'),
});
/** Of either direction; `isDepositMethod` of the funding SDK tells which. */
export type FundingMethodV0 = TypeOf<typeof withdrawalMethodV0>;

export const depositMethodV0: Shape<FundingMethodV0> = shape.record({
  ...methodV0Fields,
  // Its being there is what tells a deposit's record, so one that isn't on a network has it too.
  deposit_network_info: shape.optional(shape.nullable(networkInfo), 'none', null),
});

export const methodV1 = shape.record({
  /** The customer's linked banks, or those beside what an information entry of the older API says. */
  fsg_enrichment: shape.optional(
    shape.either(
      linkedBanks,
      shape.record({ ...miscellaneousFields, bank_accounts: shape.optional(linkedBanks, 'none') }),
    ),
    'none',
  ),
  ...methodFields,
  method_id: shape.text,
  asset: shape.record({ name: shape.text, class: text }),
  fee: shape.optional(shape.record({ amount: shape.optional(shape.charge, 'free') }), 'free'),
  network: shape.optional(networkInfo, 'none'),
  withdrawal: shape.optional(shape.record(addressFormFields), 'none'),
});
export type FundingMethodV1 = TypeOf<typeof methodV1>;

/** What is left in each period, in the asset. What is missing has no limit. */
export const fundingLimits = shape.record({
  daily: figureIfAny,
  weekly: figureIfAny,
  monthly: figureIfAny,
  lifetime: figureIfAny,
  /** The most that can be moved now. Of a withdrawal, `balance` is what is free before any limit or hold. */
  limit: shape.optional(shape.record({ limit: shape.decimal, balance: figure }), 'none'),
  funding_limits: shape.optional(dynamicLimits, 'none'),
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
  expire_time: textIfAny,
  memo: textIfAny,
  tag: textIfAny,
});
export type DepositAddress = TypeOf<typeof depositAddress>;

/** The values of a method's `fields`: `address` and `tag`, or `iban` and `bic`. */
const addressDetails: Shape<Partial<Record<string, string>>> = shape.table(
  shape.optional(shape.text),
);

/** What both generations of the API tell of a saved address alike. The screens read a `FundingSDKAddress`. */
const savedAddressFields = {
  /** False until the link in the e-mail has been followed. */
  verified: flagIfAny,
};

export const withdrawalAddress = shape.record({
  ...savedAddressFields,
  /** The name that the customer gave it. */
  id: shape.text,
  asset: shape.text,
  method: shape.text,
  network: text,
  /** In an organization: what it still waits for. The member's own e-mail comes first. */
  approval_request: shape.optional(
    shape.record({ status: shape.oneOf<'pending_email' | 'pending_approval'>() }),
    'none',
  ),
  info: addressDetails,
});
export type WithdrawalAddress = TypeOf<typeof withdrawalAddress>;

export const addressV1 = shape.record({
  ...savedAddressFields,
  address_id: shape.text,
  method_id: text,
  /** Of a withdrawal address: what the customer called it, and its `id` in the older API. */
  name: textIfAny,
  is_new: flag,
  address_details: shape.record({
    crypto: shape.optional(
      shape.record({ address: shape.text, tag: textIfAny, memo: textIfAny }),
      'none',
    ),
    fiat: shape.optional(addressDetails, 'none'),
  }),
});
export type FundingAddressV1 = TypeOf<typeof addressV1>;

export const fundingStatus = shape.record({
  /** Of a deposit that the customer has yet to approve at a provider. */
  payment_url: textIfAny,
  /** The provider's own: cash is handed out against it. */
  funding_reference: textIfAny,
  /** The id of the transaction in the history. */
  id: textIfAny,
  /** "Success" and "Failure" are final. */
  status: shape.text,
  amount: shape.optional(shape.decimal, 'none'),
  fee: shape.optional(shape.decimal),
  asset: text,
  asset_class: text,
  /** Of a deposit that was converted on its way: what reaches the balance. */
  credited: shape.optional(shape.record({ asset: shape.text, amount: shape.decimal }), 'none'),
  method: text,
  /** The id that the app sent with it, by which it is found again. */
  request_id: textIfAny,
  /** A deposit has the first, a withdrawal the second. */
  created_time: shape.optional(shape.unixSeconds),
  request_time: shape.optional(shape.unixSeconds),
});
export type FundingStatusEntry = TypeOf<typeof fundingStatus>;

/** What a request to move money is answered with. What it doesn't tell, the list of statuses does. */
export const acceptedTransfer: Shape<FundingStatusEntry | undefined> =
  shape.optional(fundingStatus);

export const satoshiTestInfo = shape.record({
  expires_at: text,
  asset: shape.text,
  asset_class: text,
  network: shape.text,
  /** What has to arrive, in the asset. */
  amount: shape.optional(shape.decimal),
  deposit_address: shape.record({ address: shape.text, memo: textIfAny, tag: textIfAny }),
});
export type SatoshiTestInfo = TypeOf<typeof satoshiTestInfo>;

const verificationMethod = shape.oneOf<'satoshi_test' | 'self_attestation' | 'digital_signature'>();
const travelRuleVerificationMethod = shape.either(
  shape.record({
    method: verificationMethod,
    /** Of a satoshi test that has been started. */
    payload: shape.optional(satoshiTestInfo, 'none'),
  }),
  // What the others carry is not read.
  shape.refined(
    shape.record({
      method: verificationMethod,
      payload: shape.optional(shape.unchecked<undefined>()),
    }),
    ({ method }) => method !== 'satoshi_test',
  ),
);
export type TravelRuleVerificationMethod = TypeOf<typeof travelRuleVerificationMethod>;

export const travelRuleEligibility = shape.record({
  /** True while the address has still to be verified. */
  is_eligible: shape.boolean,
  /** What a proof has to name. */
  user_address: textIfAny,
  verification_methods: shape.optional(shape.list(travelRuleVerificationMethod), 'none'),
});
export type TravelRuleEligibilityResult = TypeOf<typeof travelRuleEligibility>;
