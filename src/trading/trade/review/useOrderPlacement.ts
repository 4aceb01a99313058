/*
 * Wires the instant and the scheduled way of placing an order into one object with a quote, a
 * state, `place` and `checkAgain`. Hooks can't be called conditionally, so every variant is
 * mounted on each render, and the `enabled` flags or missing params hold back those that don't
 * apply. A submit or a resume ends in `fromExecution` or `fromSchedule`, which turn a success into
 * a FinishedTrade and pass other outcomes through `toTradeOutcome`.
 */
import {
  findOrderEnd,
  flows,
  type PaymentData,
  type TradeOutcome,
  toTradeOutcome,
  useProspectiveQuote,
  useSaveScheduledOrder,
} from '@frontend/cts-core';
import type { QuoteConfirmations } from '@frontend/zweb-internal-handlers';
import { useGetAssetInfoMap } from '../../../markets/markets';
import { toBundleOrder, toSingleQuote } from '../bundle/bundleOrder';
import { useBundleProspectiveQuote } from '../bundle/useBundleProspectiveQuote';
import type { FinishedTrade } from '../success/TradeSuccessParams';
import { atTargetPrice, isBundleOrder, toFinishedTrade, toSavedTrigger } from './orderPlan';
import type { ReviewedOrder } from './useReviewedOrder';

const { useInstantOrderExecution } = flows.instant.instantOrderExecution;
const { useBundleInstantOrderExecution } = flows.bundle.bundleInstantOrderExecution;

/**
 * The bundle is on the receiving side of a buy and on the spending side otherwise: selling MIX for
 * USD gives the symbol MIX. Any trade type but 'buy' counts as a sell here, and a sell carries no
 * funding type.
 */
const toBundleParams = ({ params, request }: Pick<ReviewedOrder, 'params' | 'request'>) => {
  const isBuy = params.tradeType === 'buy';
  return {
    tradeType: isBuy ? ('buy' as const) : ('sell' as const),
    symbol: (isBuy ? params.receiveAsset : params.spendAsset).asset,
    inputAsset: params.inputAsset,
    amount: params.amount,
    funding_type: isBuy ? request.funding_type : undefined,
  };
};

/** A firm quote that is executed now: for one asset, or for each of a bundle's. */
function useInstantOrder(order: ReviewedOrder, enabled: boolean) {
  const { params, request } = order;
  const isBundle = isBundleOrder(params);
  const bundle = toBundleParams(order);
  const single = useInstantOrderExecution(request, { enabled: enabled && !isBundle });
  const whole = useBundleInstantOrderExecution(toBundleOrder(bundle), {
    enabled: enabled && isBundle,
  });
  const { quote, execute } = isBundle ? whole : single;
  // Stays undefined for a single asset, and for a bundle until its quotes have come. The quote
  // below is built from the parts where there are some, and is the single order's data otherwise.
  const parts = isBundle ? whole.quote.data : undefined;
  return {
    execute,
    firm: quote,
    quote: parts ? toSingleQuote(parts, bundle) : single.quote.data,
    parts,
  };
}

/** What a scheduled order would come to now. */
function useEstimate(order: ReviewedOrder, enabled: boolean) {
  const { params, request, scheduledOrderType } = order;
  const isBundle = isBundleOrder(params);
  const bundle = toBundleParams(order);
  // Held back by undefined params, where the bundle's hook beside it takes an `enabled` flag.
  const single = useProspectiveQuote({
    params: enabled && !isBundle ? request : undefined,
    scheduledOrderType,
  });
  const whole = useBundleProspectiveQuote(bundle, { enabled: enabled && isBundle });
  const parts = isBundle ? whole.data : undefined;
  return {
    query: isBundle ? whole : single,
    quote: parts ? toSingleQuote(parts, bundle, { isEstimate: true }) : single.data,
    parts,
  };
}

/**
 * One face for the two ways in which an order is placed: a firm quote that is executed now, or a
 * scheduled order, whose figures are an estimate.
 */
export function useOrderPlacement(reviewed: ReviewedOrder, { enabled }: { enabled: boolean }) {
  const { params, order, trigger, lacksMethod } = reviewed;
  const canQuote = enabled && !lacksMethod;
  // The trigger decides who asks for figures: without one it is the firm quote, with one the
  // estimate, so the two don't both ask for the same order.
  const { firm, execute, ...quoted } = useInstantOrder(reviewed, canQuote && !trigger);
  const estimate = useEstimate(reviewed, canQuote && trigger !== undefined);
  const schedule = useSaveScheduledOrder();
  const { data: catalogue } = useGetAssetInfoMap();

  // A market may open or close meanwhile: an order that is under way stays what it is.
  const isOpen = ({ status }: { status: string }) => status !== 'idle' && status !== 'failed';
  // If the market closes while an execution is under way, a trigger appears, but the open
  // execution keeps this false. If it opens after a scheduled order was submitted, the trigger
  // goes, and the open schedule keeps this true. An idle or failed state lets the trigger decide
  // again.
  const isScheduled = !isOpen(execute.state) && (!!trigger || isOpen(schedule.state));
  const quote = isScheduled
    ? estimate.quote && atTargetPrice(estimate.quote, order, trigger)
    : quoted.quote;

  // Undefined for a new order. For an edit, its id goes with the submit.
  const edited = params.editingScheduledOrderSession?.action;

  type Placed = TradeOutcome<FinishedTrade> | undefined;

  function fromExecution(outcome: Awaited<ReturnType<typeof execute.resume>>): Placed {
    if (outcome?.status !== 'succeeded') return outcome && toTradeOutcome(outcome);
    const { quoteId: refId, queued_order: queuedOrder } = outcome.result;
    return {
      ...outcome,
      result: toFinishedTrade(params, { quote, refId, queuedOrder }, catalogue),
    };
  }

  async function fromSchedule(
    outcome: Awaited<ReturnType<typeof schedule.resume>>,
  ): Promise<Placed> {
    if (outcome?.status !== 'succeeded') {
      // When saving an edit fails, the order being edited may itself have ended. If such an end is
      // found, it replaces the error of the save. A new order skips the lookup.
      const end = outcome?.status === 'failed' && edited && (await findOrderEnd(edited.id));
      return end ? { status: 'failed', error: end } : outcome && toTradeOutcome(outcome);
    }
    const { trigger: saved, nextOccurrence } = outcome.result;
    const nextRun = edited && nextOccurrence;
    // After a resume the current render may have no trigger any more, so the saved one fills in.
    // `nextRun` is given for edits alone.
    return {
      ...outcome,
      result: toFinishedTrade(params, { quote, trigger: trigger ?? saved, nextRun }, catalogue),
    };
  }

  async function place(payment: PaymentData, confirmations: QuoteConfirmations): Promise<Placed> {
    if (!trigger) return fromExecution(await execute.submit({ ...payment, ...confirmations }));
    return fromSchedule(
      await schedule.submit({
        id: edited?.id,
        action: { ...order, type: params.tradeType },
        trigger: toSavedTrigger(trigger, edited),
        parent: params.parent,
        payment_data: payment,
      }),
    );
  }

  return {
    quote,
    /** Of a bundle's order. */
    parts: isScheduled ? estimate.parts : quoted.parts,
    query: isScheduled ? estimate.query : firm,
    isEstimate: isScheduled,
    isExpired: !isScheduled && firm.isExpired,
    state: isScheduled ? schedule.state : execute.state,
    challenge: execute.challenge,
    endChallenge: execute.endChallenge,
    place,
    // Resumes on the same side that `state` and `quote` are read from.
    checkAgain: async () =>
      isScheduled ? fromSchedule(await schedule.resume()) : fromExecution(await execute.resume()),
  };
}

export type OrderPlacement = ReturnType<typeof useOrderPlacement>;
