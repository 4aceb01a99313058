/*
 * Chooses which plan answers a message by trying word patterns from top to bottom. Order matters,
 * since many messages fit several: "What would it cost to buy ETH?" has to reach preview before
 * the pattern for buying. A message that fits none either completes an unfinished request or gets
 * the introduction.
 */
import type { Turn } from '../Turn';
import { buildPortfolio } from './builder';
import { recommendEarning, showAutoEarn, switchAutoEarnOn } from './earn';
import { showHoldings, showPortfolio, showRisk } from './portfolio';
import { introduce, linkBank, openTradeScreen, tellPaymentMethod, tellPrices } from './small';
import { preview, trade } from './trade';

export type Plan = (turn: Turn, text: string) => Promise<void>;

/** Whatever it was that the customer turned down. */
const takeNo: Plan = (turn) =>
  turn.say('All right. Nothing is ever ordered without your approval.');

/** The first that fits a message is played. */
const PLANS: [RegExp, Plan][] = [
  [/^no\b/i, takeNo],
  [/\b(turn|switch) on auto.?earn\b/i, switchAutoEarnOn],
  [/\bauto.?earn\b/i, showAutoEarn],
  [/\b(build|split|invest|diversify)\b/i, buildPortfolio],
  [/\bbank\b/i, linkBank],
  [/\bopen\b.*\b(trade|order)\b/i, openTradeScreen],
  [/\b(pay|payment)\b/i, tellPaymentMethod],
  [/\b(preview|would|cost)\b/i, preview],
  [/\b(buy|sell|convert|swap|exchange|trade)\b/i, trade],
  [/\b(risk|risky|safe)\b/i, showRisk],
  [/\b(holdings?|own|hold)\b/i, showHoldings],
  [/\b(portfolio|balance|worth|doing)\b/i, showPortfolio],
  [/\b(earn|earning|stake|staking|rewards?|yield|idle)\b/i, recommendEarning],
  [/\b(prices?|market)\b/i, tellPrices],
];

/** A message that means nothing by itself may be the rest of the one before. */
export function choosePlan(text: string, unfinishedRequest: string | undefined) {
  const plan = PLANS.find(([words]) => words.test(text))?.[1];
  // A message with a plan of its own drops the unfinished request. Otherwise the two are joined:
  // "Buy bitcoin" followed by "50" is traded as "Buy bitcoin 50".
  if (plan || unfinishedRequest === undefined) return { plan: plan ?? introduce, request: text };
  return { plan: trade, request: `${unfinishedRequest} ${text}` };
}
