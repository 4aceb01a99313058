/*
 * Answers questions about what the customer holds: the overview with its chart, the full list and
 * the risk. Each plan reads the holdings afresh through readHoldings, which values them in the
 * customer's currency and sorts them, so the first one is the largest. An account without assets
 * of positive value gets the same short answer from all three. The chart takes its past from the
 * stored history and its present from the total just read.
 */
import { getBalanceReturn, parseHistoricalBalancesData } from '@frontend/portfolio-sdk/chartData';
import { Decimal } from 'decimal.js';
import { requireAsset } from '../../market/prices';
import { accountValueOf, readDetail, readHistory, totalOf } from '../../portfolio/valuation';
import type { Turn } from '../Turn';
import { toMoney, toSentence } from './labels';

const DAY_MS = 86_400_000;
const CHART_DAYS = 30;
/**
 * Thirty daily steps have 31 ends, so this goes together with CHART_DAYS.
 */
const CHART_POINTS = 31;

/** The customer's assets, the largest first, with their shares of the whole. */
function readHoldings({ call: { world, customer } }: Turn) {
  const currency = requireAsset(customer.currency);
  // The cost is the average entry price times the balance, and stays empty where no entry price is
  // known.
  const detail = readDetail(world, customer, currency);
  const assets = detail
    .map(({ asset, cash_value, avg_entry_price, cash_balance }) => ({
      asset,
      value: new Decimal(cash_value),
      cost: avg_entry_price && new Decimal(avg_entry_price).mul(cash_balance),
    }))
    .filter(({ value }) => value.gt(0))
    .sort((one, other) => other.value.cmp(one.value));
  // The total covers the whole account, not just the assets listed. A difference between the two
  // is put down to the futures account, and the shares then don't add up to 100.
  const total = new Decimal(accountValueOf(world, customer, currency));
  const hasFutures = !total.eq(totalOf(detail));
  return {
    currency,
    total,
    /** Where all of it lies. */
    places: `${assets.length} assets${hasFutures ? ' and your futures account' : ''}`,
    holdings: assets.map(({ asset, value, cost }) => {
      // Without a cost, or with a cost of zero, there is no gain to state and the label is left
      // out, which also avoids dividing by zero. A value of 120 on a cost of 100 gives "+20.0%".
      const gain = cost && !cost.isZero() ? value.div(cost).minus(1).mul(100) : undefined;
      return {
        asset,
        value,
        share: value.div(total).mul(100),
        allocationPercent: value.div(total).mul(100).toDecimalPlaces(2).toNumber(),
        valueLabel: toMoney(currency, value),
        ...(gain && { performanceLabel: `${gain.gte(0) ? '+' : ''}${gain.toFixed(1)}%` }),
      };
    }),
  };
}

type Holdings = ReturnType<typeof readHoldings>;

/**
 * Drops the Decimal fields, which serve calculations here, and leaves the labels and plain numbers
 * for display.
 */
const toRows = ({ holdings }: Holdings) =>
  holdings.map(({ value: _value, share: _share, ...row }) => row);

const sayNothingHeld = async (turn: Turn) => {
  await turn.say(
    'Your account is empty so far. Once you have made a deposit, I can help you invest.',
  );
};

/**
 * Used both to read the history and to parse it, so that the two agree on what the balances are
 * made of.
 */
const CATEGORIES = [
  'spot',
  'earn-locked',
  'equity',
  'multi-futures-cash',
  'multi-futures-unrealized-pnl',
] as const;

/**
 * Takes the total from the holdings already read, so that the chart ends on the same balance as
 * the text beside it.
 */
function readCourse({ call: { world, customer } }: Turn, { currency, total }: Holdings) {
  const historicalBalances = readHistory(world, customer, {
    quote: currency,
    start: world.now() - CHART_DAYS * DAY_MS,
    points: CHART_POINTS,
    categories: CATEGORIES,
    pnlTypes: [],
  });
  return parseHistoricalBalancesData({
    historicalBalances,
    assetCategories: CATEGORIES,
    pnlTypes: [],
    currentBalance: total.toNumber(),
    quote: currency.asset,
  });
}

export async function showPortfolio(turn: Turn): Promise<void> {
  const held = await turn.step('Reading your portfolio', () => readHoldings(turn));
  const { currency, total, places, holdings } = held;
  const [largest] = holdings;
  // Has to come before the text below, which names the largest holding.
  if (!largest) return sayNothingHeld(turn);
  const course = readCourse(turn, held);
  const { amount, fraction = 0 } = getBalanceReturn(course, total);
  const change = new Decimal(amount);
  // The fraction becomes a percentage: 0.0123 is shown as 1.23%.
  const percent = Decimal.mul(fraction, 100);
  // Zero is tested first, so an unchanged balance is flat, though its label still gets a plus.
  const direction = change.isZero() ? 'flat' : change.gt(0) ? 'up' : 'down';
  await turn.say(
    `You hold **${toMoney(currency, total)}** in ${places}. ` +
      `The largest is ${largest.asset}, with ${largest.share.toFixed(0)}% of the whole.`,
  );
  await turn.show('render_portfolio_display', {
    title: 'Your portfolio',
    totalBalanceLabel: toMoney(currency, total),
    chartIntervalLabel: 'Past 30 days',
    chartPoints: course.chartData.map(({ value }) => ({ value: value ?? 0 })),
    changeAmountLabel: `${change.gte(0) ? '+' : ''}${toMoney(currency, change)}`,
    changePercentLabel: `${change.gte(0) ? '+' : ''}${percent.toFixed(2)}%`,
    changeDirection: direction,
    topHoldings: toRows(held).slice(0, 3),
    ctaLabel: 'Show all my holdings',
  });
  // The labels contain words that PLANS knows, "risky" for showRisk and "earn" for
  // recommendEarning.
  turn.suggest({ label: 'How risky is it?' }, { label: 'Where can I earn?' });
}

export async function showHoldings(turn: Turn): Promise<void> {
  const held = await turn.step('Reading your holdings', () => readHoldings(turn));
  if (held.holdings.length === 0) return sayNothingHeld(turn);
  await turn.say('These are your assets, the largest first.');
  await turn.show('render_portfolio_holdings', {
    title: 'Your holdings',
    caption: `${held.places} worth ${toMoney(held.currency, held.total)}`,
    holdings: toRows(held),
  });
  turn.suggest({ label: 'How risky is it?' }, { label: 'Where can I earn?' });
}

export async function showRisk(turn: Turn): Promise<void> {
  const { holdings } = await turn.step('Weighing your holdings', () => readHoldings(turn));
  const [largest] = holdings;
  if (!largest) return sayNothingHeld(turn);
  // A share in percent times a volatility as a fraction gives percentage points: 60% in an asset
  // with 0.03 adds 1.8.
  const moves = holdings.map(({ asset, share }) => share.mul(requireAsset(asset).volatility));
  // Adding up the moves treats the holdings as if they moved together, so spreading over assets
  // that move apart doesn't lower the figure. Decimal.sum needs at least one value, which the
  // check above ensures.
  const dailyMove = Decimal.sum(...moves);
  // The limits belong to the lower level: exactly 2.5 is Medium and exactly 1 is Low.
  const riskLevel = dailyMove.gt(2.5) ? 'High' : dailyMove.gt(1) ? 'Medium' : 'Low';
  const calm = holdings.filter(({ asset }) => requireAsset(asset).volatility < 0.001);
  await turn.say('I looked at what you hold and how much its prices usually move.');
  await turn.show('render_risk_summary', {
    riskLevel,
    summary: `On a usual day your portfolio moves by about ${dailyMove.toFixed(1)}%.`,
    bullets: [
      `${largest.asset} makes up ${largest.share.toFixed(0)}% of it.`,
      calm.length > 0
        ? `${toSentence(calm.map(({ asset }) => asset))} hardly move.`
        : 'Nothing in it keeps a steady price.',
    ],
  });
  turn.suggest({ label: 'Help me build my portfolio' });
}
