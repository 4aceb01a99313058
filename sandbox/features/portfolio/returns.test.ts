/** @jest-environment node */
import {
  getAssetCategoriesByGroup,
  getBalanceReturn,
  getPnlTypesFromAssetCategories,
  getStartTimestampForFixedRangeHistoricalTimescale,
  HistoricalTimescale,
  parseHistoricalBalancesData,
} from '@frontend/portfolio-sdk';
import { Decimal } from 'decimal.js';
import { World } from '../../core/world';
import { type Customer, customersState } from '../../seeds/customers';
import { requireAsset } from '../market/prices';
import { priceTrade } from '../trade/pricing';
import type { Entry } from './entries';
import { addEntry } from './ledger';
import { accountValueOf, readDetail, readHistory } from './valuation';

const DAY_MS = 86_400_000;
const categories = getAssetCategoriesByGroup('All');
const pnlTypes = getPnlTypesFromAssetCategories(categories);

const seed = Number(process.env.SEED) || Math.floor(Math.random() * 1e6);

/** A repeatable number from 0 to 1 at each call. */
function createRandom(start: number) {
  let state = start;
  return () => {
    state = (Math.imul(state, 1_103_515_245) + 12_345) & 0x7fffffff;
    return state / 0x80000000;
  };
}

function openAccount(email = 'empty@vorlan.test') {
  const world = new World();
  const [customer] = customersState(world).filter((one) => one.email === email) as [Customer];
  const add = (daysAgo: number, entry: Pick<Entry, 'type' | 'spend' | 'receive'>) =>
    addEntry(world, customer, {
      status: 'successful',
      time: world.now() - daysAgo * DAY_MS,
      ...entry,
    });
  const leg = (asset: string, amount: Decimal.Value) => ({
    asset: requireAsset(asset),
    amount: new Decimal(amount),
  });

  /** What the portfolio says was gained over the range, in the quote. */
  function returnOver(timescale: HistoricalTimescale, quote = 'USD') {
    const start =
      timescale === HistoricalTimescale.All
        ? undefined
        : getStartTimestampForFixedRangeHistoricalTimescale(timescale, world.now());
    const asset = requireAsset(quote);
    const total = accountValueOf(world, customer, asset);
    const history = parseHistoricalBalancesData({
      historicalBalances: readHistory(world, customer, {
        quote: asset,
        start,
        points: 100,
        categories,
        pnlTypes,
      }),
      assetCategories: categories,
      pnlTypes,
      currentBalance: Number(total),
      quote,
    });
    return { ...getBalanceReturn(history, total), history };
  }
  return { world, customer, add, leg, returnOver };
}

beforeEach(() => {
  const now = Date.now();
  jest.spyOn(Date, 'now').mockReturnValue(now);
});
afterEach(() => jest.restoreAllMocks());

const TIMESCALES = Object.values(HistoricalTimescale);

test(`money that comes and goes is no return, over any time (SEED=${seed})`, () => {
  const random = createRandom(seed);
  for (const age of [0.01, 0.5, 3, 20, 60, 120, 500]) {
    const { world, customer, add, leg, returnOver } = openAccount();
    add(age, { type: 'deposit', receive: leg('USD', 500) });
    for (let count = 0; count < 6; count += 1) {
      const daysAgo = age * random();
      const amount = (10 + random() * 5000).toFixed(2);
      add(daysAgo, { type: 'deposit', receive: leg('USD', amount) });
      if (count % 2) add(daysAgo * random(), { type: 'withdrawal', spend: leg('USD', amount) });
    }
    add(age * random(), { type: 'borvik_loan', receive: leg('USDG', 13_000) });
    for (const timescale of TIMESCALES) {
      // The lent coin moves by up to a tenth of a cent against its dollar.
      const { fraction = 1 } = returnOver(timescale);
      expect({ age, timescale, isNone: Math.abs(fraction) <= 0.001 }).toEqual({
        age,
        timescale,
        isNone: true,
      });
    }
    expect(Number(accountValueOf(world, customer, requireAsset('USD')))).toBeGreaterThan(13_000);
  }
});

test('what was paid in euros costs as many euros on any later day', () => {
  const { world, customer, add, leg } = openAccount();
  add(60, { type: 'deposit', receive: leg('EUR', 100) });
  add(50, { type: 'simple_order', spend: leg('EUR', 100), receive: leg('BTC', '0.002') });
  const held = readDetail(world, customer, requireAsset('EUR'));
  expect(held.find(({ asset }) => asset === 'BTC')?.avg_entry_price).toBe('50000');
});

test('every range that is longer than the account says the same, and counts the first loss', () => {
  for (const age of [0.001, 2, 60]) {
    const { world, customer, add, returnOver } = openAccount();
    const order = {
      spend: requireAsset('USD'),
      receive: requireAsset('BTC'),
      amount: new Decimal(100),
    };
    const time = world.now() - age * DAY_MS;
    const terms = priceTrade(world, { ...order, amountSide: 'spend', fundingType: 'card' }, time);
    add(age, { type: 'simple_order_with_deposit', ...terms });
    const gained = Decimal.sub(
      accountValueOf(world, customer, requireAsset('USD')),
      100,
    ).toNumber();
    const longer = TIMESCALES.filter(
      (timescale) =>
        timescale === 'ALL' ||
        getStartTimestampForFixedRangeHistoricalTimescale(timescale, world.now()) < time,
    );
    for (const timescale of longer) {
      const { amount, fraction, history } = returnOver(timescale);
      expect(amount).toBe(gained);
      expect(fraction).toBeCloseTo(gained / 100);
      expect(history.chartData[0]?.value).toBeGreaterThan(90);
    }
    expect(longer.length).toBeGreaterThan(3);
    if (age < 1) expect(gained).toBeLessThan(0);
  }
});
