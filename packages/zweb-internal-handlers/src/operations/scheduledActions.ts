import { operation, query } from '../operation';
import { selectResult } from '../selectors';
import type { PaymentData, PtlOrder, PtlQuote, QuoteAmount } from './quoteRecords';

export type RecurringInterval = 'day' | 'week' | 'two_weeks' | 'month';

/** Times are in seconds since the epoch. */
export type ScheduledTrigger =
  | { type: 'time'; interval: RecurringInterval; start_time: number }
  | {
      type: 'price';
      /** Of one unit of the order's other asset. */
      target_price: string;
      /** The one of the order's two assets in which the price is written. */
      quote_asset: string;
      condition: 'gte' | 'lte';
    }
  | { type: 'market_open' };

export interface ScheduledActionRequest {
  action: PtlOrder & { type: 'buy' | 'sell' | 'convert' };
  trigger: ScheduledTrigger;
  /** The balance pays where nothing is named. */
  payment_data?: PaymentData;
  /** The buy that a take-profit or stop-loss order belongs to. */
  parent?: { type: 'ptl_quote'; quote_id: string };
}

export interface ScheduledActionStatistics {
  executions: number;
  total_spent: QuoteAmount;
  total_received: QuoteAmount;
  average_price?: QuoteAmount;
}

export interface ScheduledAction extends Omit<ScheduledActionRequest, 'payment_data'> {
  id: string;
  /** Names the request that made or last changed it. */
  request_id?: string;
  /** "active" or "paused" while it is listed; then "completed" or "cancelled". */
  status: string;
  /** A wallet's token is never sent back. */
  payment_data: { funding_type: string; card_id?: string; item_id?: string; account_id?: string };
  parent_details?: PtlQuote;
  created_at: number;
  next_occurrence?: number;
  /** Why its last run failed, such as "balanceMissing" or "missingPaymentMethod". */
  error?: string;
  statistics?: ScheduledActionStatistics;
}

export interface ScheduledOccurrence {
  id: string;
  time: number;
  status: 'successful' | 'failed';
  error?: string;
  /** `ref_id` is that of its transaction. */
  details?: { ref_id: string; spend: QuoteAmount; receive: QuoteAmount };
}

export interface ScheduledActionHistory {
  /** Newest first. */
  occurrences: ScheduledOccurrence[];
  statistics?: ScheduledActionStatistics;
}

export interface ScheduledActionLimits {
  /** How many are active. */
  used_actions: number;
  max_active_actions_per_user: number;
}

export const {
  getScheduledActions,
  getScheduledActionsCacheKeys,
  createGetScheduledActionsQueryOptions,
  useGetScheduledActions,
} = query('getScheduledActions', {
  module: 'scheduledActions',
  method: 'GET',
  route: '/scheduled-actions',
  select: selectResult<{ actions: ScheduledAction[] }>,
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
  select: selectResult<ScheduledAction>,
});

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
  query: [
    'limit',
    'after',
    'include_statistics',
    'include_executed_action_details',
    'preferred_asset_name',
  ],
  select: selectResult<ScheduledActionHistory>,
});

/** A `request_id` that the backend has seen gives the action that it made then. */
export const { createScheduledAction, createScheduledActionCacheKeys } = operation(
  'createScheduledAction',
  {
    module: 'scheduledActions',
    method: 'POST',
    route: '/scheduled-actions',
    body: true,
    select: selectResult<ScheduledAction>,
  },
);

/** A paused action is active again afterwards. */
export const { updateScheduledAction, updateScheduledActionCacheKeys } = operation(
  'updateScheduledAction',
  {
    module: 'scheduledActions',
    method: 'PUT',
    route: '/scheduled-actions/{id}',
    body: true,
    select: selectResult<ScheduledAction>,
  },
);

/** What came of a request whose answer was lost. One that has not arrived by now never counts. */
export const { getScheduledActionRequest, getScheduledActionRequestCacheKeys } = operation(
  'getScheduledActionRequest',
  {
    module: 'scheduledActions',
    method: 'GET',
    route: '/scheduled-actions/requests/{requestId}',
    select: selectResult<{ action?: ScheduledAction }>,
  },
);

export const { cancelScheduledAction, cancelScheduledActionCacheKeys } = operation(
  'cancelScheduledAction',
  {
    module: 'scheduledActions',
    method: 'DELETE',
    route: '/scheduled-actions/{id}',
    select: selectResult<ScheduledAction>,
  },
);
