import {
  getLoyaltyReleaseStage,
  type LoyaltyContent,
  mapFtueData,
  mapInfoCards,
  mapLoyaltyBoost,
  mapLoyaltyData,
  mapRewardsLoyaltyCms,
} from '.';

const read = (record: object): LoyaltyContent => mapRewardsLoyaltyCms([record]);
const variant = (usual: unknown, vip?: unknown) => ({ default: usual, vip });

const content = read({
  levels: { value: [{ id: 'silver', name: 'Silver' }, { id: 'gold', name: 'Gold' }, null] },
  benefits: { value: [{ id: 'pointBoost', description: '{{multiplier}}x' }, { id: 'desk' }] },
  releasePlan: {
    value: {
      stages: [
        { id: 'stage0', date: '2026-01-05T00:00:00Z' },
        { id: 'stage1', date: 'soon' },
        { id: 'stage2' },
        { id: 'stage3' },
        { id: 'encore' },
      ],
    },
  },
  levelsInfo: {
    value: {
      visible: variant(true),
      title: variant('Usual', ''),
      description: variant('Text'),
      dismissible: variant(false, true),
    },
  },
  boostsInfo: { value: { visible: variant(true, false), title: variant('Boosts') } },
});

const status = {
  tierPoints: 1600,
  currentLevel: 'gold',
  levels: [
    { name: 'unnamed', requiredPoints: '0' },
    { name: 'silver', requiredPoints: '100' },
    {
      name: 'gold',
      requiredPoints: '1500',
      benefits: [
        { benefit: { type: 'pointBoost', multiplier: 2 }, available: true },
        { benefit: { key: 'desk' } },
        { benefit: { key: 'unknown' }, available: true },
      ],
    },
  ],
  activity: [
    { startsOn: '2026-01-05', endsOn: '2026-01-11', totalPoints: '1600', weeklyPoints: '-35' },
    { startsOn: 'never', endsOn: '', totalPoints: '', weeklyPoints: '' },
  ],
};

test('a status is told in the editors’ words, and what they don’t know is left out', () => {
  const data = mapLoyaltyData({
    loyaltyData: status,
    cmsData: content,
    currentStageKey: 'stage2',
  });
  expect(data).toMatchObject({ currentPoints: 1600, seasonEndDate: undefined, boosts: [] });
  expect(data?.levels.map(({ id, index }) => [id, index])).toEqual([
    ['silver', 1],
    ['gold', 2],
  ]);
  expect(data?.currentLevel).toEqual({
    id: 'gold',
    index: 2,
    name: 'Gold',
    requirements: { points: 1500 },
    benefits: [
      { id: 'pointBoost', label: '{{multiplier}}x', enabled: true, meta: { multiplier: 2 } },
      { id: 'desk', label: '', enabled: false, meta: { multiplier: '' } },
    ],
  });
  expect(data?.activityHistory).toHaveLength(1);
  expect(mapLoyaltyData({ loyaltyData: status, cmsData: undefined })).toBeUndefined();
});

test.each([
  ['stage2', ['preLaunch', 'initial', 'leaderboard']],
  ['encore', ['preLaunch', 'initial', 'leaderboard', 'levels', 'generic']],
  ['elsewhere', []],
  [undefined, []],
])('with the programme at %s, %j are released', (currentStageKey, released) => {
  const data = mapLoyaltyData({ loyaltyData: {}, cmsData: content, currentStageKey });
  const types = ['preLaunch', 'initial', 'leaderboard', 'levels', 'generic'] as const;
  const stages = types.map((stageType) =>
    getLoyaltyReleaseStage({ stageType, releasePlan: data?.releasePlan }),
  );
  expect(types.filter((_type, index) => stages[index]?.isReleased)).toEqual(released);
  expect(stages.map(({ expectedStage }) => expectedStage?.type)).toEqual(types);
  expect(stages[1]?.expectedStage?.startDate).toBeUndefined();
});

test.each([
  ['include', ['US'], ['US', 'US:CA']],
  ['exclude', ['US:CA'], ['US', 'USA', 'GB', undefined]],
  ['include', ['US:CA'], ['US:CA']],
  ['other', ['US'], ['US', 'US:CA', 'USA', 'GB', undefined]],
])('a boost that countries %s %j is shown in %j', (filterType, countries, shownIn) => {
  const [web, mobile] = [{ link: 'web' }, { link: 'mobile' }];
  const texts = { id: 'a', type: 'b', title: 'c', subtitle: 'd', description: 'e' };
  const boost = { ...texts, action: { web, mobile }, country: { filterType, countries } };
  const map = (userCountry: string | undefined, target: 'web' | 'mobile' = 'mobile') =>
    mapLoyaltyBoost({ target, boost, userCountry });
  expect(['US', 'US:CA', 'USA', 'GB', undefined].filter((country) => map(country))).toEqual(
    shownIn,
  );
  expect(map(shownIn[0])).toEqual({ ...texts, action: mobile });
  expect(map(shownIn[0], 'web')?.action).toBe(web);
});

test('an empty VIP text is the usual one at first use, and meant so on a card', () => {
  const title = { default: 'Usual', vip: '' };
  const text = { default: title, withCountdown: { default: 'Soon', vip: 'Soon, VIP' } };
  const ftue = {
    postLaunch: { title, description: title, bullets: ['a'], bulletsVip: [] },
    preLaunch: { title: text, description: text },
  };
  expect(mapFtueData({ ftue, isVip: true })).toMatchObject({
    postLaunch: { title: 'Usual', bullets: [] },
    preLaunch: { titleWithCountdown: 'Soon, VIP' },
  });
  expect(mapFtueData({ ftue }).postLaunch.bullets).toEqual(['a']);
  expect(mapInfoCards({ cmsData: content, isVip: true })).toEqual({
    levelsInfo: { title: '', description: 'Text', dismissible: true },
  });
  expect(mapInfoCards({ cmsData: content })).toMatchObject({
    boostsInfo: { title: 'Boosts' },
    levelsInfo: { title: 'Usual', dismissible: false },
  });
});
