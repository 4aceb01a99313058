/*
 * Checks the package's rules by calling plain functions, without rendering React or reaching the
 * network. The builders below cast partial records to the full types, so a field that a test
 * doesn't set is absent at run time. By default a strategy and an allocation share the id `s` and
 * the asset ETH and so belong together; tests pass other ids to keep pairs apart. The functions
 * that bring records up to date are given a fixed instant, so their results don't depend on the
 * day of the run.
 */
import type { EarnAllocation, EarnStrategy, PtlAsset } from '@frontend/zweb-internal-handlers';
import { getUnavailableAllocations } from './conversion/useUnavailableHybridAllocations';
import {
  capConvertingAsset,
  getConvertingAssets,
  toHybridConversion,
  vaultAssetsOf,
} from './eligibility/hybridConversions';
import { getMultiAssetStakingValidation } from './eligibility/multiAssetValidation';
import { getAltRewardSummary } from './hooks/useAltRewardAsset';
import { categorizeAssets } from './hooks/useCategorizedAssets';
import { toAllocationsOfNow, toStrategiesOfNow } from './model/asOfNow';
import {
  getEarningAmounts,
  getFirstRelease,
  getHeldAmounts,
  getMaximumDeallocationAmount,
} from './model/pendingStatuses';
import { getStrategyApy } from './model/predicates';
import type { EarnStrategyWithAllocation } from './model/records';
import { type EarnMode, getDerivedEarnMode } from './mutations/earnMode';
import { toPendingAllocations } from './mutations/usePendingAllocations';
import { getNextPayout, getNextPayouts } from './payouts/nextPayouts';
import { calculatePayoutRewards } from './payouts/totalRewards';
import { getAvailableStakingAmount, type StakingBalanceId } from './queries/stakingAmount';
import { type AssetAutoEarn, getAssetAutoEarn } from './views/autoEarn';
import {
  groupByYieldSource,
  groupByYieldSourceAndAsset,
  joinAllocations,
} from './views/joinAllocations';

/**
 * `type` is a shorthand for the lock type. As `details` is spread last, a `lock_type` given there
 * replaces the built one whole.
 */
const strategy = (details: Partial<EarnStrategy> & { type?: string } = {}) =>
  ({
    id: 's',
    asset: 'ETH',
    lock_type: { type: details.type ?? 'bonded' },
    yield_source: { type: 'staking' },
    can_allocate: true,
    can_deallocate: true,
    ...details,
  }) as EarnStrategyWithAllocation;

/**
 * Native and converted are equal, so expected sums can be read off either.
 */
const amount = (native: string) => ({ native, converted: native });

/**
 * A string stands for a plain amount in that state; an object is kept as it is, which lets a test
 * add dated parts under `allocations`.
 */
const allocation = (amounts: object, details: Partial<EarnAllocation> = {}) =>
  ({
    strategy_id: 's',
    native_asset: 'ETH',
    amount_allocated: Object.fromEntries(
      Object.entries(amounts).map(([state, value]) => [
        state,
        typeof value === 'string' ? amount(value) : value,
      ]),
    ),
    ...details,
  }) as EarnAllocation;

// The hybrid lock's 6 wins over the strategy's own 9, and a hybrid lock without a yield gives 0
// instead of falling back to 9. A bonded strategy uses its own 4, and text that is no number gives
// 0.
test('the yield of a vault is that of its lock, whatever else it carries', () => {
  const locked = (apy?: string) => strategy({ lock_type: { type: 'hybrid', apy }, apy: '9' });
  expect(
    [locked('6'), locked(), strategy({ apy: '4' }), strategy({ apy: 'x' })].map(getStrategyApy),
  ).toEqual([6, 0, 4, 0]);
});

test('an asset earns by itself only where its own source is offered and switched on', () => {
  const of = (asset: string, source: string, type = 'flex') =>
    strategy({ asset, type, yield_source: { type: source } } as object);
  const strategies = [
    of('ETH', 'staking', 'bonded'),
    of('ETH', 'staking'),
    of('USDG', 'base_rewards'),
    of('XRP', 'opt_in_rewards'),
    of('USDC', 'defi'),
    of('BTC', 'staking', 'bonded'),
  ];
  // There is no entry for `opt_in_rewards`, so XRP has no switch and gets `none`. USDC gets `none`
  // although `defi` is true, because that source isn't among the switched ones. BTC has just a
  // bonded strategy and DOGE has none.
  const sources = { staking: true, base_rewards: false, defi: true };
  const expected: Record<string, AssetAutoEarn> = {
    ETH: 'earning',
    USDG: 'possible',
    XRP: 'none',
    USDC: 'none',
    BTC: 'none',
    DOGE: 'none',
  };
  for (const [asset, answer] of Object.entries(expected)) {
    expect([asset, getAssetAutoEarn(strategies, sources, asset)]).toEqual([asset, answer]);
  }
  // Until both the strategies and the sources are there the answer is undefined, which callers
  // must keep apart from `none`.
  expect(getAssetAutoEarn(undefined, sources, 'ETH')).toBeUndefined();
  expect(getAssetAutoEarn(strategies, undefined, 'ETH')).toBeUndefined();
});

describe('the amount that can be staked', () => {
  const holding = (total: string, more = {}) => [allocation({ total, ...more })];
  // 2 of the 10 in `main` are held, so 8 can be spent; `flexible` is left out to stand for an
  // unknown balance.
  const balances = { main: '10', hold: '2', bonded: '20' };

  // A cap of 5 less the 4 allocated leaves 1, below the 8 to spend, and a cap of 3 leaves 0 rather
  // than -1. For `bonded` the bound is what the transfer source has free: 6 less 1 unbonding is 5,
  // below the balance of 20.
  test.each<[string, Partial<EarnStrategy>, EarnAllocation[], StakingBalanceId, number]>([
    ['is what the cap leaves room for', { user_cap: '5' }, holding('4'), 'main', 1],
    ['is what is not held', {}, holding('4'), 'main', 8],
    ['is nothing above the cap', { user_cap: '3' }, holding('4'), 'main', 0],
    [
      'is what the source has free',
      { tags: ['transfer_source'] },
      holding('6', { unbonding: '1' }),
      'bonded',
      5,
    ],
    ['is nothing of an unknown balance', {}, [], 'flexible', 0],
  ])('%s', (_name, details, allocations, selectedBalanceId, expected) => {
    const facts = { strategies: [strategy(details)], allocations, balances };
    expect(getAvailableStakingAmount(facts, { selectedStrategyId: 's', selectedBalanceId })).toBe(
      expected,
    );
  });

  // The limit binds hybrid strategies alone: the lesser of 3 and 8 is 3, while a bonded strategy
  // keeps its 8 with the same facts.
  test.each([
    ['hybrid', 3],
    ['bonded', 8],
  ])('of a %s strategy, with a limit of 3 on withdrawals: %d', (type, expected) => {
    const facts = {
      strategies: [strategy({ type } as object)],
      allocations: [],
      balances,
      withdrawalLimit: '3',
      enableWithdrawalLimits: true,
    };
    expect(
      getAvailableStakingAmount(facts, { selectedStrategyId: 's', selectedBalanceId: 'main' }),
    ).toBe(expected);
  });
});

test('what is on its way stands with its dates, the newest first, and can’t be taken out', () => {
  const separate = (native: string, created_at: string) => ({
    ...amount(native),
    created_at,
    expires: '2027',
  });
  // The state's own amount is 3, the sum of the separate parts of 1 and 2 used with it below.
  const inState = (...allocations: object[]) => ({ ...amount('3'), allocations });
  const moving = allocation({
    total: '9',
    bonding: '1',
    unbonding: inState(separate('1', '2026-01-01'), separate('2', '2026-02-01')),
  });
  // Has a pending amount too, so it would show up in the result if the strategy id weren't
  // applied.
  const other = allocation({ total: '1', pending: '1' }, { strategy_id: 'other' });
  expect(toPendingAllocations([moving, other], 's')).toMatchObject([
    { status: 'bonding', amount: { native: '1' } },
    { status: 'unbonding', amount: { native: '2' }, created_at: '2026-02-01', expires_at: '2027' },
    { status: 'unbonding', amount: { native: '1' } },
  ]);
  // Entries without a date come before dated ones, and the dated ones run from newest to oldest
  // across states, not state by state.
  const undated = allocation({
    exit_queue: inState(separate('1', '2026-01-01')),
    pending: '1',
    unbonding: inState(separate('1', '2026-02-01')),
  });
  const dates = toPendingAllocations([undated]).map(({ created_at }) => created_at);
  expect(dates).toEqual([undefined, '2026-02-01', '2026-01-01']);
  expect(toPendingAllocations([allocation({ total: '4' })])).toEqual([]);
  // 9 less 1 bonding and 3 unbonding leaves 5 to take out. The earning amount of 6 equals 9 less
  // the 3 unbonding, so what is bonding still counts there.
  expect(getMaximumDeallocationAmount(moving)).toBe(5);
  expect(getEarningAmounts(moving)).toEqual({ native: 6, converted: 6 });
});

test('what a fixed term holds, or has not bonded yet, can’t be taken out before its day', () => {
  const part = (native: string, expires?: string) => ({ ...amount(native), expires });
  // Of the 9 in total, 4 are held until March and 2 until February, which leaves 3 without a term.
  const term = allocation({
    total: { ...amount('9'), allocations: [part('4', '2026-03-01'), part('2', '2026-02-01')] },
  });
  // Brings the same record to a chosen day. Dates without a time are parsed as UTC, so the time
  // zone of the machine doesn't matter.
  const asOf = (time: string) =>
    toAllocationsOfNow({ items: [term] }, Date.parse(time)).items[0] as EarnAllocation;
  // In January both parts are held, 9 - 4 - 2 = 3; in mid-February the 2 are released, giving 5;
  // in mid-March nothing is held and the full 9 can go.
  expect(
    ['2026-01-15', '2026-02-15', '2026-03-15'].map(asOf).map(getMaximumDeallocationAmount),
  ).toEqual([3, 5, 9]);
  expect(getHeldAmounts(asOf('2026-02-15'))).toMatchObject([
    { status: 'locked', until: '2026-03-01' },
  ]);
  // There is no first release to name here, as 3 can be taken out already.
  expect(getFirstRelease(asOf('2026-01-15'))).toBeUndefined();
  // Nothing is free: 3 less 2 bonding and 1 unbonding is 0. The release is the day the bonding
  // ends, not the earlier day of the unbonding, since that part is leaving anyway.
  const fresh = allocation({
    total: '3',
    bonding: { ...amount('2'), allocations: [part('2', '2026-02-01')] },
    unbonding: { ...amount('1'), allocations: [part('1', '2026-01-20')] },
  });
  expect(getFirstRelease(fresh)).toBe(Date.parse('2026-02-01'));
  expect(getFirstRelease(allocation({ total: '3', bonding: '3' }))).toBeUndefined();
  // What has just been put into a term is on its way there, and held by it already.
  const both = allocation({
    total: { ...amount('9'), allocations: [part('5', '2026-04-01')] },
    pending: { ...amount('5'), allocations: [part('5', '2026-01-01')] },
    deallocating: '4',
  });
  // The pending 5 are the locked 5 seen twice, so they get no entry of their own and their earlier
  // date isn't the release. 9 less 5 locked and 4 deallocating leaves 0.
  expect(getHeldAmounts(both).map(({ status }) => status)).toEqual(['locked', 'deallocating']);
  expect(getFirstRelease(both)).toBe(Date.parse('2026-04-01'));
  expect(getMaximumDeallocationAmount(both)).toBe(0);
});

test('the next payout is told where it brings something', () => {
  const payout = { period_start: '2026-01-01', period_end: '2026-01-08' };
  // Puts the same period on each allocation and reduces the answer to whether there is a payout to
  // tell of.
  const isTold = (amounts: object, rewards: object = {}) =>
    getNextPayout({ allocation: allocation(amounts, { payout: { ...payout, ...rewards } }) }) !==
    undefined;
  const nothing = { accumulated_and_estimated_reward: { native: '0' } };
  const fresh = { total: '2', bonding: '2' };
  const leaving = { total: '2', unbonding: '2' };
  // An amount at rest is told even without reward figures. One that is wholly bonding with an
  // estimate of 0 isn't, nor is one that is wholly unbonding with no reward.
  expect([isTold({ total: '2' }), isTold(fresh, nothing), isTold(leaving)]).toEqual([
    true,
    false,
    false,
  ]);
  // What it has earned is still paid.
  expect(isTold(leaving, { ...nothing, accumulated_reward: { native: '0.1' } })).toBe(true);
});

test('only a promotion that runs now counts', () => {
  // Seen from 1 February, the first has ended and the second hasn't begun. The other three stay:
  // one is running, one has no dates, and one has an end that can't be parsed and so doesn't
  // exclude it.
  const dates = [
    { end_date: '2026-01-01' },
    { start_date: '2026-03-01' },
    { start_date: '2026-01-01', end_date: '2026-03-01' },
    {},
    { end_date: 'soon' },
  ];
  const { items } = toStrategiesOfNow(
    { items: [strategy({ promotions: dates }), strategy()] },
    Date.parse('2026-02-01'),
  );
  // A strategy without promotions keeps `undefined` and isn't given an empty list.
  expect(items.map(({ promotions }) => promotions)).toEqual([dates.slice(2), undefined]);
});

test('allocations are grouped by where the yield comes from, and then by asset', () => {
  const joined = joinAllocations(
    [
      strategy(),
      strategy({ id: 'empty' }),
      strategy({ id: 'second' }),
      strategy({ id: 'vault', type: 'hybrid' } as object),
    ],
    [
      allocation({ total: '2' }),
      allocation({ total: '0' }, { strategy_id: 'empty' }),
      allocation({ total: '1' }, { strategy_id: 'second' }),
      allocation({ total: '1' }, { strategy_id: 'vault' }),
    ],
  );
  // The vault falls out because its lock type isn't in the list, and `empty` because its total is
  // 0. `toMatchObject` still compares array lengths, so either would fail the check if it stayed.
  const groups = groupByYieldSourceAndAsset(groupByYieldSource(joined, ['bonded']));
  // The four sources are there even without allocations, so a reader can index the groups without
  // a check.
  expect(Object.keys(groups)).toEqual(['staking', 'opt_in_rewards', 'base_rewards', 'defi']);
  expect(groups.staking).toMatchObject([
    { asset: 'ETH', allocations: [{ id: 's' }, { id: 'second' }] },
  ]);
  expect(groups.defi).toEqual([]);
});

// The lock type and tags choose the word: bonded gives stake and unstake, the `restaking` tag
// gives restake, hybrid and instant keep the general terms. A mode outside the known ones gives
// undefined.
test.each([
  ['allocate', strategy(), 'stake'],
  ['allocate', strategy({ tags: ['restaking'] }), 'restake'],
  ['allocate', strategy({ type: 'hybrid' } as object), 'allocate'],
  ['deallocate', strategy(), 'unstake'],
  ['deallocate', strategy({ type: 'instant' } as object), 'deallocate'],
  ['other', strategy(), undefined],
])('to %s is called by what it does', (mode, subject, derived) => {
  expect(getDerivedEarnMode(mode as EarnMode, subject)).toBe(derived);
});

test('an amount of several must lie within the bounds of its asset', () => {
  const entry = (asset: string, selectedAmountQuote: number) => ({
    asset,
    selectedAmountQuote,
    minAmountQuote: 10,
    maxAmountQuote: 100,
  });
  // 5 is under the minimum of 10 and 150 over the maximum of 100. B's 0 means that nothing was
  // chosen, so it gets no error although it is below the minimum.
  expect(getMultiAssetStakingValidation([entry('A', 5), entry('B', 0), entry('C', 150)])).toEqual({
    A: 'MINIMUM_ALLOCATION_NOT_MET',
    C: 'MAXIMUM_ALLOCATION_EXCEEDED',
  });
});

describe('the assets that can be turned into that of a vault', () => {
  // A unit is worth 2, so that a mix-up of amount and value shows in the results.
  const held = (asset: string, avail_trade: string) => ({
    asset,
    cash_balance: avail_trade,
    cash_value: '0',
    avail_trade,
    avail_trade_value: String(Number(avail_trade) * 2),
  });
  const listed = (name: string, details = {}) =>
    ({ name, status: 'tradable', decimals: 8, ...details }) as PtlAsset;

  test('are the tradable ones that the customer has, and its own', () => {
    const tradable = [
      listed('USDC', { disabled_against: ['BARRED'] }),
      listed('BTC'),
      listed('BARRED'),
      listed('SOON', { status: 'soon' }),
    ];
    const portfolio = ['BTC', 'BARRED', 'SOON', 'UNKNOWN'].map((asset) => held(asset, '1'));
    // USDC comes first although the portfolio has none, being the vault's own asset. BARRED falls
    // to USDC's `disabled_against`, SOON to its status, UNKNOWN to being unlisted and NONE to its
    // zero balance.
    const found = getConvertingAssets('USDC', [...portfolio, held('NONE', '0')], tradable);
    expect(found.map(({ asset }) => asset)).toEqual(['USDC', 'BTC']);
    // The total of 2 is the value of the one BTC. With USDC alone, of which nothing is held, there
    // is no conversion to offer.
    expect(toHybridConversion('USDC', found)).toMatchObject([
      { asset: 'USDC', totalAvailableQuote: 2 },
    ]);
    expect(toHybridConversion('USDC', found.slice(0, 1))).toEqual([]);
  });

  test('count as far as one trade can take them', () => {
    const limits = { minimum_tradable_amount: '1', maximum: '5' };
    const of = (availableBalance: number) => ({
      asset: 'BTC',
      availableBalance,
      availableBalanceQuote: availableBalance * 2,
    });
    // 10 is cut to the maximum of 5, worth 10, and 3 stays whole, worth 6. 0.5 and 0 are below the
    // minimum of 1, so the asset drops out.
    expect(
      [of(10), of(3), of(0.5), of(0)].map(
        (each) => capConvertingAsset(each, limits)?.availableBalanceQuote,
      ),
    ).toEqual([10, 6, undefined, undefined]);
    // Without limits the asset comes back unchanged, even with a balance of 0.
    expect(capConvertingAsset(of(0), undefined)).toEqual(of(0));
  });

  test('belong to a vault that takes something in', () => {
    const vault = (details: object) => strategy({ type: 'hybrid', ...details } as object);
    // Two vaults of one asset give a single entry. The closed vault and the bonded strategy are
    // both in ETH, so ETH would appear if either counted.
    expect(
      vaultAssetsOf([
        vault({ asset: 'USDC' }),
        vault({ asset: 'USDC' }),
        vault({ can_allocate: false }),
        strategy(),
      ]),
    ).toEqual(['USDC']);
  });
});

test('a closed vault that still holds something is told apart', () => {
  const closed = strategy({ type: 'hybrid', can_allocate: false } as object);
  const rest = [allocation({ total: '1' })];
  const count = (subject: EarnStrategy, allocations = rest) =>
    getUnavailableAllocations([subject], allocations).unavailableAllocations.length;
  // Each further case changes one condition: the vault takes money in again, it lets nothing out,
  // or it holds nothing. Any of them brings the count to 0.
  expect([
    count(closed),
    count({ ...closed, can_allocate: true }),
    count({ ...closed, can_deallocate: false }),
    count(closed, [allocation({ total: '0' })]),
  ]).toEqual([1, 0, 0, 0]);
});

test('the next payout is the soonest that has an amount and a whole period', () => {
  const paying = (id: string, total: string, payout: object) =>
    strategy({ id, allocation: allocation({ total }, { payout }) } as object);
  const period = { period_start: '2026-01-01', period_end: '2026-01-08' };
  const rewarded = { ...period, accumulated_reward: { native: '0.1' } };
  const later = { period_start: '2026-01-02', period_end: '2026-01-09' };
  // `nothing` has neither amount nor reward, and `endless` lacks the end of its period.
  // `withdrawn` has a total of 0, but its reward of 0.1 is still due and its period ends a day
  // before that of `later`, so it wins.
  expect(
    getNextPayouts([
      paying('nothing', '0', period),
      paying('endless', '1', { period_start: '2026-01-01' }),
      paying('later', '1', later),
      paying('withdrawn', '0', rewarded),
    ]),
  ).toEqual({ bonded: rewarded, flex: undefined });
});

test('rewards count from the start date on', () => {
  const period = (period_start: string, converted?: string) => ({
    period_start,
    rewards: { total_amount_usd: converted === undefined ? undefined : { converted } },
  });
  const periods = [period('2026-02-02', '1.5'), period('2026-01-26'), period('2026-01-19', '4')];
  // 1.5 and 4 make 5.5, the period without an amount counting as 0. A start of 20 January drops
  // the period of the 19th, and no periods give 0.
  expect([
    calculatePayoutRewards(periods),
    calculatePayoutRewards(periods, { startDate: new Date('2026-01-20') }),
    calculatePayoutRewards([]),
  ]).toEqual([5.5, 1.5, 0]);
});

test('only what is paid in another asset altogether counts as earned in it', () => {
  // Each strategy has been rewarded 3, so a total of 6 would mean that the one paying in both
  // assets was counted too.
  const paidIn = (id: string, ...assets: string[]) =>
    strategy({
      id,
      reward_assets: Object.fromEntries(assets.map((asset) => [asset, {}])),
      allocation: allocation({ total: '1' }, { total_rewarded_usd: { converted: '3' } }),
    } as object);
  expect(
    getAltRewardSummary([paidIn('both', 'ETH', 'ATOM'), paidIn('other', 'ATOM')], 'ATOM'),
  ).toMatchObject({
    strategiesPaidFullyInAltAsset: [{ id: 'other' }],
    totalRewardedFullyInAltAsset: 3,
    assetEarningOn: 'ETH',
  });
});

test('assets fall into three kinds, and those of no kind are left out', () => {
  const assetInfo = [
    ['BTC', 'crypto'],
    ['ETH', 'crypto'],
    ['USD', 'fiat'],
    ['ALDV', 'stock'],
  ].map(([asset = '', subclass]) => ({ asset, subclass }));
  const strategiesWithBalances = ['BTC', 'ALDV', 'USD', 'ETH', '?'].map((asset) => ({ asset }));
  // Reversing stands in for the ranking: ETH before BTC in the result shows that the given sort
  // was used. ALDV is a stock and `?` has no info, so neither lands in a group.
  const sortAssetsByMarketCapRank = <Item>(items: Item[]) => items.toReversed();
  expect(
    categorizeAssets({ strategiesWithBalances, sortAssetsByMarketCapRank, assetInfo }),
  ).toEqual({
    cryptoAssets: [{ asset: 'ETH' }, { asset: 'BTC' }],
    stablecoinAssets: [],
    fiatAssets: [{ asset: 'USD' }],
  });
});
