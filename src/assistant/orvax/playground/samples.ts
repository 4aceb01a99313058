/*
 * Holds sample arguments by tool name, from which the playground screen builds its tool calls. The
 * trade preview and the trade review come from the mock scenarios, so a change there shows here
 * too.
 */
import type { z } from 'zod';
import { TRADE_PREVIEW_ARGS, TRADE_REVIEW_ARGS } from '../mock/scenarioPlans';
import type { toolArgs } from '../tools/schemas';

/**
 * The input side of the schemas is used, so a sample has the form that arguments have before
 * parsing, and a wrong field fails type checking. The names are optional: a tool without a sample
 * still compiles.
 */
type Samples = { [Name in keyof typeof toolArgs]?: z.input<(typeof toolArgs)[Name]> };

const chartPoints = [52, 51, 54, 53, 57, 56, 60, 63, 61, 66].map((value) => ({ value }));
/**
 * The entries differ in what they leave out: ETH has no performance, DOGE has neither that nor a
 * value and holds 0%. The shares add up to 100, and the two values to the $2,358,024.67 of the
 * portfolio display.
 */
const holdings = [
  {
    asset: 'BTC',
    allocationPercent: 52.35,
    performanceLabel: '+40.2%',
    valueLabel: '$1,234,567.89',
  },
  { asset: 'ETH', allocationPercent: 47.65, valueLabel: '$1,123,456.78' },
  { asset: 'DOGE', allocationPercent: 0 },
];
/**
 * Spread into both trade receipts, whose totals count its fee once: 0.5 ETH at 2,500 is 1,250, and
 * 1.50 more makes 1,251.50; with 0.01 BTC at 65,000 added it is 1,901.50.
 */
const receipt = {
  status: 'Completed',
  dateTime: '2026-03-01T12:30:00Z',
  paymentMethod: 'USD Balance',
  feeLabel: 'Fee',
  feeValue: '1.50 USD',
};

/** One call of each tool, by which its card is drawn. */
export const SAMPLES: Samples = {
  render_portfolio_display: {
    title: 'Your portfolio',
    totalBalanceLabel: '$2,358,024.67',
    chartIntervalLabel: 'Past 30 days',
    chartPoints,
    changeAmountLabel: '+$123,456.78',
    changePercentLabel: '+5.52%',
    changeDirection: 'up',
    weightedEarnAprLabel: '3.4% APR',
    topHoldings: holdings,
    ctaLabel: 'Show all my holdings',
  },
  render_portfolio_holdings: { holdings },
  render_auto_earn_status: {
    status: 'disabled',
    summary: 'Rewards every week, and nothing is locked.',
    eligibleAssets: [
      { asset: 'ETH', idleBalanceLabel: '2.5 ETH', aprLabel: '2.1% APR' },
      { asset: 'SOL', idleBalanceLabel: '14 SOL', aprLabel: '5.8% APR' },
    ],
    ctaLabel: 'Turn on Auto Earn',
  },
  render_earn_opportunity: {
    title: 'Put idle balances to work',
    asset: 'ETH',
    strategyName: 'Ethereum staking',
    idleBalanceLabel: '2.5 ETH',
    aprLabel: '2.1% APR',
    yieldProjectionLabel: '$180.00 a year',
    lockupLabel: '7 days to take it out',
    recommendationReason: 'It lies idle now, and this is the best rate for it.',
  },
  render_trade_preview: TRADE_PREVIEW_ARGS,
  render_risk_summary: {
    riskLevel: 'Medium',
    summary: 'On a usual day your portfolio moves by about 2%.',
    bullets: ['BTC makes up half of it.', 'USDC hardly moves.'],
  },
  render_execution_receipt: {
    receiptId: 'sample',
    statusLabel: 'Completed',
    details: [{ label: 'Price', value: '$65,000' }],
  },
  render_trade_receipt: {
    ...receipt,
    asset: 'ETH',
    amountAsset: '0.5 ETH',
    price: '1 ETH = 2,500 USD',
    headlineAmount: '$1,250.00',
    total: '1,251.50 USD',
  },
  render_multi_trade_receipt: {
    ...receipt,
    legs: [
      { asset: 'BTC', amountAsset: '0.01 BTC', price: '1 BTC = 65,000 USD' },
      { asset: 'ETH', amountAsset: '0.5 ETH', price: '1 ETH = 2,500 USD' },
    ],
    total: '1,901.50 USD',
  },
  request_trade_review: TRADE_REVIEW_ARGS,
  ask_question: {
    question: 'What is your risk tolerance?',
    options: [
      { id: 'low', label: 'Low', actionPayload: 'low' },
      { id: 'high', label: 'High', actionPayload: 'high' },
    ],
  },
  link_plaid_ach: { reason: 'So that you can buy from your bank account.' },
};
