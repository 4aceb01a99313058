/*
 * Describes in Zod what the agent passes to each tool and what the app answers, and derives the
 * argument types from that. The small pieces at the top are shared between entries, so tightening
 * one affects several tools at once. Leniency is chosen field by field: `optional` and `default`
 * cover only a missing value, while `catch` also replaces one of the wrong type. So `bullets` left
 * out becomes an empty list and `bullets: 'x'` fails the schema, but `side: 5` in a trade preview
 * becomes empty text. `readToolArgs` picks the entry by tool name and parses with it.
 */
import { parseDecimal } from '@frontend/formatting-core';
import { z } from 'zod';
import { toCode } from '../payload';
import { ORVAX_ACTION_OUTCOMES } from './actionOutcomes';
import { ORVAX_ASSET_TICKER_DESCRIPTION } from './defineOrvaxTool';
import { completeList, readWithSchema } from './readWithSchema';

/**
 * `overwrite` changes the value but leaves the schema a string schema. A `transform` would not do
 * here, since Zod can't express one as JSON schema.
 */
const code = z.string().overwrite(toCode);
/**
 * Goes through `toCode` like any other code; only the description for the agent is added.
 */
const asset = code.describe(ORVAX_ASSET_TICKER_DESCRIPTION);
/**
 * Strict, unlike the `side` of a trade preview, which is mere display text: here anything but
 * these two words fails.
 */
const side = z.enum(['buy', 'sell']);
const pair = code.describe('e.g. BTC/USD');
/** Shown as it is. */
const label = z.string().optional();
/** As `label`, for what the agent is asked to give always. Where it doesn't, the text is empty. */
const wanted = z.string().catch('');
/**
 * `parseDecimal` only decides whether the text is accepted. The text itself is passed on
 * unchanged, so no digits are lost to a floating-point number on the way.
 */
const decimal = z
  .string()
  .refine((text) => parseDecimal(text) !== undefined)
  .describe('Decimal text without separators, e.g. 0.01');
/**
 * Both fields are required. Where `moneyOrFigure` is used, the amount may also stand alone: a fee
 * can be `{ amount: '1.5', asset: 'USD' }` or just '1.5', and readers must handle both forms.
 */
const money = z.object({ amount: decimal, asset });
/** A figure alone is in the trade's money. */
const moneyOrFigure = z.union([money, decimal]);
/**
 * Counts in whole percent with both ends allowed: a quarter is 25, while 0.25 is a quarter of one
 * percent. 100 passes, 100.5 fails.
 */
const percentage = z.number().min(0).max(100);

/** All are told where the agent names none. */
const TRADE_INFO_FIELDS = ['paymentMethod', 'paymentLimits'];

/**
 * Spread into both trade receipts, so a field added here appears in each. `total` stays outside
 * because it may be missing in the single receipt but falls back to empty text in the other.
 */
const receipt = {
  status: wanted,
  dateTime: wanted.describe('ISO 8601'),
  accountOwner: label,
  paymentMethod: wanted,
  feeLabel: label,
  feeValue: wanted,
  feeKind: label,
};
/**
 * Spread into the top level of the single receipt, and used as the whole object of each leg in the
 * multi-trade receipt.
 */
const tradedAsset = {
  asset,
  amountAsset: wanted.describe('Amount and ticker, e.g. 0.5 ETH'),
  price: wanted.describe('e.g. 1 ETH = 2,500 USD'),
};
/**
 * Required where the holdings are the point of the card; the portfolio display gives it an empty
 * default instead.
 */
const holdings = z.array(
  z.object({
    asset,
    allocationPercent: percentage.optional(),
    performanceLabel: label,
    valueLabel: label,
  }),
);
/**
 * The earn opportunity extends this with a projection and a strategy id, so new fields reach both
 * earn tools.
 */
const idleAsset = z.object({ asset, idleBalanceLabel: label, aprLabel: label });
/**
 * Serves in both directions: the agent proposes the split in this form, and an approval answers
 * with the split in the same form. A change here therefore alters arguments and result together.
 * At least one entry is needed. A colour must have all six digits: '#1a2B3c' passes, '#fff' fails.
 */
const allocations = completeList(
  z
    .array(
      z.object({
        id: z.string(),
        asset,
        name: wanted,
        percentage,
        color: z
          .string()
          .regex(/^#[0-9a-fA-F]{6}$/)
          .optional(),
        assetClass: label,
      }),
    )
    .min(1),
);

/** What the agent calls each tool with. */
export const toolArgs = {
  render_trade_preview: z.object({
    pair,
    side: wanted,
    amount: wanted.describe('Display text, e.g. $100'),
    estimatedPrice: wanted.describe('Display text, e.g. $65,000'),
  }),
  render_risk_summary: z.object({
    riskLevel: wanted,
    summary: z.string(),
    bullets: z.array(z.string()).default([]),
  }),
  render_execution_receipt: z.object({
    receiptId: wanted,
    statusLabel: z.string(),
    details: z.array(z.object({ label: z.string(), value: z.string() })).default([]),
  }),
  render_trade_receipt: z.object({
    tradeId: label,
    ...tradedAsset,
    assetDisplayName: label,
    assetClass: label,
    headlineAmount: wanted,
    ...receipt,
    total: label,
  }),
  render_multi_trade_receipt: z.object({
    legs: completeList(z.array(z.object(tradedAsset)).min(1)),
    ...receipt,
    total: wanted,
  }),
  render_portfolio_display: z.object({
    title: label,
    totalBalanceLabel: z.string(),
    chartIntervalLabel: label,
    chartPoints: z.array(z.object({ value: z.number() })).default([]),
    changeAmountLabel: label,
    changePercentLabel: label,
    changeDirection: label.describe('up, down or flat'),
    weightedEarnAprLabel: label,
    topHoldings: holdings.default([]),
    ctaLabel: label,
  }),
  render_portfolio_holdings: z.object({ title: label, caption: label, holdings }),
  render_auto_earn_status: z.object({
    title: label,
    status: wanted,
    summary: label,
    eligibleAssets: z.array(idleAsset).optional(),
    asset: asset.optional(),
    idleBalanceLabel: label,
    aprLabel: label,
    ctaLabel: label,
    ctaActionPayload: label.describe('Sent as the customer’s message'),
  }),
  render_earn_opportunity: z.object({
    title: label,
    asset: asset.optional(),
    assets: z
      .array(idleAsset.extend({ yieldProjectionLabel: label, strategyId: label }))
      .optional(),
    strategyId: label,
    strategyName: label,
    strategyType: label,
    idleBalanceLabel: label,
    allocatedBalanceLabel: label,
    aprLabel: label,
    yieldProjectionLabel: label,
    lockupLabel: label,
    recommendationReason: label,
    canAllocate: z.boolean().optional(),
    canDeallocate: z.boolean().optional(),
    ctaLabel: label,
    ctaActionPayload: label,
  }),
  render_portfolio_builder: z.object({
    title: label,
    subtitle: label,
    totalAmount: z.number().min(0).describe('In dollars'),
    allocations,
    selectedAllocationId: label,
    assetsExpanded: z.boolean().optional(),
    swipeText: label,
    swipeProcessingText: label,
    swipeCompleteText: label,
  }),
  link_plaid_ach: z.object({ reason: label, returnContext: label }),
  request_trade_review: z.object({
    reviewId: z.string(),
    title: wanted,
    subtitle: wanted,
    basket: z
      .object({
        amounts: completeList(
          z.array(money).describe('What is spent. The first entry is the whole sum'),
        ).catch([]),
        quotes: z.array(z.object({ asset })).catch([]),
      })
      .catch({ amounts: [], quotes: [] }),
    legs: completeList(
      z.array(
        z.object({
          asset,
          spend: money,
          receive: money,
          unit_price: moneyOrFigure.optional(),
          fee: moneyOrFigure.optional(),
        }),
      ),
    ),
  }),
  ask_question: z.object({
    questionId: label,
    question: z.string(),
    options: z
      .array(
        z.object({
          id: z.string(),
          label: z.string(),
          actionPayload: wanted,
          value: label,
        }),
      )
      .min(1),
  }),
  open_confirm_trade_sheet: z.object({ pair, side, amount: decimal }),
  request_trade_info: z.object({
    side,
    asset,
    amount: decimal.optional(),
    amountAsset: z.enum(['spend', 'receive']).optional(),
    requestedFields: z
      .array(z.string())
      .catch([...TRADE_INFO_FIELDS])
      .describe(TRADE_INFO_FIELDS.join(', ')),
  }),
};

/**
 * The type after parsing, not what the agent sends: `bullets` is a plain `string[]` here, as its
 * default has already been filled in.
 */
export type ToolArgs<Name extends keyof typeof toolArgs> = z.infer<(typeof toolArgs)[Name]>;

/** The arguments in their form, with defaults and without what the app doesn't know. */
export const readToolArgs = <Name extends keyof typeof toolArgs>(name: Name, args: unknown) =>
  readWithSchema(toolArgs[name], args) as ToolArgs<Name> | undefined;

/**
 * The `const` type parameter keeps the literal words, so `outcome('linked', 'failed')` is typed as
 * those two and not as any string. The object can still be extended, as `portfolioBuilder` and
 * `action` do.
 */
const outcome = <const Outcomes extends readonly string[]>(...outcomes: Outcomes) =>
  z.object({ outcome: z.enum(outcomes) });

/** What the app answers. */
export const toolResults = {
  acknowledged: outcome('acknowledged'),
  autoEarn: outcome('acknowledged', ...ORVAX_ACTION_OUTCOMES),
  earnOpportunity: outcome('acknowledged', 'declined'),
  portfolioBuilder: z.union([outcome('approved').extend({ allocations }), outcome('declined')]),
  bankLinking: outcome('linked', 'dismissed', 'failed'),
  tradeReview: outcome('confirm', 'declined'),
  question: z.object({ optionId: z.string() }),
  action: outcome(...ORVAX_ACTION_OUTCOMES).extend({ detail: label }),
};
