/*
 * Checks the section rules at two levels: first each kind of test alone, through a table of cases,
 * then the hook that joins them. Rules are written as short texts, which the section helper turns
 * into the objects that the content would carry. The clock is frozen before the table is built,
 * because the cases are computed while the array is being written and the date cases depend on the
 * present time. The hook test also checks when the returned function keeps its identity.
 */
import { renderHook } from '@testing-library/react';
import type { CmsConditionalRule } from '../rules/conditionalRule';
import * as kinds from './kinds';
import { type ExploreRuleInputs, useExploreRuleFilters } from './useExploreRuleFilters';

/**
 * A whole second is chosen, so dividing by 1000 leaves no fraction in the rule texts built from
 * it.
 */
const NOW = Date.parse('2026-03-01T12:00:00Z');
const nowSeconds = NOW / 1000;

// The table below is worked out while the file loads, so the clock must stand by then.
jest.useFakeTimers({ now: NOW });
// The fake clock is installed for the whole file, not per test, so it is given back once at the
// end.
afterAll(() => jest.useRealTimers());

/** Writes the rules "policy name list". */
const section = (...rules: string[]) => ({
  conditionals: rules.map((text): CmsConditionalRule => {
    // Only the first two spaces separate fields; the rest are put back by the join. "blacklist
    // country  DE , fr ,," therefore keeps its stray blanks and commas in the list, which the
    // trimming case needs. "whitelist expiry" gets an empty list.
    const [policy = '', rule = '', ...list] = text.split(' ');
    return { policy, rule, list: list.join(' ') };
  }),
});

const {
  ruleFilterByUserLifecyclePreferences: lifecycle,
  ruleFilterByCountry: country,
  ruleFilterBySubscription: subscription,
  ruleFilterByDate: date,
  ruleFilterByVersion: version,
  ruleFilterByAuth: auth,
  ruleFilterByBoolean: boolean,
  ruleFilterByFeatureFlags: flags,
} = kinds;
/**
 * The project defaults to the one that the flag rules name, "p1". Passing "p2" shows that a flag
 * which is off in another project does not hide the section.
 */
const project = (featureFlags: object, projectId = 'p1') => ({
  projectId,
  featureFlags: { ...featureFlags },
});

// The second column already holds a result, so an exception in a filter breaks the loading of the
// file rather than one case. Some pairs mark boundaries: an expiry equal to now has passed while
// one second later has not, and version 7.10 ranks above 7.9.9, so parts are compared as numbers.
// Among the preferences, "constructor" passes because an empty record does not own it, whereas
// "extra" is present in its record but outside the vocabulary and fails.
test.each<[string, boolean, boolean]>([
  ['country: list is trimmed', country(section('blacklist country  DE , fr ,,'), 'de '), false],
  ['country: whitelisted', country(section('whitelist country  DE , fr ,,'), 'de '), true],
  ['country: not whitelisted', country(section('whitelist country de'), 'it'), false],
  [
    'country: one whitelist rule is enough',
    country(section('whitelist country de', 'whitelist country it'), 'it'),
    true,
  ],
  [
    'country: the blacklist wins',
    country(section('whitelist country de', 'blacklist country de'), 'de'),
    false,
  ],
  ['country: unknown', country(section('blacklist country de'), undefined), false],
  ['country: other rules do not matter', country(section('whitelist auth'), undefined), true],
  ['subscription: member, blacklist', subscription(section('blacklist subscription'), true), false],
  [
    'subscription: no member, both',
    subscription(section('whitelist subscription', 'blacklist subscription'), false),
    true,
  ],
  ['subscription: no member', subscription(section('whitelist subscription'), false), false],
  ['date: not begun', date(section(`whitelist from ${nowSeconds + 60}`)), false],
  ['date: ends now', date(section(`whitelist expiry ${nowSeconds}`)), false],
  ['date: ends in a second', date(section(`whitelist expiry ${nowSeconds + 1}`)), true],
  ['date: blacklist does not count', date(section(`blacklist from ${nowSeconds + 60}`)), true],
  ['date: unreadable', date(section('whitelist from abc', 'whitelist expiry')), true],
  [
    'date: the last one counts',
    date(section(`whitelist from ${nowSeconds + 60}`, `whitelist from ${nowSeconds}`)),
    true,
  ],
  ['version: blacklist reached', version(section('blacklist version 7.10'), '7.10.0'), false],
  ['version: blacklist not reached', version(section('blacklist version 7.10'), '7.9.9'), true],
  ['version: whitelist not reached', version(section('whitelist version 7.10'), '7.9.9'), false],
  ['version: text around it', version(section('whitelist version v7-next'), 'build 7.0.1b'), true],
  ['version: app without digits', version(section('blacklist version 9'), 'dev'), false],
  ['version: rule without digits', version(section('blacklist version next'), '1'), true],
  ['auth: blacklist', auth(section('blacklist auth'), true), false],
  ['auth: blacklist, signed out', auth(section('blacklist auth'), undefined), true],
  ['auth: whitelist, signed out', auth(section('whitelist auth'), undefined), false],
  [
    'notifications: other boolean rules do not matter',
    boolean(section('whitelist hasBixoCard'), false, 'hasNotificationsEnabled'),
    true,
  ],
  ['tier: listed', lifecycle(section('whitelist current_tier 2, 3'), { current_tier: 3 }), true],
  ['tier: other', lifecycle(section('whitelist current_tier 2, 3'), { current_tier: 4 }), false],
  ['tier: text', lifecycle(section('whitelist current_tier 3'), { current_tier: '3' }), false],
  ['tier: blacklist', lifecycle(section('blacklist current_tier 2'), { current_tier: 4 }), true],
  ['tier: no list', lifecycle(section('whitelist current_tier'), { current_tier: 4 }), false],
  ['preference holds', lifecycle(section('whitelist has_balance'), { has_balance: true }), true],
  [
    'preference with a list',
    lifecycle(section('whitelist has_balance x'), { has_balance: true }),
    false,
  ],
  [
    'preference that is null',
    lifecycle(section('blacklist has_balance'), { has_balance: null }),
    false,
  ],
  [
    'preference the record lacks',
    lifecycle(section('whitelist can_trade'), { has_balance: true }),
    true,
  ],
  ['preference named like a prototype', lifecycle(section('whitelist constructor'), {}), true],
  ['field outside the vocabulary', lifecycle(section('whitelist extra'), { extra: true }), false],
  ['no lifecycle record', lifecycle(section('whitelist has_balance'), undefined), true],
  ['flag off', flags(section('whitelist featureFlag p1,flagA'), project({ flagA: false })), false],
  [
    'flag on, blacklist',
    flags(section('blacklist featureFlag p1, flagA'), project({ flagA: true })),
    false,
  ],
  ['flag absent', flags(section('whitelist featureFlag p1,flagA'), project({})), true],
  [
    'flag of another project',
    flags(section('whitelist featureFlag p1,f'), project({ f: false }, 'p2')),
    true,
  ],
  ['flags unknown', flags(section('whitelist featureFlag p1,flagA'), undefined), true],
  ['no section', country(undefined, undefined) && flags({}, undefined) && date({}), true],
])('%s', (_case, result, expected) => {
  // The filters have run by now; this merely compares two booleans.
  expect(result).toBe(expected);
});

test('a section shows when every kind passes, and the test stays the same while its inputs do', () => {
  // hasNotificationsEnabled is left out on purpose for the assertion on its default below, and the
  // country is in upper case while the rule uses lower case.
  const inputs: ExploreRuleInputs = {
    isAuthenticated: true,
    deviceCountry: 'BE',
    hasActiveSubscriptionPlan: false,
    appVersion: '1.0.0',
    userLifecyclePreferences: { has_traded: true },
    equities: { equitiesEnabled: true },
    tokenizedEquities: undefined,
    ldConfig: project({}),
  };
  const { result, rerender } = renderHook(
    (props: ExploreRuleInputs) => useExploreRuleFilters(props),
    {
      initialProps: inputs,
    },
  );
  const { applyRuleFilters } = result.current;
  // These rules touch three different kinds, and the inputs satisfy them all, so a later failure
  // can be put down to the one thing changed.
  const rules = ['whitelist country be', 'whitelist auth', 'whitelist equitiesEnabled'];
  expect(applyRuleFilters(section(...rules))).toBe(true);
  // The input that was left out defaults to false, so the added whitelist rule fails and takes the
  // whole section with it.
  expect(applyRuleFilters(section(...rules, 'whitelist hasNotificationsEnabled'))).toBe(false);
  expect(applyRuleFilters(undefined)).toBe(true);
  // The props object is new but its members are the same references, which is what the memoised
  // function depends on.
  rerender({ ...inputs });
  expect(result.current.applyRuleFilters).toBe(applyRuleFilters);
  rerender({ ...inputs, deviceCountry: 'NL' });
  // The function has to be read from the result again: the one taken earlier still closes over
  // "BE" and would go on accepting the section.
  expect(result.current.applyRuleFilters(section(...rules))).toBe(false);
});
