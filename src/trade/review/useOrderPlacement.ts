/*
 * Runs the hook for instant orders and the hook for scheduled ones side by side and returns one
 * set of fields, whichever of them is in charge. The request reaches only one of the two quote
 * sources, chosen by `trigger`. `place` submits to the side that `trigger` names, while
 * `checkAgain` resumes the side that `isScheduled` names. Both outcomes are converted to the same
 * `Placed` shape, so a caller reads one kind of result.
 */
import {
  flows,
  type PaymentData,
  type TradeOutcome,
  toTradeOutcome,
  useProspectiveQuote,
  useSaveScheduledOrder,
} from '@frontend/cts-core';
import type { QuoteConfirmations } from '@frontend/zweb-internal-handlers';
import { useGetAssetInfoMap } from '../../markets';
import type { FinishedTrade } from '../success/TradeSuccessParams';
import { atTargetPrice, toFinishedTrade } from './orderPlan';
import type { ReviewedOrder } from './useReviewedOrder';

const { useInstantOrderExecution } = flows.instant.instantOrderExecution;

/**
 * One face for the two ways in which an order is placed: a firm quote that is executed now, or a
 * scheduled order, whose figures are an estimate.
 */
export function useOrderPlacement(
  { params, order, request, trigger, scheduledOrderType, lacksMethod }: ReviewedOrder,
  { enabled }: { enabled: boolean },
) {
  // While the payment method is lacking, neither a firm quote nor an estimate is requested.
  const canQuote = enabled && !lacksMethod;
  const { quote: firm, execute } = useInstantOrderExecution(request, {
    enabled: canQuote && !trigger,
  });
  const estimate = useProspectiveQuote({
    params: canQuote && trigger ? request : undefined,
    scheduledOrderType,
  });
  const schedule = useSaveScheduledOrder();
  const { data: catalogue } = useGetAssetInfoMap();

  // A market may open or close meanwhile: an order that is under way stays what it is.
  const isOpen = ({ status }: { status: string }) => status !== 'idle' && status !== 'failed';
  // An instant order under way outranks a trigger: with `execute.state` at 'submitting', say, this
  // is false even if `trigger` is set. A scheduled order under way keeps it true after its trigger
  // is gone. Once a state is 'idle' or 'failed', `trigger` alone decides again.
  const isScheduled = !isOpen(execute.state) && (!!trigger || isOpen(schedule.state));
  const quote = isScheduled
    ? estimate.data && atTargetPrice(estimate.data, order, trigger)
    : firm.data;

  type Placed = TradeOutcome<FinishedTrade> | undefined;

  // Passes undefined through and converts any outcome but success with `toTradeOutcome`. The
  // finished trade is built with the `quote` of the render from which `place` or `checkAgain` was
  // taken.
  function fromExecution(outcome: Awaited<ReturnType<typeof execute.resume>>): Placed {
    if (outcome?.status !== 'succeeded') return outcome && toTradeOutcome(outcome);
    const { quoteId: refId, queued_order: queuedOrder } = outcome.result;
    return {
      ...outcome,
      result: toFinishedTrade(params, { quote, refId, queuedOrder }, catalogue),
    };
  }

  function fromSchedule(outcome: Awaited<ReturnType<typeof schedule.resume>>): Placed {
    if (outcome?.status !== 'succeeded') return outcome && toTradeOutcome(outcome);
    return {
      ...outcome,
      result: toFinishedTrade(params, { quote, trigger: outcome.result.trigger }, catalogue),
    };
  }

  async function place(payment: PaymentData, confirmations: QuoteConfirmations): Promise<Placed> {
    if (!trigger) return fromExecution(await execute.submit({ ...payment, ...confirmations }));
    // The id is undefined unless a scheduled order is being edited.
    return fromSchedule(
      await schedule.submit({
        id: params.editingScheduledOrderSession?.action.id,
        action: { ...order, type: params.tradeType },
        trigger,
        parent: params.parent,
        payment_data: payment,
      }),
    );
  }

  return {
    quote,
    query: isScheduled ? estimate : firm,
    isEstimate: isScheduled,
    isExpired: !isScheduled && firm.isExpired,
    state: isScheduled ? schedule.state : execute.state,
    challenge: execute.challenge,
    endChallenge: execute.endChallenge,
    place,
    checkAgain: async () =>
      isScheduled ? fromSchedule(await schedule.resume()) : fromExecution(await execute.resume()),
  };
}

export type OrderPlacement = ReturnType<typeof useOrderPlacement>;
