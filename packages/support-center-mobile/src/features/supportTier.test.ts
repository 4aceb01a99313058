/*
 * Checks that selectTier takes the highest tier whatever the order of the features, and gives `s`
 * when no tier is named.
 */
import { selectTier } from './useSupportFeatures';

type Answer = Parameters<typeof selectTier>[0];

test.each([
  [{ result: { features: ['support.xl', 'support.vip'] } }, 'vip'],
  [{ result: { features: ['support.s', 'support.xl'] } }, 'xl'],
  [{ result: { features: ['contact-us.chat'] } }, 's'],
  [{ result: {} }, 's'],
  [{}, 's'],
])('%j has the tier "%s"', (data, tier) => {
  expect(selectTier({ data } as Answer)).toBe(tier);
});
