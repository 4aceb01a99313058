/*
 * Checks the rules behind the referrals screens: which plan is offered, whether the customer
 * counts as referee or referrer, what the texts promise, and how progress, friends, regions and
 * tabs are worked out. Plans start in the backend's shape, and mapReferrerPlan turns them into the
 * shape the app uses wherever a test needs that. The last two tests drive hooks with fake timers,
 * and real ones are restored after each test.
 */
import { mapReferrerPlan, type ReferralCondition, type ReferrerPlan } from '@frontend/rewards-core';
import type { ReferralPlan } from '@frontend/zweb-internal-handlers';
import { act, renderHook } from '@testing-library/react';
import { getSelectedTab } from '../utils/getSelectedTab';
import { getReferrerAccountBannerTexts } from './buttons';
import { bannerTexts } from './buttons/bannerTexts';
import { getEnrolledReferralPlanData, getReferralUserType } from './data';
import { choosePlans } from './data/useReferrerData';
import { describeFriend } from './friends/describeFriend';
import { groupRegions } from './panels';
import { getReferralsProgressBarValues, getReferrerPlanTexts } from './referrer';
import { useAnimatedRewardAmount } from './revShare';
import { useClickFeedback } from './sharing';
import { t } from './texts';

/**
 * The smallest plan the backend could send, with a fixed reward of 25 USD. Whatever is passed in
 * details replaces these fields.
 */
const raw = (name: string, details: Partial<ReferralPlan> = {}): ReferralPlan => ({
  name,
  code: name,
  eligible_regions: [],
  conditions: [],
  reward_per_user: { asset_transfer: { asset: 'USD', amount: '25' } },
  ...details,
});

afterEach(() => jest.useRealTimers());

// Without a selector the first plan is the default, and so it is when the selector names a plan
// that isn't there ('gone'). In the last case the event takes 'usual', so the default moves on to
// 'other': one plan doesn't fill both places.
test.each([
  [{}, 'usual', undefined],
  [{ defaultPlanSelector: { name: 'other', override: undefined } }, 'other', undefined],
  [{ defaultPlanSelector: { name: 'gone', override: undefined } }, 'usual', undefined],
  [{ specialEventPlanSelector: { name: 'usual', override: undefined } }, 'other', 'usual'],
])(
  'with %j, friends are invited under %s, and at the event under %s',
  (selectors, usual, special) => {
    const plans = choosePlans([raw('usual'), raw('other')], selectors);
    expect([plans.defaultPlan?.name, plans.specialEventPlan?.name]).toEqual([usual, special]);
  },
);

test('whoever works on an invitation is a referee, and a referrer afterwards', () => {
  const plans = { defaultPlan: mapReferrerPlan(raw('plan')) };
  // The name matches the default plan, so isPending alone makes the difference between the two
  // roles.
  const referee = (isPending: boolean) => ({ name: 'plan', isPending }) as never;
  expect(getReferralUserType(plans, referee(true))).toBe('referee');
  expect(getReferralUserType(plans, referee(false))).toBe('referrer');
  expect(getReferralUserType({}, undefined)).toBeUndefined();
  expect(getEnrolledReferralPlanData('not_enrolled')).toBeNull();
});

const plan = (details: Partial<ReferrerPlan>) => ({ ...mapReferrerPlan(raw('plan')), ...details });
const revShare = { percentage: '20 %', duration: '12 months' };

// Each row has changes to the plan, extra variables, and the expected start of the title and of
// the banner's title. The two differ for a revenue share with random rewards: the title says "Win
// up to", the banner still "Earn up to 20 %". Without rewardPerUser both fall back to "Invite
// friends", although an amount of $25 is passed in.
test.each([
  [{ type: 'revshare' as const }, revShare, /Earn up to 20 %/, /Earn up to 20 %/],
  [
    { type: 'revshare' as const, hasRandomizedRewardAmount: true },
    { ...revShare, duration: '' },
    /Win up to/,
    /Earn up to 20 %/,
  ],
  [{ hasRandomizedRewardAmount: true, hasMultipleRewards: true }, {}, /Win up to/, /Win up to/],
  [{ hasMultipleRewards: true }, {}, /Get up to/, /Get up to/],
  [{}, {}, /^Get \$25/, /^Get \$25/],
  [{ rewardPerUser: undefined }, {}, /^Invite friends/, /^Invite friends/],
  [
    { type: 'revshare' as const, rewardPerUser: undefined },
    {},
    /^Invite friends/,
    /^Invite friends/,
  ],
])('the plan %j promises the right thing', (details, more, title, bannerTitle) => {
  const variables = { rewardPerUserAmount: '$25', ...more };
  const referrerPlan = plan(details);
  expect(getReferrerPlanTexts({ t, referrerPlan, variables }).title).toMatch(title);
  const banner = getReferrerAccountBannerTexts({ t: bannerTexts.t, referrerPlan, variables });
  expect(banner.title).toMatch(bannerTitle);
  // The body has to end in a word and a full stop. With an empty duration, a gap before the stop
  // would fail here.
  expect(banner.body).toMatch(/\w\.$/);
});

test('nobody knows what will be drawn, so the bar ends at what was won and what is left', () => {
  const amount = (value: number) => ({ asset: 'USD', payoutAsset: 'BTC', amount: value });
  const drawing = plan({
    hasRandomizedRewardAmount: true,
    summarizedPlansReward: { current: amount(20), max: amount(2000) },
    remainingReward: { type: 'assetTransfer', asset: 'USD', amount: 0.1, class: 'currency' },
  });
  // 20 won plus 0.1 left makes 20.1; the 2000 of the summary is ignored.
  expect(getReferralsProgressBarValues({ referrerPlan: drawing }).max.amount).toBe(20.1);
  // The same figures with fixed rewards take the end of the bar from the summary.
  const fixed = { ...drawing, hasRandomizedRewardAmount: false };
  expect(getReferralsProgressBarValues({ referrerPlan: fixed }).max.amount).toBe(2000);
});

const steps = (['verifyAccount', 'deposit', 'tradeLevels'] as const).map(
  (type): ReferralCondition => ({ type, isCompleted: false, reward: { type: 'nothing' } }),
);

// Progress is matched to the conditions by position. A list that is too short leaves the rest
// open, so [true] stands at 'deposit'. A later step that is done doesn't hide an earlier open one,
// 'tradeLevels' is shown as 'trade', and 'expired' overrides whatever is still open.
test.each([
  ['pending', [false, true, false], 'default', 'verifyAccount'],
  ['pending', [true], 'default', 'deposit'],
  ['pending', [true, true, false], 'default', 'trade'],
  ['pending', [true, true, true], 'revshare', 'sharing'],
  ['expired', [true, false, false], 'default', 'expired'],
] as const)('a friend who is %s with %j stands at %s', (status, done, type, expected) => {
  const condition_progress = done.map((completed) => ({ completed }));
  const friend = describeFriend({ conditions: steps, type }, { status, condition_progress });
  expect(friend).toEqual({ status: expected, all: 3, done: done.filter(Boolean).length });
});

test('regions are grouped by country', () => {
  // A bare country opens a group, and 'US:WY' adds 'WY' to that of 'US'. Countries and regions
  // keep the order of the input.
  const groups = groupRegions(['US', 'DE', 'US:WY', 'US:TX']);
  expect([...groups]).toEqual([
    ['US', ['WY', 'TX']],
    ['DE', []],
  ]);
});

test('the first tab of a route is the selected one', () => {
  // Two tabs share the route 'Two', so the order of these keys decides. An unknown route gives the
  // fallback passed last.
  const routes = { overview: 'One', rewards: 'Two', friends: 'Two' };
  expect(getSelectedTab(routes, 'Two', 'overview')).toBe('rewards');
  expect(getSelectedTab(routes, 'Elsewhere', 'overview')).toBe('overview');
});

test('a press shows for two seconds after the last one that did what it should', async () => {
  jest.useFakeTimers();
  const onPress = jest.fn(async () => true);
  const { result } = renderHook(() => useClickFeedback({ onPress }));
  // Only the first press resolves to false, and it must leave the feedback off.
  onPress.mockResolvedValueOnce(false);
  await act(() => result.current.handlePress());
  expect(result.current.isActive).toBe(false);
  await act(() => result.current.handlePress());
  act(() => jest.advanceTimersByTime(1500));
  // This press comes at 1,500 ms and starts the two seconds anew: the feedback is still on at
  // 3,000 ms and goes off at 3,500.
  await act(() => result.current.handlePress());
  act(() => jest.advanceTimersByTime(1500));
  expect(result.current.isActive).toBe(true);
  act(() => jest.advanceTimersByTime(500));
  expect(result.current.isActive).toBe(false);
});

test('a reward starts from what was shown last', () => {
  jest.useFakeTimers();
  const first = renderHook(() => useAnimatedRewardAmount({ id: 'a', value: 12, delay: 500 }));
  expect(first.result.current).toBe(0);
  act(() => jest.advanceTimersByTime(500));
  expect(first.result.current).toBe(12);
  // A second instance with the same id starts at 12 instead of 0, so the last shown value has to
  // be kept outside a single instance of the hook.
  const later = renderHook(() => useAnimatedRewardAmount({ id: 'a', value: 20, delay: 500 }));
  expect(later.result.current).toBe(12);
});
