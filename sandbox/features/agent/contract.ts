/*
 * Describes the arguments of the app's tools as shapes that serve twice: as types when a call is
 * written, and as values when it is sent. Turn takes the name and arguments of a call by the types
 * at the end, then hands the matching shape to thinOut together with the arguments. A change to an
 * entry therefore affects both what compiles and what goes over the stream.
 */
import { shape, type TypeOf } from '@frontend/zweb-internal-handlers';

/**
 * What the agent calls the app's tools with. It is written down here and not taken from the app,
 * since a real agent knows nothing of how the app reads its calls.
 */
const { boolean, completeList, decimal, list, number, optional, ordered, record, text } = shape;

/**
 * Shared by most of the display texts below. Being optional, any of them may be missing from a
 * call.
 */
const label = optional(text);
const money = record({ amount: decimal, asset: text });
const holding = record({
  asset: text,
  allocationPercent: optional(number),
  performanceLabel: label,
  valueLabel: label,
});
const idleAsset = record({ asset: text, idleBalanceLabel: label, aprLabel: label });
/**
 * A plain object and not a record, so that its fields can be spread into the receipt for one trade
 * and the one for several.
 */
const receipt = {
  status: text,
  dateTime: label,
  accountOwner: label,
  paymentMethod: label,
  feeLabel: label,
  feeValue: label,
  feeKind: label,
  total: label,
};
/**
 * Spread into the single receipt, but wrapped in a record for each leg of the multiple one, so
 * both name a traded asset alike.
 */
const traded = { asset: text, amountAsset: text, price: label };

/**
 * The keys go over the stream as tool names, so they must match what the app knows. The choice
 * between list and completeList matters too, since thinOut is given the shape: legs, allocations
 * and chart points are complete lists, holdings and options plain ones. Turn sends
 * ask_user_questions without an entry here, so its arguments aren't checked against this contract.
 */
export const toolCalls = {
  render_trade_preview: record({ pair: text, side: text, amount: text, estimatedPrice: label }),
  render_risk_summary: record({
    riskLevel: label,
    summary: text,
    bullets: optional(ordered(list(text))),
  }),
  render_trade_receipt: record({
    tradeId: label,
    ...traded,
    assetDisplayName: label,
    assetClass: label,
    headlineAmount: text,
    ...receipt,
  }),
  render_multi_trade_receipt: record({
    legs: ordered(completeList(record(traded))),
    ...receipt,
  }),
  render_portfolio_display: record({
    title: label,
    totalBalanceLabel: text,
    chartIntervalLabel: label,
    chartPoints: optional(ordered(completeList(record({ value: number })))),
    changeAmountLabel: label,
    changePercentLabel: label,
    changeDirection: label,
    topHoldings: optional(ordered(list(holding))),
    ctaLabel: label,
  }),
  render_portfolio_holdings: record({
    title: label,
    caption: label,
    holdings: ordered(list(holding)),
  }),
  render_auto_earn_status: record({
    title: label,
    status: text,
    summary: label,
    eligibleAssets: optional(list(idleAsset)),
    ctaLabel: label,
    ctaActionPayload: label,
  }),
  render_earn_opportunity: record({
    title: label,
    asset: text,
    assets: optional(
      list(
        record({
          asset: text,
          idleBalanceLabel: label,
          aprLabel: label,
          yieldProjectionLabel: label,
          strategyId: label,
        }),
      ),
    ),
    strategyId: label,
    strategyName: label,
    strategyType: label,
    idleBalanceLabel: label,
    aprLabel: label,
    yieldProjectionLabel: label,
    lockupLabel: label,
    recommendationReason: label,
    canAllocate: optional(boolean),
  }),
  render_portfolio_builder: record({
    title: label,
    subtitle: label,
    totalAmount: number,
    allocations: ordered(
      completeList(
        record({
          id: text,
          asset: text,
          name: text,
          percentage: number,
          color: label,
          assetClass: label,
        }),
      ),
    ),
  }),
  link_plaid_ach: record({ reason: label, returnContext: label }),
  request_trade_review: record({
    reviewId: text,
    title: text,
    subtitle: text,
    basket: record({
      amounts: ordered(completeList(money)),
      quotes: ordered(completeList(record({ asset: text }))),
    }),
    legs: ordered(
      completeList(
        record({
          asset: text,
          spend: money,
          receive: money,
          unit_price: optional(money),
          fee: optional(money),
        }),
      ),
    ),
  }),
  ask_question: record({
    questionId: label,
    question: text,
    options: ordered(list(record({ id: text, label: text, actionPayload: text, value: label }))),
  }),
  open_confirm_trade_sheet: record({ pair: text, side: text, amount: decimal }),
  request_trade_info: record({
    side: text,
    asset: text,
    amount: optional(decimal),
    amountAsset: label,
    requestedFields: ordered(completeList(text)),
  }),
};

/**
 * Derived from the keys, so a new entry above can be used with show and ask at once, and a
 * misspelt name doesn't compile.
 */
export type ToolCallName = keyof typeof toolCalls;
/**
 * Ties the arguments to the one tool named: a call of open_confirm_trade_sheet has to bring pair,
 * side and amount.
 */
export type ToolCallArgs<Name extends ToolCallName> = TypeOf<(typeof toolCalls)[Name]>;
