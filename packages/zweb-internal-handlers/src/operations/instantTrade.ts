import { query } from '../operation';
import { selectResult } from '../selectors';

export interface PtlAsset {
  name: string;
  /** Only "tradable" lets the asset take part in an instant trade. */
  status: string;
  decimals: number;
  asset_class?: string;
  /** Assets that this one may not be traded against. */
  disabled_against?: string[];
  conditional_overrides?: {
    other_asset_class: string[];
    status?: string;
    disabled_against?: string[];
  }[];
}

export interface InstantPayAccount {
  account_id: string;
  type?: string;
  /** "needs_update" when the link to the bank must be renewed. */
  status?: string;
  /** Of a bank account. */
  item_id?: string;
  institution_id?: string;
  institution_name?: string;
  /** Its last digits. */
  account_number?: string;
  /** Of a card: "Visa", "Mastercard" and the like. */
  card_type?: string;
  last_four_digits?: string;
  expiration?: { month: number; year: number };
  expired?: boolean;
}

export interface InstantPayAsset {
  asset: string;
  accounts?: InstantPayAccount[];
  /** The buying limit of the last seven days. */
  quota?: { maximum: string; spent: string };
  googlePayMID?: string;
}

export interface InstantPayMethod {
  method: string;
  disabled?: boolean;
  asset?: string;
  accounts?: InstantPayAccount[];
  add_cards?: { enabled: boolean };
  google_pay_recurring_mid?: string;
  assets?: InstantPayAsset[];
}

export const {
  getPtlAssets,
  getPtlAssetsCacheKeys,
  createGetPtlAssetsQueryOptions,
  useGetPtlAssets,
} = query('getPtlAssets', {
  module: 'trades',
  method: 'GET',
  route: '/trades/ptl/assets/list',
  select: selectResult<PtlAsset[]>,
});

export const {
  getPtlFeeDiscounts,
  getPtlFeeDiscountsCacheKeys,
  createGetPtlFeeDiscountsQueryOptions,
  useGetPtlFeeDiscounts,
} = query(
  'getPtlFeeDiscounts',
  {
    module: 'trades',
    method: 'GET',
    route: '/trades/ptl/fee-discounts',
    query: ['fromTime', 'preferred_asset_name'],
    select: selectResult<{ totalFeeDiscount?: string }>,
  },
  'preview',
);

export const {
  getPtlProspectiveFeeDiscounts,
  getPtlProspectiveFeeDiscountsCacheKeys,
  createGetPtlProspectiveFeeDiscountsQueryOptions,
  useGetPtlProspectiveFeeDiscounts,
} = query(
  'getPtlProspectiveFeeDiscounts',
  {
    module: 'trades',
    method: 'GET',
    route: '/trades/ptl/fee-discounts/prospective',
    select: selectResult<unknown>,
  },
  'preview',
);

export const {
  instantMethods,
  instantMethodsCacheKeys,
  createInstantMethodsQueryOptions,
  useInstantMethods,
} = query('instantMethods', {
  module: 'instant',
  method: 'GET',
  route: '/instant/pay',
  query: ['method', 'local_currency', 'account_id', 'preferred_asset_name'],
  select: selectResult<InstantPayMethod[]>,
});
