import { isRecord } from '@frontend/guards';
import { operation, query } from '../operation';
import { payload } from '../row';
import { resultOf } from '../selectors';
import type { TypeOf } from '../shape';
import * as shape from '../shape';
import { ptlQuote, quoteAmount, quoteAsset } from './quoteRecords';
import type { PaymentData } from './quoteRequests';

export type RecurringInterval = 'day' | 'week' | 'two_weeks' | 'month';

const timeTrigger = shape.record({
  type: shape.exactly('time'),
  interval: shape.oneOf<RecurringInterval>(),
  start_time: shape.unixSeconds,
});

const priceTrigger = shape.record({
  type: shape.exactly('price'),
  /** Of one unit of the order's other asset. */
  target_price: shape.decimal,
  /** The one of the order's two assets in which the price is written. */
  quote_asset: shape.text,
  condition: shape.oneOf<'gte' | 'lte'>(),
});

const trigger = shape.either(
  timeTrigger,
  shape.either(priceTrigger, shape.record({ type: shape.exactly('market_open') })),
);
export type ScheduledTrigger = TypeOf<typeof trigger>;

const scheduledActionStatistics = shape.record({
  executions: shape.number,
  total_spent: quoteAmount,
  total_received: quoteAmount,
  average_price: shape.optional(quoteAmount),
});
export type ScheduledActionStatistics = TypeOf<typeof scheduledActionStatistics>;

const OUR_KINDS = ['ptl_single_trade', 'bundle_top_up'] as const;

/** Other products repeat things too, and are managed there. */
export const isScheduledTrade = ({ action }: { action?: unknown }) =>
  isRecord(action) && OUR_KINDS.some((kind) => kind === action.type);

const scheduledAction = shape.record({
  id: shape.text,
  /** Some backends list those that have ended, too. */
  status: shape.oneOf<'active' | 'paused' | 'completed' | 'cancelled'>(),
  action: shape.record({
    type: shape.oneOf<(typeof OUR_KINDS)[number]>(),
    trade_type: shape.oneOf<'buy' | 'sell' | 'convert'>(),
    spend_asset: quoteAsset,
    receive_asset: quoteAsset,
    amount: shape.decimal,
    amount_asset: shape.oneOf<'spend' | 'receive'>(),
  }),
  trigger,
  /** Without it, nothing pays for the order any more. A wallet's token is never sent back. */
  payment_data: shape.optional(
    shape.record({
      funding_type: shape.optional(shape.text, 'none'),
      card_id: shape.optional(shape.text, 'none'),
      item_id: shape.optional(shape.text, 'none'),
      account_id: shape.optional(shape.text, 'none'),
    }),
    'none',
    {},
  ),
  /** The buy that a take-profit or stop-loss order belongs to. */
  parent: shape.optional(shape.record({ type: shape.oneOf<'ptl_quote'>(), quote_id: shape.text })),
  parent_details: shape.optional(ptlQuote),
  created_at: shape.unixSeconds,
  next_occurrence: shape.optional(shape.unixSeconds),
  /** Why its last run failed, such as "balanceMissing" or "missingPaymentMethod". */
  error: shape.optional(shape.text),
  statistics: shape.optional(scheduledActionStatistics),
});
export type ScheduledAction = TypeOf<typeof scheduledAction>;

const scheduledOccurrence = shape.record({
  id: shape.text,
  time: shape.unixSeconds,
  status: shape.oneOf<'successful' | 'failed'>(),
  error: shape.optional(shape.text),
  /** `ref_id` is that of its transaction. */
  details: shape.optional(
    shape.record({ ref_id: shape.text, spend: quoteAmount, receive: quoteAmount }),
    'none',
  ),
});
export type ScheduledOccurrence = TypeOf<typeof scheduledOccurrence>;

const scheduledActionHistory = shape.record({
  /** Newest first: the last one of a page tells where the next page begins. */
  occurrences: shape.ordered(shape.list(scheduledOccurrence)),
  statistics: shape.optional(scheduledActionStatistics),
});
export type ScheduledActionHistory = TypeOf<typeof scheduledActionHistory>;

const scheduledActionLimits = shape.record({
  /** How many are active. */
  used_actions: shape.numeric,
  max_active_actions_per_user: shape.numeric,
});

type Action = ScheduledAction['action'];

export interface ScheduledActionRequest extends Pick<ScheduledAction, 'trigger' | 'parent'> {
  /** Its `type` is the way of the trade; the backend tells the kind of action from the assets. */
  action: Omit<Action, 'trade_type' | 'type'> & { type: Action['trade_type'] };
  /** The balance pays where nothing is named. */
  payment_data?: PaymentData;
}

type Saved = ScheduledActionRequest & { request_id: string };

export const {
  getScheduledActions,
  getScheduledActionsCacheKeys,
  createGetScheduledActionsQueryOptions,
  useGetScheduledActions,
} = query('getScheduledActions', {
  module: 'scheduledActions',
  method: 'GET',
  route: '/scheduled-actions',
  select: resultOf(shape.record({ actions: shape.list(scheduledAction, isScheduledTrade) })),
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
  select: resultOf(scheduledAction),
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
  select: resultOf(scheduledActionLimits),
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
  select: resultOf(scheduledActionHistory),
});

/** A `request_id` that the backend has seen gives the action that it made then. */
export const { createScheduledAction, createScheduledActionCacheKeys } = operation(
  'createScheduledAction',
  {
    module: 'scheduledActions',
    method: 'POST',
    route: '/scheduled-actions',
    body: payload<Saved>(),
    select: resultOf(scheduledAction),
  },
);

/** A paused action is active again afterwards. */
export const { updateScheduledAction, updateScheduledActionCacheKeys } = operation(
  'updateScheduledAction',
  {
    module: 'scheduledActions',
    method: 'PUT',
    route: '/scheduled-actions/{id}',
    body: payload<Saved>(),
    select: resultOf(scheduledAction),
  },
);

/** What came of a request whose answer was lost. One that has not arrived by now never counts. */
export const { getScheduledActionRequest, getScheduledActionRequestCacheKeys } = operation(
  'getScheduledActionRequest',
  {
    module: 'scheduledActions',
    method: 'GET',
    route: '/scheduled-actions/requests/{requestId}',
    select: resultOf(shape.record({ action: shape.optional(scheduledAction, 'none') })),
  },
);

export const { cancelScheduledAction, cancelScheduledActionCacheKeys } = operation(
  'cancelScheduledAction',
  {
    module: 'scheduledActions',
    method: 'DELETE',
    route: '/scheduled-actions/{id}',
    select: resultOf(scheduledAction),
  },
);
