import { operation, query } from '../operation';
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

export interface ProspectiveQuote {
  quote_id: string;
  unit_price: { amount: string };
  spend: unknown;
  receive: unknown;
}

export interface InstantPayAccount {
  account_id: string;
  type?: string;
  institution_id?: string;
  institution_name?: string;
}

export interface InstantPayAsset {
  asset: string;
  accounts?: InstantPayAccount[];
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
  getProspectivePtlQuote,
  getProspectivePtlQuoteCacheKeys,
  createGetProspectivePtlQuoteQueryOptions,
  useGetProspectivePtlQuote,
} = query('getProspectivePtlQuote', {
  module: 'instant',
  method: 'POST',
  route: '/instant/quote/prospective',
  body: true,
  select: selectResult<ProspectiveQuote>,
});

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

export const {
  getScheduledActions,
  getScheduledActionsCacheKeys,
  createGetScheduledActionsQueryOptions,
  useGetScheduledActions,
} = query('getScheduledActions', {
  module: 'scheduledActions',
  method: 'GET',
  route: '/scheduled-actions',
  select: selectResult<unknown>,
});

export const {
  getScheduledAction,
  getScheduledActionCacheKeys,
  createGetScheduledActionQueryOptions,
  useGetScheduledAction,
} = query('getScheduledAction', {
  module: 'scheduledActions',
  method: 'GET',
  route: '/scheduled-actions/{id}',
  query: ['include_parent_details', 'include_statistics', 'preferred_asset_name'],
  select: selectResult<{ action: { type: string } }>,
});

export interface ScheduledActionLimits {
  /** How many are active. */
  used_actions: number;
  max_active_actions_per_user: number;
}

export const {
  getScheduledActionLimits,
  getScheduledActionLimitsCacheKeys,
  createGetScheduledActionLimitsQueryOptions,
  useGetScheduledActionLimits,
} = query('getScheduledActionLimits', {
  module: 'scheduledActions',
  method: 'GET',
  route: '/scheduled-actions/limits',
  select: selectResult<ScheduledActionLimits>,
});

export const {
  getScheduledActionHistory,
  getScheduledActionHistoryCacheKeys,
  createGetScheduledActionHistoryQueryOptions,
  useGetScheduledActionHistory,
} = query('getScheduledActionHistory', {
  module: 'scheduledActions',
  method: 'GET',
  route: '/scheduled-actions/{id}/history',
  query: ['include_executed_action_details', 'preferred_asset_name'],
  select: selectResult<unknown>,
});

/** What one side of a trade may amount to. */
export interface QuoteSideLimits {
  minimum_tradable_amount: string;
  maximum: string;
  /** Number of decimals that an amount may have. */
  precision?: number;
}

export interface QuoteLimits {
  spendLimits: QuoteSideLimits;
  receiveLimits: QuoteSideLimits;
}

/** Over once it is "OrderComplete", "CreditTransferComplete" or "QuoteCancelled". */
export interface QuoteStatus {
  status: string;
}

export const {
  getPtlQuoteLimits,
  getPtlQuoteLimitsCacheKeys,
  createGetPtlQuoteLimitsQueryOptions,
  useGetPtlQuoteLimits,
} = query('getPtlQuoteLimits', {
  module: 'instant',
  method: 'GET',
  route: '/instant/quote/limits',
  query: [
    'spend_asset',
    'receive_asset',
    'display_asset',
    'funding_type',
    'funding_method_id',
    'user_balance',
    'preferred_asset_name',
  ],
  required: true,
  select: selectResult<QuoteLimits>,
});

/** Limits of several assets at once. */
export const { getPtlQuoteLimitsV2, getPtlQuoteLimitsV2CacheKeys } = operation(
  'getPtlQuoteLimitsV2',
  {
    module: 'instant',
    method: 'POST',
    route: '/instant/quote/limits/v2',
    body: true,
    select: selectResult<{ asset_limits: unknown }>,
  },
);

export const {
  getBulkPtlQuoteLimits,
  getBulkPtlQuoteLimitsCacheKeys,
  createGetBulkPtlQuoteLimitsQueryOptions,
  useGetBulkPtlQuoteLimits,
} = query('getBulkPtlQuoteLimits', {
  module: 'instant',
  method: 'POST',
  route: '/instant/quote/bulk/limits',
  body: true,
  select: selectResult<unknown>,
});

/** One quote for turning several assets into another. */
export const { newBulkPtlQuote, newBulkPtlQuoteCacheKeys } = operation('newBulkPtlQuote', {
  module: 'instant',
  method: 'POST',
  route: '/instant/quote/bulk',
  body: true,
  select: selectResult<{ quote_id?: string }>,
});

export const {
  statusPtlQuoteV2,
  statusPtlQuoteV2CacheKeys,
  createStatusPtlQuoteV2QueryOptions,
  useStatusPtlQuoteV2,
} = query('statusPtlQuoteV2', {
  module: 'instant',
  method: 'GET',
  route: '/instant/quote/{quoteId}',
  select: selectResult<QuoteStatus>,
});

export const {
  statusBulkPtlQuote,
  statusBulkPtlQuoteCacheKeys,
  createStatusBulkPtlQuoteQueryOptions,
  useStatusBulkPtlQuote,
} = query('statusBulkPtlQuote', {
  module: 'instant',
  method: 'GET',
  route: '/instant/quote/bulk/{quoteId}',
  select: selectResult<QuoteStatus>,
});
