/*
 * Tells the customer what idle balances could earn, either by being put into a strategy or through
 * Auto Earn, which works on assets while they are held. Both listings come from findIdle and
 * differ in the filter that they pass to it. recommendEarning ends in words and moves no balance.
 * The one setting changed here is Auto Earn, in switchAutoEarnOn.
 */
import type { Decimal } from 'decimal.js';
import type { Asset } from '../../../seeds/assets';
import { autoEarnSourcesOf, earnsByItself, switchAutoEarn } from '../../earn/settings';
import { type Strategy, strategiesFor, yearlyRateOf } from '../../earn/strategies';
import { rateOf, requireAsset } from '../../market/prices';
import { availableBalance } from '../../portfolio/positions';
import { mayTrade } from '../../verification/standing';
import type { Turn } from '../Turn';
import { toLabel, toMoney, toSentence } from './labels';
import { readAssets } from './readWish';

const DAY_S = 86_400;

/**
 * One asset with the strategy chosen for it. The rate is a yearly fraction, 0.05 for 5%, and the
 * amount is counted in the asset itself.
 */
interface Idle {
  asset: Asset;
  amount: Decimal;
  strategy: Strategy;
  rate: Decimal;
  /** In the customer's currency. */
  yearly: Decimal;
}

/** What lies idle and could earn, the most rewarding first. */
function findIdle({ call }: Turn, isWanted: (strategy: Strategy) => boolean): Idle[] {
  const { world, customer } = call;
  const currency = requireAsset(customer.currency);
  // Several strategies may take the same asset, so the map keeps the one with the highest rate for
  // each.
  const best = new Map<Asset, Idle>();
  for (const strategy of strategiesFor(customer).filter(isWanted)) {
    const asset = requireAsset(strategy.asset);
    const amount = availableBalance(world, customer, asset);
    const rate = yearlyRateOf(call, strategy);
    const known = best.get(asset);
    // The balance must be above the minimum, not just equal to it, which also drops empty balances
    // where the minimum is zero. On equal rates the strategy found first stays.
    if (amount.lte(strategy.user_min) || known?.rate.gte(rate)) continue;
    // 2 ETH at a rate of 0.03 and a price of 3,000 USD bring 180 USD a year.
    const yearly = amount.mul(rate).mul(rateOf(world, asset, currency));
    best.set(asset, { asset, amount, strategy, rate, yearly });
  }
  // Sorted by yearly yield in one currency, so a large balance at a low rate can come before a
  // small one at a high rate.
  return [...best.values()].sort((one, other) => other.yearly.cmp(one.yearly));
}

const toRate = (rate: Decimal) => `${rate.mul(100).toDecimalPlaces(2)}% APR`;

/**
 * Flex and hybrid strategies are left out of the recommendation; showAutoEarn lists the flex ones
 * while Auto Earn is off.
 */
const isPutIn = ({ lock_type: { type } }: Strategy) => type !== 'flex' && type !== 'hybrid';

/**
 * The period is in seconds: 259,200 gives 3 days. A missing period, or one under half a day,
 * rounds to 0 and counts as no lockup.
 */
function toLockup({ lock_type: { type, unbonding_period = 0 } }: Strategy): string {
  const days = Math.round(Number(unbonding_period) / DAY_S);
  if (type === 'instant' || days === 0) return 'None, take it out at any time';
  return `${days} days to take it out`;
}

export async function recommendEarning(turn: Turn, text: string): Promise<void> {
  const idle = await turn.step('Looking for idle balances', () => findIdle(turn, isPutIn));
  const wanted = readAssets(text);
  // Assets named in the message narrow the list. If none of them is idle, the customer sees the
  // best of the rest instead of nothing.
  const named = idle.filter(({ asset }) => wanted.includes(asset));
  const chosen = (named.length > 0 ? named : idle).slice(0, 3);
  const [first] = chosen;
  if (!first) {
    await turn.say('Nothing that you hold could earn more than it does now.');
    return;
  }
  const currency = requireAsset(turn.call.customer.currency);
  const describe = ({ asset, amount, rate, strategy, yearly }: Idle) => ({
    asset: asset.asset,
    idleBalanceLabel: toLabel({ asset, amount }),
    aprLabel: toRate(rate),
    yieldProjectionLabel: `${toMoney(currency, yearly)} a year`,
    strategyId: strategy.id,
  });
  await turn.say(
    `Your ${toSentence(chosen.map(({ asset }) => asset.name))} could earn rewards while you hold on to ${chosen.length > 1 ? 'them' : 'it'}.`,
  );
  // The card's own fields describe the first asset, and the list under assets repeats it together
  // with the others.
  const { outcome } = await turn.ask('render_earn_opportunity', {
    title: 'Put idle balances to work',
    ...describe(first),
    assets: chosen.map(describe),
    strategyName: `${first.asset.name} ${first.strategy.yield_source.type === 'staking' ? 'staking' : 'rewards'}`,
    strategyType: first.strategy.lock_type.type,
    lockupLabel: toLockup(first.strategy),
    recommendationReason: `${toRate(first.rate)} is the best rate for it.`,
    canAllocate: mayTrade(turn.call),
  });
  if (outcome !== 'acknowledged') {
    await turn.say('No problem. Your balances stay as they are.');
    return;
  }
  await turn.say(
    `Great. Choose how much ${chosen.length > 1 ? 'of each' : first.asset.name} you want to put in. ` +
      'I never move your balances by myself.',
  );
}

/**
 * Serves as label and payload of the button. The wording has to match the pattern in PLANS that
 * leads to switchAutoEarnOn, which stands before the broader one for showAutoEarn.
 */
const TURN_ON = 'Turn on Auto Earn';

export async function showAutoEarn(turn: Turn): Promise<void> {
  const sources = autoEarnSourcesOf(turn.call);
  // One source that is switched on is enough to call Auto Earn on.
  const isOn = Object.values(sources).some(Boolean);
  // Each source has its switch: once one is on, only what earns is listed.
  const isListed = (strategy: Strategy) =>
    isOn ? earnsByItself(turn.call, strategy) : strategy.lock_type.type === 'flex';
  const idle = await turn.step('Checking Auto Earn', () => findIdle(turn, isListed));
  await turn.say(
    isOn
      ? 'Auto Earn is on: eligible assets that you hold earn by themselves.'
      : 'Auto Earn is off. With it, eligible assets earn by themselves, and you can trade them at any time.',
  );
  await turn.ask('render_auto_earn_status', {
    title: 'Auto Earn',
    status: isOn ? 'enabled' : 'disabled',
    summary: isOn ? 'Rewards arrive every week.' : 'Rewards every week, and nothing is locked.',
    eligibleAssets: idle.slice(0, 4).map(({ asset, amount, rate }) => ({
      asset: asset.asset,
      idleBalanceLabel: toLabel({ asset, amount }),
      aprLabel: toRate(rate),
    })),
    ...(!isOn && { ctaLabel: TURN_ON, ctaActionPayload: TURN_ON }),
  });
}

export async function switchAutoEarnOn(turn: Turn): Promise<void> {
  const { call } = turn;
  // The sources serve as the list of what can be switched. An empty list means that there is
  // nothing to offer, and otherwise all of them are turned on together.
  const sources = Object.keys(autoEarnSourcesOf(call));
  if (sources.length === 0) {
    await turn.say('Auto Earn isn’t available where you live.');
    return;
  }
  await turn.step('Turning on Auto Earn', () =>
    switchAutoEarn(call, Object.fromEntries(sources.map((source) => [source, true]))),
  );
  await turn.say('Auto Earn is on. Eligible assets that you hold now bring rewards every week.');
}
