/*
 * Tests the reward reducer through its actions and selectors, with no store: each state is built
 * by replaying actions from the initial one.
 */
import { logoutAll } from '@frontend/monorepo-auth-native-legacy';
import {
  incrementRewardsHubFeaturedIndex,
  rewardReducer,
  rewardsHubFeaturedIndexSelector,
  seenTipCardsSelector,
  setSeenTipCard,
} from './rewardSlice';

type Action = Parameters<typeof rewardReducer>[1];

/**
 * The reducer has no case for 'start', so that call with an undefined state gives the initial one.
 */
const after = (...actions: Action[]) => ({
  reward: actions.reduce(rewardReducer, rewardReducer(undefined, { type: 'start' })),
});

test('the featured slots take turns, also after the list has shrunk', () => {
  const turns = [3, 3, 3, 3, 3, 2, 1, 0].map(incrementRewardsHubFeaturedIndex);
  // Replays one action more each time to see every step. With two slots left, index 2 would become
  // 3 and returns to 0; with none, it stays at 0.
  const indexes = turns.map((_, count) =>
    rewardsHubFeaturedIndexSelector(after(...turns.slice(0, count + 1))),
  );
  expect(indexes).toEqual([1, 2, 0, 1, 2, 0, 0, 0]);
});

test('each look at a tip card is kept until the customer leaves', () => {
  const seen = [setSeenTipCard('article', 'a1'), setSeenTipCard('article', 'a1')];
  expect(seenTipCardsSelector(after(...seen))).toMatchObject([
    { tipCardId: 'article', articleId: 'a1', seenAt: expect.any(Number) },
    { tipCardId: 'article' },
  ]);
  expect(seenTipCardsSelector(after(...seen, logoutAll()))).toEqual([]);
});
