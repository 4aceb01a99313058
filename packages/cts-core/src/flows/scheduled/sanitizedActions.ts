/*
 * Turns the backend's scheduled actions into a flatter shape for screens and offers them as lists.
 * `selectSanitized` unwraps the answer, drops what is not a trade or has ended, reshapes the rest
 * and sorts it. `useStitchedScheduledActions` exposes that list, and `useScheduledActions` narrows
 * it by trigger and asset. The type guards and `TRIGGERS` both go by the trigger's type.
 */
import type { AssetReference } from '@frontend/trading-utils';
import {
  isScheduledTrade,
  type ScheduledAction,
  type ScheduledTrigger,
  selectResult,
} from '@frontend/zweb-internal-handlers';
import { useMemo } from 'react';
import type { AnswerOf } from '../../data/dataQuery';
import { defaultRetry } from '../../makeRetry';
import { type getScheduledActions, useGetScheduledActions } from '../../operations';
import { asTradeRequest } from '../../request';
import { fromQuoteAsset } from '../orderForm';

export type ScheduledOrderType = 'recurring' | 'custom' | 'queued';

/** A scheduled action as screens read it. Times are in seconds since the epoch. */
export interface SanitizedScheduledAction<Trigger = ScheduledTrigger>
  extends Pick<ScheduledAction, 'id' | 'status' | 'parent' | 'error' | 'statistics'> {
  type: ScheduledAction['action']['trade_type'];
  trigger: Trigger;
  spendAsset: AssetReference;
  receiveAsset: AssetReference;
  amount: string;
  amountAsset: 'spend' | 'receive';
  paymentData: ScheduledAction['payment_data'];
  parentQuote: ScheduledAction['parent_details'];
  nextOccurrence: number | undefined;
  createdAt: number;
}

/**
 * The nested `action` is taken apart so that its fields sit beside those of the schedule. Asset
 * references change from `class` to `asset_class` on the way, the shape that routes and lists use.
 */
export const sanitizeScheduledAction = ({
  action,
  ...scheduled
}: ScheduledAction): SanitizedScheduledAction => ({
  id: scheduled.id,
  type: action.trade_type,
  status: scheduled.status,
  trigger: scheduled.trigger,
  spendAsset: fromQuoteAsset(action.spend_asset),
  receiveAsset: fromQuoteAsset(action.receive_asset),
  amount: action.amount,
  amountAsset: action.amount_asset,
  paymentData: scheduled.payment_data,
  parent: scheduled.parent,
  parentQuote: scheduled.parent_details,
  nextOccurrence: scheduled.next_occurrence,
  createdAt: scheduled.created_at,
  error: scheduled.error,
  statistics: scheduled.statistics,
});

type TriggerType = ScheduledTrigger['type'];

/**
 * Builds a type guard for one trigger: once `isSanitizedCustomAction` holds, TypeScript knows
 * `trigger` as the `price` kind and no cast is needed.
 */
const isTriggeredBy =
  <Type extends TriggerType>(type: Type) =>
  (
    action: SanitizedScheduledAction,
  ): action is SanitizedScheduledAction<Extract<ScheduledTrigger, { type: Type }>> =>
    action.trigger.type === type;

export const isSanitizedRecurringAction = isTriggeredBy('time');
export const isSanitizedCustomAction = isTriggeredBy('price');
export const isSanitizedQueuedOrderAction = isTriggeredBy('market_open');

/**
 * The trigger types that each filter lets through. `satisfies` checks the entries but keeps the
 * exact keys, from which `ScheduledOrderFilter` is derived; a plain `Record` annotation would
 * widen them to string.
 */
const TRIGGERS = {
  all: ['time', 'price', 'market_open'],
  time: ['time'],
  price: ['price'],
  market_open: ['market_open'],
  time_and_price: ['time', 'price'],
  price_and_market: ['price', 'market_open'],
} satisfies Record<string, TriggerType[]>;

export type ScheduledOrderFilter = keyof typeof TRIGGERS;

/** A backend may go on listing it. */
export const hasEnded = ({ status }: Pick<ScheduledAction, 'status'>) =>
  status === 'completed' || status === 'cancelled';

/**
 * `sort` works in place, but on the new array that `filter` and `map` have made, so the cached
 * answer keeps its order. For `createdAt` values of 100 and 200 the comparison gives 200 - 100,
 * which is positive and puts 200 first.
 */
const selectSanitized = (answer: AnswerOf<typeof getScheduledActions>) =>
  selectResult(answer)
    .actions.filter((action) => isScheduledTrade(action) && !hasEnded(action))
    .map(sanitizeScheduledAction)
    .sort((one, other) => other.createdAt - one.createdAt);

/** The customer's active and paused actions of every kind, the newest first. */
export const useStitchedScheduledActions = ({ enabled = true } = {}) =>
  useGetScheduledActions({
    params: asTradeRequest(),
    options: { enabled, retry: defaultRetry, select: selectSanitized },
  });

export function useScheduledActions(
  {
    orderType = 'all',
    filterByAssetName,
  }: { orderType?: ScheduledOrderFilter; filterByAssetName?: string } = {},
  options?: { enabled?: boolean },
) {
  const query = useStitchedScheduledActions(options);
  const all = query.data;
  const data = useMemo(() => {
    // The annotation widens the element type: on a narrow array such as the one for `price`,
    // `includes` would not accept the other trigger types.
    const wanted: readonly string[] = TRIGGERS[orderType];
    // The asset may stand on either side, so filtering by "BTC" keeps both USD to BTC and BTC to
    // USD. An empty name filters nothing, and without loaded actions the result stays undefined.
    return all?.filter(
      ({ trigger, spendAsset, receiveAsset }) =>
        wanted.includes(trigger.type) &&
        (!filterByAssetName || [spendAsset.asset, receiveAsset.asset].includes(filterByAssetName)),
    );
  }, [all, orderType, filterByAssetName]);
  // `data` tells "not loaded" from "none", while `scheduledSanitizedActions` can be listed without
  // a check. The shared `NONE` keeps the fallback's identity the same between renders.
  return { ...query, data, scheduledSanitizedActions: data ?? NONE };
}

/**
 * It may stand below the hook because the hook reads it only when called, after the module has
 * loaded.
 */
const NONE: readonly SanitizedScheduledAction[] = [];
