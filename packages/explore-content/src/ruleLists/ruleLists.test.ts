import type { ExperimentClient } from '@frontend/statsig';
import { createRuleTest, type UserRules } from './createRuleTest';
import { filterRulesRecursively } from './filterRulesRecursively';
import * as kinds from './kinds';

const NOW = Date.parse('2026-03-01T12:00:00Z');
// The table below is worked out while the file loads, so the clock must stand by then.
jest.useFakeTimers({ now: NOW });
afterAll(() => jest.useRealTimers());

const inSeconds = (seconds: number) => new Date(NOW + seconds * 1000).toISOString();
const whitelist = (rule: string, fields = {}) => ({ policy: 'whitelist', rule, ...fields });
const blacklist = (rule: string, fields = {}) => ({ policy: 'blacklist', rule, ...fields });

const {
  ruleFilterByCountry: country,
  ruleFilterByState: state,
  ruleFilterByDate: date,
  ruleFilterByPlatform: platform,
  ruleFilterByAppLocales: locale,
  ruleFilterByUserLifecyclePreferences: lifecycle,
  ruleFilterByRewardsPreferences: rewards,
} = kinds;

test.each<[string, boolean, boolean]>([
  [
    'country codes are not trimmed',
    country([blacklist('country', { countries: [' de'] })], 'de'),
    true,
  ],
  ['country in any case', country([blacklist('country', { countries: ['DE'] })], 'de '), false],
  [
    'a rule without countries does not count',
    country([whitelist('country', { countries: [] })], 'de'),
    true,
  ],
  ['states of other countries', state([whitelist('state', { states: ['ca'] })], 'x', 'gb'), true],
  ['state listed', state([whitelist('state', { states: ['ca'] })], 'CA ', 'us'), true],
  ['state not listed', state([whitelist('state', { states: ['ca'] })], 'ny', 'us'), false],
  ['date ahead', date([whitelist('from', { date: inSeconds(60) })]), false],
  ['date ends in a second', date([whitelist('expiry', { date: inSeconds(1) })]), true],
  ['date ends now', date([whitelist('expiry', { date: inSeconds(0) })]), false],
  ['date unreadable', date([whitelist('expiry', { date: '1 March 2020' })]), true],
  ['no platform', platform([whitelist('platform', { platformList: 'p1' })], undefined), true],
  ['platform blacklisted', platform([blacklist('platform', { platformList: 'p2' })], 'p2'), false],
  [
    'platform in another case',
    platform([blacklist('platform', { platformList: 'p2' })], 'P2'),
    true,
  ],
  [
    'every whitelist rule must list the platform',
    platform(
      [
        whitelist('platform', { platformList: 'p1, p2' }),
        whitelist('platform', { platformList: 'p1' }),
      ],
      'p2',
    ),
    false,
  ],
  [
    'locale in any case',
    locale([whitelist('appLocales', { appLocales: ['en-US'] })], 'en-us'),
    true,
  ],
  ['other locale', locale([whitelist('appLocales', { appLocales: ['en-US'] })], 'de-DE'), false],
  ['no locale', locale([blacklist('appLocales', { appLocales: ['en-US'] })], undefined), false],
  ['closed gate', lifecycle([whitelist('has_balance')], false, { has_balance: true }), false],
  ['open gate', lifecycle([whitelist('has_balance')], true, { has_balance: true }), true],
  [
    'no policy',
    rewards([{ ...whitelist('isSpinGameAvailable'), policy: '' }], { isSpinGameAvailable: false }),
    true,
  ],
  [
    'rewards off',
    rewards([whitelist('isSpinGameAvailable')], { isSpinGameAvailable: false }),
    false,
  ],
])('%s', (_case, result, expected) => {
  expect(result).toBe(expected);
});

describe('experiments', () => {
  const onExperimentStarted = jest.fn();
  const askedFor = jest.fn();
  const client = {
    getExperiment: (name: string) => {
      askedFor(name);
      if (name === 'broken') throw new Error('No values yet');
      return { get: () => (name === 'outside' ? undefined : 'B') };
    },
  } as unknown as ExperimentClient;
  const rule = (name: string, variant: string) => ({ experiment: { name, variant } });
  const test = (...rules: Parameters<typeof country>[0] & object) =>
    kinds.ruleFilterByExperimentVariant(rules, client, onExperimentStarted);

  it('compares the variant of the customer, who thereby enters the experiment once', () => {
    expect(test(blacklist('experiment', rule('one', 'B')))).toBe(false);
    expect(test(whitelist('experiment', rule('one', 'A')))).toBe(false);
    expect(onExperimentStarted.mock.calls).toEqual([[{ experimentName: 'one', variant: 'B' }]]);
    expect(test(whitelist('experiment', rule('outside', 'B')))).toBe(false);
    expect(test(blacklist('experiment', rule('outside', 'B')))).toBe(true);
    expect(onExperimentStarted).toHaveBeenCalledTimes(1);
  });

  it('asks no further than the first whitelist rule that matches', () => {
    askedFor.mockClear();
    const rules = ['broken', 'two', 'three'].map((name) =>
      whitelist('experiment', rule(name, 'B')),
    );
    expect(test(...rules)).toBe(true);
    expect(askedFor.mock.calls.flat()).toEqual(['broken', 'two']);
    expect(test(blacklist('experiment', rule('broken', 'B')))).toBe(false);
  });
});

describe('nested content', () => {
  const filter = (dataset: unknown, user: UserRules = {}, includeDrafts = false) =>
    filterRulesRecursively({
      dataset: dataset as object[],
      includeDrafts,
      applyRuleFilters: createRuleTest(user, {
        statsigClient: {} as ExperimentClient,
        onExperimentStarted: undefined,
      }),
    });

  it('drops drafts and hidden items from lists at any depth, and only from lists', () => {
    const plain = { id: 1, held: { draft: true, list: [{ draft: true }, 'text', null] } };
    const withRules = { id: 2, conditional_rules: [] };
    const dataset = [{ draft: true }, plain, withRules];
    expect(filter(dataset)).toEqual([
      { id: 1, held: { draft: true, list: ['text', null] } },
      withRules,
    ]);
    expect(filter(dataset, {}, true)).toEqual(dataset);
    expect(filter({ not: 'a list' })).toEqual([]);
  });

  it('hides an item with a rule that this version does not know', () => {
    const item = (rule: string) => ({ conditional_rules: [whitelist('auth'), blacklist(rule)] });
    const user = { isAuthenticated: true };
    expect(filter([item('moonPhase')], user)).toEqual([]);
    expect(filter([item('constructor')], user)).toEqual([]);
    expect(filter([item('hasBixoCard')], user)).toHaveLength(1);
  });

  it.each(['has_traded', 'subscription'])(
    'holds back content for "%s" until the record of a signed-in customer is known',
    (rule) => {
      const item = [{ conditional_rules: [blacklist(rule)] }];
      expect(filter(item)).toHaveLength(1);
      expect(filter(item, { isAuthenticated: true })).toHaveLength(0);
      const userLifecyclePreferences = { has_traded: false };
      expect(filter(item, { isAuthenticated: true, userLifecyclePreferences })).toHaveLength(1);
    },
  );
});
